/*
 * Declares Vermont's allowance form as a single step. Four digit inputs are built from one list of
 * names, which also drives the sum shown below them and the numbers in `data`. So the total on
 * show and the one handed over come from the same function.
 */
import { formatDollars, stripDollars, worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { rangeError } from '#/onboarding/kit/errors.ts'
import type { Item } from '#/onboarding/kit/row.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/**
 * The order counts: `lineItem` numbers the texts by it, from .inputtext1 to .inputtext4, and
 * .inputtext5 already belongs to the total.
 */
const lines = [
  'nooneCanClaimYouAsDependent',
  'filingJointlySpouseDoesntWork',
  'claimNumberOfDependents',
  'ifYouPlanToFileAsHeadOfHousehold',
] as const

type Line = (typeof lines)[number]

type Answers = Partial<Record<Line, string>> & { additionalWithhold?: string; exempt: boolean }

const lineItem = (input: Line, index: number): Item<Answers> => ({
  input,
  type: 'digits',
  text: `.inputtext${index + 1}`,
  name: `.inputlabel${index + 1}`,
  error: (answers) => rangeError(answers[input] ?? '', 0, 1),
})

/** The total, or nothing before something was filled in. */
const total = (answers: Answers) => {
  // An untouched line is undefined and becomes [], which flatMap drops; an emptied one stays in as
  // ''.
  const filled = lines.flatMap((line) => answers[line] ?? [])
  // Without a start value, `reduce` would throw on an empty list, hence the check. '1' and '1'
  // with two untouched lines make 2.
  return filled.length ? filled.map(worth).reduce((sum, one) => sum + one) : undefined
}

export const STATE_TAX_FORMS_SPECIFIC_INPUTS_VT = stateStep<Answers>('VT', {
  ns: ['onboardingPayment_states', 'validation', 'onboardingCommon'],
  subtitle: false,
  start: { exempt: false },
  items: [
    ...lines.map(lineItem),
    { output: (answers) => total(answers) ?? '', text: '.inputtext5', name: '.inputlabel5' },
    {
      input: 'additionalWithhold',
      type: 'amount',
      text: '.inputtext6',
      name: '.inputlabel6',
      entry: formatDollars,
    },
    heading('.subtitle'),
    { toggle: 'exempt', text: '.inputtext7' },
  ],
  // `&&` hands on undefined and '' as they are, so a blank line doesn't turn into 0. A typed '0'
  // is a non-empty string and does become the number 0.
  data: (answers) => ({
    ...Object.fromEntries(lines.map((line) => [line, answers[line] && Number(answers[line])])),
    totalNumberOfVTallowances: total(answers),
    additionalWithhold: answers.additionalWithhold && stripDollars(answers.additionalWithhold),
    exempt: answers.exempt,
    exemptPdfFieldText: answers.exempt ? 'Exempt' : null,
  }),
})
