/*
 * Defines two Hawaii tax steps: a choice of filing status and a pair of optional figures, each
 * handed to a shared step builder that takes the fields and the shape of the answer.
 */
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import { filingStatusStep, stateStep } from '#/onboarding/tax/stateStep.ts'

/**
 * One word makes all three strings of an option: `single` gives the value `singleHI`, the label
 * `.single` and the text `.singleText`.
 */
export const STATE_TAX_FORMS_FILING_STATUS_HI = filingStatusStep('HI.filingStatus', {
  button: 'onboardingCommon:completeForm',
  above: [heading('.heading')],
  statuses: ['single', 'married', 'marriedWithhold', 'certifiedDisabledPerson', 'nonresidentMilitarySpouse'].map(
    (status) => ({ value: `${status}HI`, label: `.${status}`, text: `.${status}Text` }),
  ),
})

interface Adjustments {
  totalNumberOfAllowances?: string
  additionalAmount?: string
}

export const STATE_TAX_FORMS_ADJUSTMENTS_HI = stateStep<Adjustments>('HI.otherAdjustments', {
  ns: ['onboardingPayment_states', 'onboardingCommon', 'validation', 'common'],
  button: 'common:continue',
  start: {},
  items: [
    heading('.heading'),
    { input: 'totalNumberOfAllowances', type: 'digits', text: '.inputLabel_1' },
    { input: 'additionalAmount', type: 'amount', text: '.inputLabel_2' },
    { help: '.needHelp', links: [link('.pdf', { address: '.documentLink', icon: 'form' })] },
  ],
  // The defaults replace only undefined, which is what an untouched field holds since `start` is
  // empty. Such a field is sent as 0, while an empty string would go out as it is.
  data: ({ totalNumberOfAllowances = 0, additionalAmount = 0 }) => ({ totalNumberOfAllowances, additionalAmount }),
})
