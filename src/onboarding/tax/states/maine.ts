/*
 * Builds the single Maine step: two allowance counts, their difference, and a reason to choose.
 * The second count may not exceed the first, so its check reads both answers. The difference is
 * computed by one function for the row on the screen and for the data sent. All answers are kept
 * as text and become numbers only on the way out.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { rangeError } from '#/onboarding/kit/errors.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

const start = { numberOfAllowances1: '', numberOfAllowances2: '', reason: '' }

type Answers = typeof start

const required = 'validation:mixed:required'

/**
 * Reports one problem at a time: a blank first, then a bad range, then a count above the first
 * one. With 3 in the first field, 4 is refused and 3 passes. While the first field is blank there
 * is nothing to compare with, so that check is skipped.
 */
const secondError = ({ numberOfAllowances1, numberOfAllowances2 }: Answers) => {
  if (!numberOfAllowances2) return required
  const isMore = numberOfAllowances1 !== '' && worth(numberOfAllowances2) > worth(numberOfAllowances1)
  return rangeError(numberOfAllowances2, 0) || (isMore && 'validation:lessInteger')
}

const difference = ({ numberOfAllowances1, numberOfAllowances2 }: Answers) =>
  worth(numberOfAllowances1) - worth(numberOfAllowances2)

export const STATE_TAX_FORMS_SPECIFIC_INPUTS_ME = stateStep<Answers>('ME', {
  ns: ['onboardingPayment_states', 'validation', 'onboardingCommon'],
  subtitle: false,
  start,
  items: [
    heading('.subtitle'),
    {
      input: 'numberOfAllowances1',
      type: 'digits',
      text: '.inputtext1',
      name: '.inputlabel1',
      // The blank is handled apart, so that it gets the message for a required field and not one
      // about the range of 0 to 99.
      error: ({ numberOfAllowances1 }) => (numberOfAllowances1 ? rangeError(numberOfAllowances1, 0, 99) : required),
    },
    { input: 'numberOfAllowances2', type: 'digits', text: '.inputtext2', name: '.inputlabel2', error: secondError },
    {
      // Stays blank until the first count is there, as a lone second count of 2 would show as -2.
      // With 5 and 2 it shows 3.
      output: (answers) => (answers.numberOfAllowances1 ? difference(answers) : ''),
      text: '.inputtext3',
      name: '.inputlabel3',
    },
    {
      choose: 'reason',
      text: '.text',
      options: [
        { value: 'exempt_claimed', text: '.checkboxText1' },
        { value: 'completed_federal_form', text: '.checkboxText2' },
        { value: 'resident_employee', text: '.checkboxText3' },
        { value: 'reciepent_of_retirement_payments', text: '.checkboxText4' },
        { value: 'spouse_military', text: '.checkboxText5' },
      ],
    },
  ],
  // Covers the reason alone; the rules for the counts are in their `error` functions.
  ready: ({ reason }) => reason !== '',
  data: (answers) => ({
    numberOfAllowances1: Number(answers.numberOfAllowances1),
    numberOfAllowances2: Number(answers.numberOfAllowances2),
    maxNumberOfAllowances: difference(answers),
    checkBoxGroup1: answers.reason,
  }),
})
