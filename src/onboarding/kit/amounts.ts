/** A comma that stands before the cents, as in most languages. In front of three digits it parts the thousands. */
const cents = /,(\d{0,2})$/

/** The amount alone, with a point before its cents. */
export const stripDollars = (text: string) =>
  text.replace(cents, (_, digits) => digits && `.${digits}`).replaceAll(/[$,]/g, '')

/**
 * Whether nothing but an amount was typed: digits with at most one decimal point. An empty field is fine too. With three
 * digits behind the point nobody knows whether thousands are meant.
 */
export const isAmount = (text: string) => /^(\d+\.?\d{0,2}|\.\d{1,2})?$/.test(stripDollars(text))

/** What a change has put into the text. */
const insertedInto = (old: string, typed: string) => {
  const least = Math.min(old.length, typed.length)
  let start = 0
  while (start < least && typed[start] === old[start]) start++
  let end = 0
  while (end < least - start && typed.at(-1 - end) === old.at(-1 - end)) end++
  return typed.slice(start, typed.length - end)
}

/** An amount whose commas part the thousands, as it is shown. */
const grouped = /^\$\d{1,3}(,\d{3})+(\.\d*)?$/

/**
 * Shows what has been typed as dollars: "1234" becomes "$1,234". Cents, and what is no amount, stay as they are. Where the
 * field's old text is given, its commas are told from one that was typed: "$1,23" is what a deleted digit leaves.
 */
export const formatDollars = (typed: string, old = '') => {
  if (typed === '' || typed === '$') return ''
  // Whoever types into a shown "$0" means the digits behind it. Any other 0 is the user's own.
  const bare = typed.replaceAll(old && old !== '$0' ? '$' : /\$0(?![.,])|\$/g, '').trim()
  const isBeforeCents = !grouped.test(old) || insertedInto(old, typed).includes(',')
  const [end = ''] = (isBeforeCents && cents.exec(bare)) || []
  const text = bare.slice(0, bare.length - end.length).replaceAll(',', '')
  // Where a comma stands before the cents, points part the thousands.
  const whole = end && /^\d{1,3}(\.\d{3})+$/.test(text) ? text.replaceAll('.', '') : text
  if (!/^\d*\.?\d*$/.test(whole)) return `$${bare}`
  const [dollars = '', ...rest] = whole.split('.')
  return '$' + [dollars.replaceAll(/\B(?=(?:.{3})+$)/g, ','), ...rest].join('.') + end
}

/** The text of a field that the user has left: no 0 leads it, and the cents, if there are any, stand behind a point. */
export const settleAmount = (text: string) => {
  const whole = text.replace(/[,.]$/, '').replace(/^(\$?)0+(?=\d)/, '$1')
  if (!cents.test(whole)) return whole
  return whole.startsWith('$') ? formatDollars(stripDollars(whole)) : stripDollars(whole)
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
