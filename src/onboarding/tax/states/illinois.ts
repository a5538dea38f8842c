/*
 * Builds two Illinois steps: one counts basic allowances and takes a total, the other works out
 * additional allowances from yes/no answers and a dollar amount. The sums are small pure functions
 * used both for the figures on the screen and for the data sent, so the two can't drift apart. In
 * the second step the computed entitlement also bounds the list that the user picks from. That
 * step names `numberOfTotalAllowances` in `buildsOn` and reads it from `userData`, so the first
 * step has to come earlier.
 */
import { formatDollars, roundHalfUp, worth } from '#/onboarding/kit/amounts.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

interface Allowances {
  isNoOneElseCanClaim: boolean
  isICanClaim: boolean
  numberOfDependents: string
}

/**
 * Each ticked toggle counts as one on top of the dependents: 2 dependents with both toggles on
 * give 2 + 1 + 1 = 4.
 */
const basicAllowances = ({ isNoOneElseCanClaim, isICanClaim, numberOfDependents }: Allowances) =>
  worth(numberOfDependents) + Number(isNoOneElseCanClaim) + Number(isICanClaim)

export const STATE_TAX_FORMS_ALOWANCES_IL = stateStep('IL.Step1Allowances', {
  start: { isNoOneElseCanClaim: false, isICanClaim: false, numberOfDependents: '0', numberOfTotalAllowances: '0' },
  items: [
    '.text_1',
    { toggle: 'isNoOneElseCanClaim', look: 'faint', text: '.text_2' },
    { toggle: 'isICanClaim', look: 'faint', text: '.text_3' },
    { input: 'numberOfDependents', text: '.text_4', type: 'digits' },
    { output: basicAllowances, text: '.text_5' },
    { input: 'numberOfTotalAllowances', text: '.text_6', type: 'digits' },
  ],
  // The total that the user typed goes out unchanged through the spread, and is not compared with
  // the computed count, which travels separately as `countPersonalAllowances`.
  data: (answers) => ({
    ...answers,
    numberOfBasicPersonalAllowance: '0',
    countPersonalAllowances: String(basicAllowances(answers)),
  }),
})

interface Deductions {
  isOver65: boolean
  isLegallyBlind: boolean
  isSpouseOver65: boolean
  isSpouseLegallyBlind: boolean
  amount: string
  picked: string
}

/**
 * Turns dollars into whole thousands, with a half going up: 2499 becomes 2 and 2500 becomes 3.
 */
const thousands = (text: unknown) => roundHalfUp(worth(text) / 1000)

const countOfYes = ({ isOver65, isLegallyBlind, isSpouseOver65, isSpouseLegallyBlind }: Deductions) =>
  [isOver65, isLegallyBlind, isSpouseOver65, isSpouseLegallyBlind].filter(Boolean).length

/**
 * Two answers of yes and an amount of 2500 give 2 + 3 = 5.
 */
const entitled = (answers: Deductions) => countOfYes(answers) + thousands(answers.amount)

/** A list of thousands of numbers would keep the phone busy, and nobody would find the end of it. */
const longest = 500

/**
 * The lower bound keeps 0 on offer even if the amount were negative, and the upper one caps the
 * list at `longest`.
 */
const lastOfList = (answers: Deductions) => Math.min(Math.max(0, entitled(answers)), longest)

/** The list that the number was picked from may have become shorter. */
const pickAgain = (now: Deductions) => ({ picked: String(Math.min(Number(now.picked), lastOfList(now))) })

export const STATE_TAX_FORMS_DEDUCTIONS_IL = stateStep('IL.deductions', {
  start: {
    isOver65: false,
    isLegallyBlind: false,
    isSpouseOver65: false,
    isSpouseLegallyBlind: false,
    amount: '0',
    picked: '0',
  },
  // The items are a function because the options depend on the answers. An entitlement of 5 yields
  // six options, 0 to 5. Any field that feeds `entitled` needs `also: pickAgain`: with 5 picked,
  // clearing an amount of 2500 leaves an entitlement of 2, and the pick drops to 2 with it.
  items: (answers) => [
    { yesNo: 'isOver65', text: '.text_4', also: pickAgain },
    { yesNo: 'isLegallyBlind', text: '.text_5', also: pickAgain },
    { yesNo: 'isSpouseOver65', text: '.text_6', also: pickAgain },
    { yesNo: 'isSpouseLegallyBlind', text: '.text_7', also: pickAgain },
    { input: 'amount', text: '.text_1', type: 'amount', entry: formatDollars, also: pickAgain },
    { output: entitled, text: '.text_2' },
    {
      choose: 'picked',
      text: '.text_3',
      look: 'list',
      options: Array.from({ length: lastOfList(answers) + 1 }, (_, count) => ({ value: String(count) })),
    },
  ],
  buildsOn: ['numberOfTotalAllowances'],
  data: (answers, { userData }) => {
    // The raw amount is taken out here so that it isn't sent, and `picked` leaves under another
    // name, as a number. What remains in `flags` is the four yes/no answers.
    const { amount: _amount, picked, ...flags } = answers
    const numberOfChecked = countOfYes(answers)
    const stepSeven = thousands(userData.numberOfTotalAllowances)
    return {
      ...flags,
      numberOfDeductions: '0',
      selectValueDeductions: Number(picked),
      numberOfChecked,
      countEntitledAdditionalAllowances: String(entitled(answers)),
      numberOfTotalAllowances: userData.numberOfTotalAllowances,
      stepSeven: String(stepSeven),
      numberOfAdditionalAllowances: String(stepSeven + numberOfChecked),
    }
  },
})
