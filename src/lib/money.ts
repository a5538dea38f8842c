/**
 * Turns amounts and pay ranges into text for a locale. The locales listed here and fr-CA get the
 * caller's symbol and no grouping of thousands; others go through Intl, which uses the currency
 * code and ignores the symbol.
 */
const symbolFirst = ['en-CA', 'en-US', 'es-US']

export const formatCurrency = (amount: number | string, locale: string, symbol = '$', currency = 'USD') => {
  const value = Number(amount)
  // Whole amounts lose their decimals: for en-US, 18 gives "$18" and 18.5 gives "$18.50".
  const digits = Number.isInteger(value) ? 0 : 2
  const text = value.toFixed(digits)
  if (symbolFirst.includes(locale)) return symbol + text
  if (locale === 'fr-CA') return text + symbol
  return new Intl.NumberFormat(locale, {
    style: 'currency',
    currency,
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  }).format(value)
}

/** "$18 - $22 per hour", or nothing when neither bound is known: the backend also sends 0 for that. */
export const formatSalaryRange = (locale: string, minimum?: number | null, maximum?: number | null, suffix = '') => {
  // An unknown bound adds no entry, so a single known one stands without the dash.
  const bounds = [minimum, maximum].flatMap((bound) => (bound ? formatCurrency(bound, locale) : []))
  if (bounds.length > 0) return [bounds.join(' - '), suffix].filter(Boolean).join(' ')
}
