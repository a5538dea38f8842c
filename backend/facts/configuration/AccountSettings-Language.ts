/*
 * Describes the language form of the account settings as a single required field, whose label is a
 * translation key.
 */
import type { ConfigurationEntry } from './entry.ts'

export const accountSettingsLanguage: ConfigurationEntry = {
  feature: 'AccountSettings-Language',
  config: {
    languages: {
      formFields: [
        {
          name: 'languageSelection',
          label: 'translate__account-settings:accountSettings.language',
          validationType: 'string',
          validations: [{ type: 'required' }],
        },
      ],
    },
  },
}
