/*
 * Declares Wisconsin's two steps: the filing status, and the allowances with an exemption toggle.
 * The `entry` rules restrict the allowance fields while the user types, to a single 0 or 1 or to
 * two digits, and `data` then adds these fields up.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { rich } from '#/onboarding/kit/blocks.tsx'
import { type Entry, only, strictAmount } from '#/onboarding/kit/entries.ts'
import { filingStatusStep, stateStep } from '#/onboarding/tax/stateStep.ts'

export const STATE_TAX_FORMS_FILLING_STATUS_WT = filingStatusStep('WT.fillingStatus', {
  statuses: [
    { value: 'isSingle', label: '.status1' },
    { value: 'isMarried', label: '.status2' },
    { value: 'isMarriedAtHigherRate', label: '.status3' },
  ],
  below: [rich('.note')],
})

/** A 0 in front makes room for the next digit. */
const twoDigits: Entry = (typed, old) => only(/\d{1,2}/)(typed.replace(/^0(?=\d)/, ''), old)

export const STATE_TAX_FORMS_ALLOWANCES_WT = stateStep('WT.allowances', {
  button: 'OR.fillingStatus.timeLeftText',
  start: { isExempt: false, exemptionYourself: '', exemptionSpouse: '', exemptionDependets: '', additionalAmount: '' },
  items: [
    { toggle: 'isExempt', text: '.toggleButtonText' },
    { input: 'exemptionYourself', type: 'digits', text: '.text1', entry: only(/[01]/) },
    { input: 'exemptionSpouse', type: 'digits', text: '.text2', entry: only(/[01]/) },
    { input: 'exemptionDependets', type: 'digits', text: '.text3', entry: twoDigits },
    { input: 'additionalAmount', type: 'amount', text: '.text4', entry: strictAmount },
  ],
  // An empty field holds the step back, while '0' counts as an answer. `isExempt` is a boolean and
  // never equals ''.
  ready: (answers) => !Object.values(answers).includes(''),
  // `isExempt` is taken out and goes along only as the word in `toggleValue`. '1', '1' and '12'
  // make a total of 14.
  data: ({ isExempt, ...fields }) => ({
    ...fields,
    totalDependets: worth(fields.exemptionYourself) + worth(fields.exemptionSpouse) + worth(fields.exemptionDependets),
    toggleValue: isExempt ? 'Exempt' : '',
  }),
})
