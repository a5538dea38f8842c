/*
 * Describes the form that asks for the password: one required field, whose rule has no `params`,
 * unlike the one in accountCreation.ts.
 */
import type { ConfigurationEntry } from './entry.ts'

export const confirmPassword: ConfigurationEntry = {
  feature: 'confirmPassword',
  config: {
    passwordLabel: 'label',
    passwordText: 'text',
    formFields: [
      {
        name: 'password',
        label: 'translate__account-settings:confirmPassword.password',
        inputType: 'password',
        validationType: 'string',
        validations: [{ type: 'required' }],
      },
    ],
  },
}
