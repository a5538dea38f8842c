/*
 * Describes the account creation form and the switches that go with it. The fields come from one
 * helper that makes them required, and `branch` undoes that by overriding its members. Tenants 101
 * and 117 name `personalDetails` with an undefined value, since a key left out could not cover the
 * common form.
 */
import type { ConfigurationEntry } from './entry.ts'

const required = { type: 'required', params: [] }
/**
 * The width defaults to 12; the calling code and the phone share that between them, 5 + 7.
 */
const text = (name: string, fieldGridSize = 12) => ({
  name,
  label: `translate__account-creation:${name}`,
  inputType: 'text',
  isRequired: true,
  validationType: 'string',
  validations: [required],
  fieldGridSize,
})

export const accountCreation: ConfigurationEntry = {
  feature: 'accountCreation',
  config: {
    hasWorkEligibility: true,
    isWorkEligibilityToggle: false,
    skipAgeVerification: false,
    personalDetails: {
      buttonLabel: 'createAccount',
      formFields: [
        text('firstName'),
        text('lastName'),
        text('countryId'),
        text('city'),
        text('callingCodeCountryId', 5),
        text('phone', 7),
        // Not everybody knows their branch yet.
        { ...text('branch'), isRequired: false, validationType: 'mixed', validations: [] },
        text('industries'),
      ],
    },
  },
  // The identity provider asks for the details itself.
  tenants: { 101: { config: { personalDetails: undefined } }, 117: { config: { personalDetails: undefined } } },
}
