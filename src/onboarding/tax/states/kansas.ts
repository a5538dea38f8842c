/*
 * Builds the single Kansas step, which forks on its first question. Someone who is exempt sees
 * nothing further, may go on at once, and sends only the exemption. Anyone else gets the rate,
 * three allowance lines and an extra amount, and sends these with their sum. The fork is made
 * separately in `items`, `ready` and `data`, so a change to it must be made in all three.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { flags } from '#/onboarding/kit/flags.ts'
import type { Item } from '#/onboarding/kit/row.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

const start = {
  isExempt: false,
  rate: '',
  claimAsDependent: '',
  spouseDoesntWork: '',
  taxReturn: '',
  additionalAmount: '0',
}

type Answers = typeof start

/**
 * Compares text, not numbers, so a blank line or `01` fails as well as 2.
 */
const isNoneOrOne = (line: string) => line === '0' || line === '1'

/**
 * Lines of 1, 0 and 2 add up to 3. It is used for the row on the screen and for `totalAmount`.
 */
const totalAllowances = ({ claimAsDependent, spouseDoesntWork, taxReturn }: Answers) =>
  worth(claimAsDependent) + worth(spouseDoesntWork) + worth(taxReturn)

const allowances: Item<Answers>[] = [
  heading('.subtitle_1'),
  {
    choose: 'rate',
    columns: 2,
    options: [
      { value: 'isSingle', label: () => 'Single', text: '.text2' },
      { value: 'isJoint', label: () => 'Joint', text: '.text3' },
    ],
  },
  { warning: '.error1', when: ({ rate }) => rate === '' },
  { input: 'claimAsDependent', type: 'digits', text: '.text4' },
  { warning: '.error2', when: ({ claimAsDependent }) => !isNoneOrOne(claimAsDependent) },
  { input: 'spouseDoesntWork', type: 'digits', text: '.text5' },
  { warning: '.error2', when: ({ spouseDoesntWork }) => !isNoneOrOne(spouseDoesntWork) },
  { input: 'taxReturn', type: 'digits', text: '.text6' },
  { output: totalAllowances, text: () => 'Sum:' },
  { input: 'additionalAmount', type: 'amount', text: '.text7' },
]

export const STATE_TAX_FORMS_STEP_KA = stateStep<Answers>('KA', {
  button: 'WV.specificInputs.buttonText',
  start,
  items: ({ isExempt }) => [{ yesNo: 'isExempt', text: '.text1' }, ...(isExempt ? [] : allowances)],
  // Only the first two allowance lines are limited to 0 or 1. `taxReturn` may hold other numbers
  // and isn't waited for.
  ready: ({ isExempt, rate, claimAsDependent, spouseDoesntWork }) =>
    isExempt || (rate !== '' && isNoneOrOne(claimAsDependent) && isNoneOrOne(spouseDoesntWork)),
  data: (answers) => {
    // Returning early leaves out figures that were typed before the user switched to exempt; they
    // are still in the answers then.
    if (answers.isExempt) return { exampt: 'Exampt' }
    const { rate, claimAsDependent, spouseDoesntWork, taxReturn, additionalAmount } = answers
    return {
      ...flags(rate, ['isJoint', 'isSingle']),
      claimAsDependent,
      spouseDoesntWork,
      taxReturn,
      totalAmount: totalAllowances(answers),
      additionalAmount,
      exampt: '',
    }
  },
})
