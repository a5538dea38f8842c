import { IconKey } from '#/components/icons/iconKey.ts'

export interface AccountMenuEntry {
  /** The name by which a tenant's configuration knows the entry. */
  featureConfigId: string
  icon: IconKey
  /** Keys of the entry's name and of the line below it. */
  subtitle: string
  text: string
  /** Without one the entry acts itself. */
  to?: string
}

const entry = (featureConfigId: string, icon: IconKey, name: string, to?: string, hint = `${name}Hint`) => ({
  featureConfigId,
  icon,
  subtitle: `accountSettings.${name}`,
  text: `accountSettings.${hint}`,
  to: to && `/account-settings/${to}`,
})

/** Everything that a tenant can offer in the account's menu. */
export const menuEntries: AccountMenuEntry[] = [
  entry('confirm-email', 'UserName', 'usernameEmail', 'change-email/provide-existing'),
  entry('password', 'Password', 'password', 'change-password/provide-existing', 'passswordHint'),
  entry('idpPassword', 'Password', 'password', undefined, 'passswordHint'),
  // No phone that we know has both: the entry below stands for its one method.
  { ...entry('face-id', 'Password', 'faceId'), to: '#' },
  entry('touch-id', 'FingerPrint', 'touchId', 'touch-id'),
  entry('terms-and-conditions', 'TermsAndCondition', 'termsOfUse', 'terms-of-use'),
  entry('privacy-policy', 'Privacy', 'privacyPolicy', 'privacy-policy'),
  entry('language', 'Language', 'language', 'language', 'editYourLanguange'),
  entry('data-history', 'DataHistory', 'dataHistory', 'data-history'),
  entry('notifications', IconKey.NotificationBlack, 'notifications', 'notifications'),
  entry('deactivate-account', 'DeActivateAccountWaiting', 'deactivateAccount', 'deactivate-account'),
  entry('delete-account', 'DeActivateAccount', 'deleteAccount', 'delete-account'),
  entry('unsubscribe-account', 'DeActivateAccount', 'unsubscribeAccount', 'unsubscribe-account'),
  entry('marketing-communication', 'Marketing', 'marketingCommunication', 'marketing-communication'),
  entry('change-tenant', 'DeActivateAccountWaiting', 'changeTenant', 'change-country-region'),
  entry('sms-preferences', 'SmsPreference', 'smsPreferences', 'sms-preferences'),
  entry('delete-user', 'DeActivateAccount', 'deleteAccount', undefined, 'deleteUserAccountHint'),
]
