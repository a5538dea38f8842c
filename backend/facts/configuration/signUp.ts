/*
 * Turns on marketing consent and SMS preferences; tenant 116 also shows a marketing link.
 */
import type { ConfigurationEntry } from './entry.ts'

export const signUp: ConfigurationEntry = {
  feature: 'signUp',
  config: { hasMarketingConsent: true, showMarketingHyperlink: false, hasSmsPreferences: true },
  tenants: { 116: { config: { showMarketingHyperlink: true, marketingLink: 'https://www.example.com/en/offers' } } },
}
