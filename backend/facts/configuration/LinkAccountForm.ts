/*
 * Describes the form for linking an account, with four required text fields.
 */
import type { ConfigurationEntry } from './entry.ts'

/**
 * The name also ends the translation key: "ssnSin" gives "translate__link-account:form.ssnSin".
 */
const text = (name: string) => ({
  name,
  label: `translate__link-account:form.${name}`,
  inputType: 'text',
  validationType: 'string',
  validations: [{ type: 'required', params: [] }],
})

export const linkAccountForm: ConfigurationEntry = {
  feature: 'LinkAccountForm',
  config: { buttonLabel: 'search', formFields: ['firstName', 'lastName', 'ssnSin', 'postCode'].map(text) },
}
