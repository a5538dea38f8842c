/*
 * Builds two Iowa steps: one for claiming an exemption, the other for those who count allowances
 * instead. The first shows its year and confirmation only while the claim is on, and waits for a
 * full year. The second derives its fields, its readiness check and its total from the keys of a
 * single object, so these stay in step with one another.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { amount, only, upTo } from '#/onboarding/kit/entries.ts'
import { asked, type Item } from '#/onboarding/kit/row.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

interface Exemption {
  isClaiming: boolean
  year: string
  isConfirmed: boolean
}

/**
 * Spread into the fields that make sense only during a claim, so that they share one condition.
 */
const whileClaiming = { when: ({ isClaiming }: Exemption) => isClaiming, isSentHidden: true } as const

/**
 * Drives both the warning and `ready`, so the step is held back exactly while the warning's
 * condition is true. It checks the length alone: `202` lacks a year, any four characters do not,
 * and without a claim nothing is lacking.
 */
const lacksYear = ({ isClaiming, year }: Exemption) => isClaiming && year.length !== 4

export const STATE_TAX_FORMS_EXEMPTION_IA = stateStep<Exemption>('IA.exemption', {
  button: '.timeLeftText',
  start: { isClaiming: false, year: '', isConfirmed: false },
  items: [
    heading('.text_1'),
    { toggle: 'isClaiming', text: '.text_2' },
    { input: 'year', type: 'digits', text: '.text_3', entry: upTo(4), ...whileClaiming },
    { warning: '.error_1', when: lacksYear },
    { toggle: 'isConfirmed', look: 'box', text: '.text_4', ...whileClaiming },
  ],
  ready: (answers) => !lacksYear(answers),
  data: ({ isClaiming, year, isConfirmed }) => ({
    isIowaTaxConfirmed: isClaiming ? 'EXEMPT' : '',
    isIowaConfirmed: isClaiming,
    yearEffective: year,
    isIowaCheckboxConfirmed: isConfirmed,
  }),
})

/**
 * The order of these keys matters: it sets the order of the fields and, by position, their texts,
 * from `.text_1` for `personalAllowances` to `.text_5` for `allowancesForChild`. An added key
 * would take `.text_6`, which the total uses.
 */
const noAllowances = {
  personalAllowances: '',
  allowancesForDependents: '',
  allowancesForItemizedDeductions: '',
  allowancesForAdjustments: '',
  allowancesForChild: '',
}

type Allowances = typeof noAllowances

const names = Object.keys(noAllowances) as (keyof Allowances)[]

const total = (answers: Allowances) => names.reduce((sum, name) => sum + worth(answers[name]), 0)

/**
 * Gives each name two neighbouring rows, the field and a warning for as long as it is blank. A
 * typed 0 counts as filled.
 */
const allowanceFields = names.flatMap((input, index): Item<Allowances>[] => [
  { input, type: 'digits', text: `.text_${index + 1}`, entry: only(/\d{1,2}/) },
  { warning: '.error_1', when: (answers) => answers[input] === '' },
])

export const STATE_TAX_FORMS_NOT_EXEMPT_IA = stateStep('IA.notExempt', {
  button: '.timeLeftText',
  start: { ...noAllowances, additionalAmount: '$0' },
  items: [
    ...asked<Allowances, Allowances & { additionalAmount: string }>(allowanceFields),
    { output: total, text: '.text_6' },
    { input: 'additionalAmount', type: 'amount', text: '.text_7', entry: amount },
  ],
  // The additional amount isn't checked here, as it starts at `$0` and isn't among `names`.
  ready: (answers) => names.every((name) => answers[name] !== ''),
  data: (answers) => ({ ...answers, totalAllowances: total(answers) }),
})
