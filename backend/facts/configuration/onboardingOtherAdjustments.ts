/*
 * Makes three text fields for the other adjustments, each with a label derived from its name.
 */
import type { ConfigurationEntry } from './entry.ts'

export const onboardingOtherAdjustments: ConfigurationEntry = {
  feature: 'onboardingOtherAdjustments',
  config: {
    formInputFields: ['otherIncome', 'deductions', 'extraWithholding'].map((name) => ({
      name,
      label: `translate__onboardingPayment:otherAdjustments.${name}`,
      inputType: 'text',
    })),
  },
}
