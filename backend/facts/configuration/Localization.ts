/*
 * Sets languages, currency and number formats, with English alone as the default and exceptions
 * for three tenants.
 */
import type { LocalizationConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

/**
 * The code must match an entry in "whitelist".
 */
const english = { code: 'en-US', short: 'Eng', long: 'English', dateFormat: 'MMM D, YYYY' }
const french = { code: 'fr-CA', short: 'Fr', long: 'Français', dateFormat: 'D MMM YYYY' }

/**
 * Groups bare digits for display: 4165550134 splits into 416, 555 and 0134. String.raw keeps the
 * backslashes.
 */
const tenDigits = String.raw`^(\d{3})(\d{3})(\d{4})$`

export const localization: ConfigurationEntry = {
  feature: 'Localization',
  config: {
    fallbackLng: 'en-US',
    whitelist: ['en-US'],
    languages: [english],
    selectorPlacement: ['/', '/home', '/login'],
    defaultCurrency: { symbol: '$' },
  } satisfies LocalizationConfig,
  tenants: {
    100: {
      config: {
        whitelist: ['en-US', 'fr-CA'],
        languages: [english, french],
        phoneFormat: tenDigits,
        postalCodeFormat: String.raw`^([A-Z]\d[A-Z])(\d[A-Z]\d)$`,
      },
    },
    101: { config: { phoneFormat: tenDigits } },
    116: { config: { dateFormat: 'DD.MM.YYYY', defaultCurrency: { symbol: 'zł' } } },
  },
}
