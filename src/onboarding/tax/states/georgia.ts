/*
 * Holds four steps of the Georgia certificate: filing status, dependents, adjustments and
 * exemption. The filing status step sends one field for each status, holding its allowances as
 * text. The adjustments step reads these fields back from userData to find the standard deduction,
 * so it depends on their exact names and values. The other two steps work on their own answers.
 */
import { inCents, worth } from '#/onboarding/kit/amounts.ts'
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import { inCapitals } from '#/onboarding/kit/entries.ts'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import type { Item } from '#/onboarding/kit/row.ts'
import { type Adjustments, adjustments, noAdjustments } from '#/onboarding/tax/configured.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/** The letters of the certificate's lines. */
const letters = { single: 'A', marriedBoth: 'B', marriedOne: 'C', marriedSeparetly: 'D', house: 'E' }

type Status = keyof typeof letters

/**
 * These names serve as the option values, the keys of the texts, the fields sent and the entries
 * in buildsOn, so their spelling has to stay the same in all of these.
 */
const statuses = Object.keys(letters) as Status[]

/** Who earns for two counts two allowances. */
const allowances = (status: Status) => (status === 'marriedOne' ? '2' : '1')

export const STATE_TAX_FORMS_FILING_STATUS_GA = stateStep<{ isShown: boolean; status: Status | '' }>(
  'GA.fillingStatus',
  {
    button: 'onboardingCommon:completeForm',
    start: { isShown: true, status: '' },
    items: [
      heading('onboardingCommon:pleaseConfirm'),
      { toggle: 'isShown', text: '.incomeContent' },
      {
        choose: 'status',
        when: ({ isShown }) => isShown,
        isSentHidden: true,
        options: statuses.map((value) => ({ value, label: `.${value}`, text: `.${value}Text` })),
      },
    ],
    ready: ({ status }) => status !== '',
    // Picking marriedOne sends '2' for it, '0' for the four others and 'C' as stateFilingStatus.
    // With no status picked, the five are '0' and the letter is ''.
    data: ({ status }) => ({
      ...Object.fromEntries(statuses.map((one) => [one, one === status ? allowances(one) : '0'])),
      stateFilingStatus: status && letters[status],
    }),
  },
)

/**
 * Decides both whether the number is asked for and whether it is required, so that a hidden
 * question can't hold up the step.
 */
const mayCount = ({ isClaiming, hasDependents }: { isClaiming: boolean; hasDependents: boolean }) =>
  isClaiming && hasDependents

export const STATE_TAX_FORMS_DEPENDENTS_EXTENDED = stateStep('GA.dependents', {
  button: 'onboardingCommon:continue',
  start: { isClaiming: true, hasDependents: false, count: '' },
  items: [
    heading('onboardingCommon:pleaseConfirm'),
    { toggle: 'isClaiming', text: '.switchLabel1' },
    { yesNo: 'hasDependents', text: '.subtitle2', when: ({ isClaiming }) => isClaiming },
    { input: 'count', type: 'digits', text: '.question1', when: mayCount },
  ],
  // A '0' is good enough once the question is on show; an empty field isn't.
  ready: (answers) => !mayCount(answers) || answers.count !== '',
  data: ({ count }) => ({ stateExemptions: count }),
})

interface Allowances extends Adjustments {
  isOver65YearsOldGA: boolean
  isBlindGA: boolean
  isSpouseOver65GA: boolean
  isSpouseBlindGA: boolean
}

/** What the filing status takes off the income. The federal form has a `single` too, which is no text. */
const standardDeduction = ({ house, single, marriedOne, marriedBoth, marriedSeparetly }: UserData) => {
  // The values compared are the texts that `allowances` gives, '2' for marriedOne and '1' for the
  // others. A change there has to be made here too, or the deduction falls through to ''.
  if (house === '1' || single === '1') return '4600'
  if (marriedOne === '2') return '6000'
  return marriedBoth === '1' || marriedSeparetly === '1' ? '3000' : ''
}

export const STATE_TAX_FORMS_ADJUSTMENTS_GA = stateStep<Allowances>('GA.step_3', {
  ns: ['onboardingPayment_states', 'onboardingCommon', 'validation', 'onboardingPayment'],
  start: {
    isOver65YearsOldGA: false,
    isBlindGA: false,
    isSpouseOver65GA: false,
    isSpouseBlindGA: false,
    ...noAdjustments,
  },
  items: (_, context) => [
    { yesNo: 'isOver65YearsOldGA', text: '.text_1' },
    { yesNo: 'isBlindGA', text: '.text_2' },
    { yesNo: 'isSpouseOver65GA', text: '.text_3' },
    { yesNo: 'isSpouseBlindGA', text: '.text_4' },
    heading('.adjustments'),
    '.optional',
    ...adjustments<Allowances>(context),
    { help: '.needHelp', links: [link('.pdf', { address: '.documentLink', icon: 'form' })] },
  ],
  ready: true,
  buildsOn: [...statuses, 'deductionsTotal'],
  // `flags` is what remains once the three amounts are taken out, and each true value in it counts
  // as a box. Another yes-or-no answer added to this step would therefore raise the count as well.
  data: ({ otherIncome, deductions, extraWithholding, ...flags }, { userData }) => {
    const numberOfBoxesChecked = Object.values(flags).filter(Boolean).length
    const forBoxes = 1300 * numberOfBoxesChecked
    const standard = standardDeduction(userData)
    // May fall below zero: 3000 less 5000 is -2000. lineC then stops at 0, while lineE takes the
    // difference with its sign.
    const difference = inCents(worth(standard) - worth(deductions))
    const forDependents = worth(userData.deductionsTotal)
    // With two boxes, marriedOne, deductions of 4000 and a deductionsTotal of 500, line1 is
    // '2600', lineC is '2000' and lineE is 2600 + 4000 + 1000, so '7600'.
    return {
      ...flags,
      numberOfBoxesChecked,
      standardDeduction: standard,
      deductions: worth(deductions),
      lineC: String(Math.max(0, difference)),
      lineD: String(forDependents),
      lineE: String(inCents(forBoxes + 2 * difference + 2 * forDependents)),
      line1: String(forBoxes),
      otherIncome: worth(otherIncome),
      stateAdditionalWithholdingsAmount: worth(extraWithholding),
    }
  },
})

interface Exemption {
  isIClaimExemptionsGA: boolean
  isNotSubjectToWithholdingGA: boolean
  stateOfRecidenceGA: string
  spousesStateOfRecidenceGA: string
}

/**
 * Looks at the length alone, not at whether such a state exists.
 */
const isCode = (text: string) => text.length === 2

/**
 * Pairs a field with its own warning. Both show while isNotSubjectToWithholdingGA is on, and since
 * an empty text is no code, the warning is there before anything is typed.
 */
const residence = (input: 'stateOfRecidenceGA' | 'spousesStateOfRecidenceGA', text: string): Item<Exemption>[] => [
  { input, text, entry: inCapitals(), when: (answers) => answers.isNotSubjectToWithholdingGA },
  { warning: '.text_4', when: (answers) => answers.isNotSubjectToWithholdingGA && !isCode(answers[input]) },
]

export const STATE_TAX_FORMS_EXEMPTION_GA = stateStep<Exemption>('GA.step_4', {
  start: {
    isIClaimExemptionsGA: true,
    isNotSubjectToWithholdingGA: false,
    stateOfRecidenceGA: '',
    spousesStateOfRecidenceGA: '',
  },
  items: [
    heading('.heading'),
    {
      toggle: 'isIClaimExemptionsGA',
      text: '.text_1',
      // Sets the other toggle to the opposite of this one, and that one does the same in return.
      // `start` has to keep them opposite too.
      also: (now) => ({ isNotSubjectToWithholdingGA: !now.isIClaimExemptionsGA }),
    },
    {
      toggle: 'isNotSubjectToWithholdingGA',
      text: '.text_2',
      also: (now) => ({ isIClaimExemptionsGA: !now.isNotSubjectToWithholdingGA }),
    },
    ...residence('stateOfRecidenceGA', '.text_3'),
    ...residence('spousesStateOfRecidenceGA', '.text_5'),
  ],
  // With the exemption claimed the two codes don't matter. Without it both are required, the
  // spouse's included.
  ready: ({ isIClaimExemptionsGA, stateOfRecidenceGA, spousesStateOfRecidenceGA }) =>
    isIClaimExemptionsGA || (isCode(stateOfRecidenceGA) && isCode(spousesStateOfRecidenceGA)),
})
