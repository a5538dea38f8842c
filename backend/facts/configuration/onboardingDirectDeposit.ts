/*
 * Lists the fields for direct deposit, four of text and a toggle for the account type.
 */
import type { ConfigurationEntry } from './entry.ts'

const text = (name: string, more?: object) => ({
  name,
  label: `translate__onboardingPayment:directDeposit.${name}`,
  inputType: 'text',
  ...more,
})

/**
 * This only suggests a numeric keyboard: the input stays text, so leading zeros are kept.
 */
const digits = { inputProps: { inputMode: 'numeric' } }

export const onboardingDirectDeposit: ConfigurationEntry = {
  feature: 'onboardingDirectDeposit',
  config: {
    formInputFields: [
      text('routingNumber', digits),
      text('financialInstitution'),
      text('accountNumber', digits),
      text('confirmAccountNumber', digits),
      { name: 'accountType', inputType: 'toggleButton' },
    ],
  },
}
