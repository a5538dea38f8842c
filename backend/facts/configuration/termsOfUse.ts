import type { ConfigurationEntry } from './entry.ts'

/** What the app's own notices offer beside their text. */
export const termsOfUse: ConfigurationEntry = {
  feature: 'termsOfUse',
  config: { showIAgreeForTermsOfUse: true, showIAgreeForPrivacyPolicy: true, showContinueButton: true },
}
