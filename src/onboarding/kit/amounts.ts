export const stripDollars = (text: string) => text.replaceAll(/[$,]/g, '')

/** Whether nothing but an amount was typed: digits with at most one decimal point. An empty field is fine too. */
export const isAmount = (text: string) => /^(\d+\.?\d*|\.\d+)?$/.test(stripDollars(text))

/** Shows what has been typed as dollars: "1234" becomes "$1,234". Cents, and what is no amount, stay as they are. */
export const formatDollars = (typed: string) => {
  if (typed === '' || typed === '$') return ''
  // Whoever types into a shown "$0" means the digits behind it.
  const text = typed.replaceAll(',', '').replaceAll(/\$0?/g, '')
  const [dollars = '', ...cents] = text.split('.')
  return '$' + (isAmount(text) ? [dollars.replaceAll(/\B(?=(?:.{3})+$)/g, ','), ...cents].join('.') : text)
}

/** The value of an amount or a count; 0 for whatever is no number. */
export const worth = (amount: unknown) => {
  const number = typeof amount === 'string' ? Number(stripDollars(amount)) : amount
  return Number.isFinite(number) ? Number(number) : 0
}

/** A sum or difference of amounts without the stray decimals that computing with fractions leaves. */
export const inCents = (amount: number) => Math.round(amount * 100) / 100

/** A half goes up: 2.5 gives 3, -2.5 gives -2. */
export const roundHalfUp = Math.round
