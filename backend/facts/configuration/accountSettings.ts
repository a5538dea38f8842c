import type { ConfigurationEntry } from './entry.ts'

const everybody = [
  'terms-and-conditions',
  'privacy-policy',
  'language',
  'notifications',
  'change-tenant',
  'delete-user',
]

export const accountSettings: ConfigurationEntry = {
  feature: 'accountSettings',
  config: { menuItems: { included: ['confirm-email', 'password', 'touch-id', ...everybody] } },
  tenants: {
    101: { config: { menuItems: { included: ['idpPassword', 'touch-id', ...everybody] } } },
    117: { config: { menuItems: { included: ['idpPassword', 'touch-id', ...everybody] } } },
  },
}
