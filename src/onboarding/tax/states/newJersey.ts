/*
 * Builds the single New Jersey step, where a filing status and a letter of the wage chart exclude
 * each other. Whichever is filled in first disables the other, and clearing it opens both again.
 * This step has no ready condition of its own; it attaches error functions to its fields, which
 * give a message key when something is wrong and false otherwise. The data then turns the typed
 * strings into the keys and forms to be sent.
 */
import { formatDollars, stripDollars } from '#/onboarding/kit/amounts.ts'
import { heading, item, link, list } from '#/onboarding/kit/blocks.tsx'
import { inCapitals } from '#/onboarding/kit/entries.ts'
import { flags } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

interface Answers {
  status: string
  /** A letter of the wage chart, in place of a filing status. */
  chartLetter: string
  /**
   * Undefined until somebody types, and an empty string once the field has been cleared;
   * allowancesError tells the two apart.
   */
  numberOfAllowances?: string
  additionalWithholding: string
  isExempt: boolean
}

/**
 * A letter is judged first, and a missing status counts only when there is no letter. 'C' passes,
 * while 'F' and 'AB' are refused because the pattern wants exactly one letter from A to E. It
 * knows capitals only, which is why the field has inCapitals as its entry.
 */
const letterError = ({ status, chartLetter }: Answers) => {
  if (chartLetter) return !/^[A-E]$/.test(chartLetter) && '.notValidOption'
  return !status && '.filingStatusIsRequired'
}

/**
 * The empty cases come first, since Number('') is 0 and would pass as a valid count. '0' is a
 * non-empty string and gets through, as does '99', while '100' is too many.
 */
const allowancesError = ({ numberOfAllowances }: Answers) => {
  if (!numberOfAllowances) return numberOfAllowances === '' ? '.valueNotProvided' : '.numberOfAllowancesRequired'
  if (Number(numberOfAllowances) < 0) return '.minNumberOfAllowances'
  return Number(numberOfAllowances) > 99 && '.maxNumberOfAllowances'
}

export const STATE_TAX_FORMS_ALLOWANCES_NJ = stateStep<Answers>('NJ', {
  ns: ['onboardingPayment_states', 'onboardingCommon', 'common', 'validation'],
  button: 'common:continue',
  start: { status: '', chartLetter: '', additionalWithholding: '', isExempt: false },
  items: [
    {
      choose: 'status',
      look: 'box',
      text: '.checkOnlyOneBox',
      options: ['1', '2', '3', '4', '5'].map((number) => ({ value: `option${number}NJ`, text: `.option${number}` })),
      // Together with the opposite condition on the letter field, this keeps the two answers from
      // both being set.
      disabled: ({ chartLetter }) => chartLetter !== '',
    },
    {
      input: 'chartLetter',
      text: '.chartOption',
      placeholder: '.otherOption',
      entry: inCapitals(),
      disabled: ({ status }) => status !== '',
      error: letterError,
    },
    heading('.claim1'),
    {
      input: 'numberOfAllowances',
      type: 'digits',
      text: '.numberOfAllowances',
      placeholder: '.numberOfAllowancesPlaceholder',
      error: allowancesError,
    },
    {
      input: 'additionalWithholding',
      type: 'amount',
      text: '.additionalWithholdings',
      placeholder: '.additionalWithholdingPlaceholder',
      entry: formatDollars,
      error: ({ additionalWithholding }) => !additionalWithholding && 'validation:mixed:required',
    },
    heading('.pleaseConfirm'),
    { toggle: 'isExempt', text: '.exemptNjIncome' },
    list('disc', item('.filingStatus1'), item('.filingStatus2'), item('.filingStatus3')),
    { help: '.needHelpCalculating', links: [link('.chart', { address: '.documentLink', icon: 'form' })] },
  ],
  // The chart letter is checked as a capital but sent in lower case, so 'C' leaves as 'c'. The
  // count becomes a number.
  data: ({ status, chartLetter, numberOfAllowances, additionalWithholding, isExempt }) => ({
    ...flags(status, ['option1NJ', 'option2NJ', 'option3NJ', 'option4NJ', 'option5NJ']),
    option6NJ: chartLetter.toLowerCase(),
    numberOfAllowancesNJ: Number(numberOfAllowances),
    additionalWithholdingNJ: stripDollars(additionalWithholding),
    claimExemptionNJ: isExempt ? 'Exempt' : '',
  }),
})
