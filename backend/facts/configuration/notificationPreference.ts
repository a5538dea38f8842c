/*
 * Builds a switch for `allNotifications` and then one for each key of the preference facts, so a
 * key added there gets its switch here too.
 */
import { notificationPreference as preference } from '../notificationPreference.ts'
import type { ConfigurationEntry } from './entry.ts'

const toggle = (name: string) => ({
  name,
  label: `translate__account-settings:notificationSettings.${name}`,
  inputType: 'switch',
})

export const notificationPreference: ConfigurationEntry = {
  feature: 'notificationPreference',
  config: {
    notificationPreferenceForm: { formFields: ['allNotifications', ...Object.keys(preference)].map(toggle) },
  },
}
