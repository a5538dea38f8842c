/*
 * Makes four text fields for a paper check's address, each labelled by its name.
 */
import type { ConfigurationEntry } from './entry.ts'

export const onboardingPaperCheck: ConfigurationEntry = {
  feature: 'onboardingPaperCheck',
  config: {
    formInputFields: ['addressLine1', 'addressLine2', 'city', 'state'].map((name) => ({
      name,
      label: `translate__onboardingPayment:paperCheck.${name}`,
      inputType: 'text',
    })),
  },
}
