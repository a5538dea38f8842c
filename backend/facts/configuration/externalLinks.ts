/*
 * Holds the addresses of pages outside the app, some by language and some the same for everyone.
 * Tenant 116 gives empty objects for the terms of use and the privacy policy.
 */
import type { ConfigurationEntry } from './entry.ts'

/**
 * The page's name must be the same in both languages, as only the `en` or `fr` part of the path
 * differs.
 */
const inEachLanguage = (page: string) => ({
  'en-US': `https://www.example.com/en/${page}`,
  'fr-CA': `https://www.example.com/fr/${page}`,
})

export const externalLinks: ConfigurationEntry = {
  feature: 'externalLinks',
  config: {
    termsOfUse: inEachLanguage('terms-of-use'),
    privacyPolicy: inEachLanguage('privacy-policy'),
    candidatePrivacy: 'https://www.example.com/en/candidate-privacy',
    workEligibility: inEachLanguage('work-eligibility'),
    myPayRollInfo: { myPayRollInfoURL: 'https://payroll.example.com/start?app=lumo4' },
    dailyPay: { salesforceURL: 'https://daily-pay.example.com/' },
    faq: { loadExternalSearchFAQ: false },
  },
  // Its notices are the app's own pages.
  tenants: { 116: { config: { termsOfUse: {}, privacyPolicy: {} } } },
}
