import { withoutBlanks } from '#/lib/fields.ts'
import { formatDollars } from '#/onboarding/kit/amounts.ts'

/*
 * What fields make of what is typed into them. Whatever they refuse leaves the old text.
 */

export type Entry = (typed: string, old: string) => string

/** Takes what fits the pattern as a whole; an emptied field always does. */
export const only =
  (pattern: RegExp): Entry =>
  (typed, old) =>
    typed === '' || pattern.exec(typed)?.[0] === typed ? typed : old

/** Empties the field for what doesn't fit; a character too many is refused all the same. */
export const onlyOrNothing =
  (pattern: RegExp, length: number): Entry =>
  (typed, old) =>
    upTo(length)(typed, old) === typed ? only(pattern)(typed, '') : old

export const upTo =
  (length: number): Entry =>
  (typed, old) =>
    typed.length > length ? old : typed

/** For codes, such as a state's. */
export const oneWord =
  (entry: Entry = (typed) => typed): Entry =>
  (typed, old) =>
    entry(withoutBlanks(typed), old)

export const inCapitals =
  (entry?: Entry): Entry =>
  (typed, old) =>
    oneWord(entry)(typed, old).toUpperCase()

/** An amount without letters and blanks. */
export const amount: Entry = (typed, old) => (/[a-z\s]/i.test(typed) ? old : formatDollars(typed, old))

/** An amount without any other signs. Without its point, 12.50 would become 1,250. */
export const strictAmount: Entry = (typed, old) => (/^\$?[\d,.]*$/.test(typed) ? formatDollars(typed, old) : old)

/** Keeps the whole number that the text begins with. */
export const wholeNumber: Entry = (typed) => {
  const number = Number.parseInt(typed, 10)
  return Number.isNaN(number) ? '' : String(number)
}
