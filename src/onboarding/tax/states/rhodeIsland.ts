/*
 * Builds the two Rhode Island steps, one for allowances and one for the exemption status. In the
 * first, a single function computes the capped total for the screen and for the data, so both show
 * the same number. The second sends its four confirmations together with the exempt mark and the
 * current date. Each step has a ready condition that asks for certain toggles to be on.
 */
import { formatDate } from '#/i18n/dates.ts'
import { worth } from '#/onboarding/kit/amounts.ts'
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

interface Allowances {
  isConfirmedIncomeLimit: boolean
  claimsSpouse: boolean
  isIndependent: boolean
  /**
   * Starts as '0', like the additional allowances, so both fields may be left alone and still send
   * a number.
   */
  numberOfDependents: string
  numberOfAdditionalAllowances: string
}

/** The certificate has room for ten. */
const total = (answers: Allowances) =>
  Math.min(
    10,
    worth(answers.numberOfDependents) +
      worth(answers.numberOfAdditionalAllowances) +
      Number(answers.claimsSpouse) +
      Number(answers.isIndependent),
  )

/**
 * The two allowances are sent as the strings '1' and '0' and not as booleans, unlike
 * isConfirmedIncomeLimit, which goes through unchanged.
 */
const digit = (isTrue: boolean) => (isTrue ? '1' : '0')

export const STATE_TAX_FORMS_ALOWANCES_RI = stateStep<Allowances>('RI.allowances', {
  start: {
    isConfirmedIncomeLimit: true,
    claimsSpouse: false,
    isIndependent: false,
    numberOfDependents: '0',
    numberOfAdditionalAllowances: '0',
  },
  items: [
    heading('.text_1'),
    { toggle: 'isConfirmedIncomeLimit', text: '.text_2' },
    heading('.text_3'),
    '.text_4',
    '.text_5',
    { toggle: 'claimsSpouse', look: 'card', text: '.text_6' },
    { toggle: 'isIndependent', look: 'card', text: '.text_7' },
    { input: 'numberOfDependents', type: 'digits', text: '.text_8' },
    { input: 'numberOfAdditionalAllowances', type: 'digits', text: '.text_9' },
    { output: (answers) => `$${total(answers)}`, text: '.text_10' },
    {
      help: '.help',
      links: [link(() => 'View Worksheet PDF', { address: '.URL', scheme: 'http://', icon: 'document' })],
    },
  ],
  // At least one of the two cards must be on; the numbers and the income toggle do not matter
  // here.
  ready: ({ claimsSpouse, isIndependent }) => claimsSpouse || isIndependent,
  // The answers are sent under other names: isIndependent becomes the claim that nobody else
  // counts this person as a dependent. Each card adds one to the total, so 6 dependents, 4
  // additional allowances and both cards make 12, which is sent as 10.
  data: (answers) => ({
    noOneElseCanClaimMeAsADependent: digit(answers.isIndependent),
    iCanClaimMySpouseAsADependent: digit(answers.claimsSpouse),
    isConfirmedIncomeLimit: answers.isConfirmedIncomeLimit,
    numberOfDependents: answers.numberOfDependents,
    numberOfAdditionalAllowances: answers.numberOfAdditionalAllowances,
    numberOfTotalAllowances: total(answers),
  }),
})

export const STATE_TAX_FORMS_EXEMPTION_STATUS_RI = stateStep('RI.exemption', {
  start: { isLastYear: false, isThisYear: false, isMovedToRhodeIsland: false, isDomicile: false },
  items: [
    heading('.text_1'),
    '.text_2',
    { toggle: 'isLastYear', look: 'card', text: '.text_3' },
    { toggle: 'isThisYear', look: 'card', text: '.text_4' },
    heading('.text_5'),
    '.text_6',
    '.text_7',
    { toggle: 'isMovedToRhodeIsland', look: 'card', text: '.text_8' },
    { toggle: 'isDomicile', look: 'card', text: '.text_9' },
    { help: '.help', links: [link('.buttonLabel', { address: '.URL', scheme: 'http://', icon: 'document' })] },
  ],
  // One toggle from each pair is needed: either of the two years, and either the move or the
  // domicile. Both years without one of the latter do not suffice.
  ready: ({ isLastYear, isThisYear, isMovedToRhodeIsland, isDomicile }) =>
    (isLastYear || isThisYear) && (isMovedToRhodeIsland || isDomicile),
  // The date is read when the data is built, not when the step opens, so a step left open past
  // midnight carries the later day.
  data: (answers) => ({ ...answers, exempt: 'EXEMPT', todayDate: formatDate(new Date(), 'D MMM YYYY') }),
})
