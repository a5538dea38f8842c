/*
 * Lists the entries of the account settings menu, with the terms of deactivation and the content
 * of the notifications page. The common list and the identity provider's share the same notices
 * and messages, in a different order. Tenant 116 names only what it excludes.
 */
import type { ConfigurationEntry } from './entry.ts'

const notices = ['terms-and-conditions', 'privacy-policy']
const messages = ['notifications', 'marketing-communication', 'sms-preferences']

/** Where an identity provider keeps the accounts, the app asks for no password of its own. */
const atProvider = (...others: string[]) => ({
  config: {
    menuItems: {
      included: [
        'idpPassword',
        'touch-id',
        ...notices,
        'language',
        ...messages,
        ...others,
        'change-tenant',
        'delete-user',
      ],
    },
  },
})

/**
 * Tenant 117 spreads `.config` and not the whole result, because its `notificationsPageContent`
 * must lie beside `menuItems` in one config object. Its two extra entries land after the messages
 * and before `change-tenant`.
 */
export const accountSettings: ConfigurationEntry = {
  feature: 'accountSettings',
  config: {
    menuItems: {
      included: [
        'confirm-email',
        'password',
        'touch-id',
        'language',
        ...messages,
        ...notices,
        'data-history',
        'change-tenant',
        'deactivate-account',
        'delete-account',
      ],
    },
    deactivationDate: { numberOfDays: 90, showContactOptions: true },
    notificationsPageContent: { enableNewsletter: true, buttonName: 'saveChanges' },
  },
  tenants: {
    101: atProvider(),
    116: {
      config: {
        menuItems: { excluded: ['idpPassword', 'delete-account'] },
        deactivationDate: { numberOfDays: 30, showContactOptions: false },
      },
    },
    117: {
      config: {
        ...atProvider('data-history', 'deactivate-account').config,
        notificationsPageContent: { enableNewsletter: false, buttonName: 'continue' },
      },
    },
  },
}
