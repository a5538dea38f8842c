/*
 * Builds the single North Carolina step: a number of allowances, an extra amount to withhold, and
 * a link to a worksheet.
 */
import { formatDollars } from '#/onboarding/kit/amounts.ts'
import { link } from '#/onboarding/kit/blocks.tsx'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

export const STATE_TAX_FORMS_ADJUSTMENTS_NC = stateStep('NC.allowances', {
  start: { totalNumberOfAllowances: '', extraWithholding: '' },
  items: [
    { input: 'totalNumberOfAllowances', type: 'digits', text: '.text_1', note: '.text_2', placeholder: '.label_1' },
    {
      input: 'extraWithholding',
      type: 'amount',
      text: '.text_3',
      note: '.text_4',
      placeholder: '.label_2',
      entry: formatDollars,
    },
    {
      help: '.help',
      links: [link(() => 'View Worksheet PDF', { address: '.URL', scheme: 'http://', icon: 'document' })],
    },
  ],
  // Both fields must be filled in, so someone who wants nothing extra has to enter a zero.
  ready: ({ totalNumberOfAllowances, extraWithholding }) => totalNumberOfAllowances !== '' && extraWithholding !== '',
  // The two answers travel together as one object under a single key, not as separate fields.
  data: (answers) => ({ stateAdditionalWithholdingsAmount: answers }),
})
