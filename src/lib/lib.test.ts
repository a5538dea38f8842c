/*
 * Pins down the edge cases of the small helpers for constants, money, search, records and
 * greetings, each called directly with plain values.
 */
import { expect, test } from 'vitest'
import { namesOf } from '#/lib/constantTable.ts'
import { Weekday, WorkingHours } from '#/lib/enumerations.ts'
import { formatCurrency, formatSalaryRange } from '#/lib/money.ts'
import { deepMerge, isAllEmpty } from '#/lib/objects.ts'
import { getGreeting } from '#/lib/people.ts'
import { randomString } from '#/lib/random.ts'
import { isFoundIn } from '#/lib/search.ts'

test('constant tables lead both ways and list names only', () => {
  expect(WorkingHours[0]).toBe('fullTime')
  expect(WorkingHours[-1]).toBe('all')
  expect(WorkingHours[7]).toBeUndefined()
  // The table also holds the keys `0` to `6` and `-1` for the way back; `namesOf` has to drop
  // them, the negative one too.
  expect(namesOf(Weekday)).toEqual([
    'weekday',
    'monday',
    'tuesday',
    'wednesday',
    'thursday',
    'friday',
    'saturday',
    'sunday',
  ])
})

// Cents show only where there are some, and then with two digits. In `fr-CA` the sign moves behind
// the amount, but the point stays.
test.each([
  [12, 'en-US', '$12'],
  [12.5, 'en-US', '$12.50'],
  [12.5, 'fr-CA', '12.50$'],
])('%s in %s is %s', (amount, locale, text) => expect(formatCurrency(amount, locale)).toBe(text))

// Case, accents and outer blanks don't count, whichever side has them; a blank inside the text
// does.
test.each([
  ['Canada', 'canada ', true],
  ['Montréal', 'Montreal', true],
  ['Montreal', ' MONTRÉ', true],
  ['New York', 'new y', true],
  ['New York', 'newyork', false],
])('in %s, a search for "%s" finds something: %s', (text, searched, isFound) =>
  expect(isFoundIn(text, searched)).toBe(isFound),
)

test('salary ranges', () => {
  expect(formatSalaryRange('en-US', undefined, 20, 'per hour')).toBe('$20 per hour')
  expect(formatSalaryRange('en-US', 18, 20)).toBe('$18 - $20')
  // A bound of 0 counts as not given, like `null`: one bound stands alone, and without any there
  // is no text, even when a unit is passed.
  expect(formatSalaryRange('en-US', 0, 20)).toBe('$20')
  expect(formatSalaryRange('en-US', null, 0, 'per hour')).toBeUndefined()
})

test('records merge deeply, lists and texts are replaced, prototypes are safe', () => {
  const target = { a: { b: 1, c: [1] }, text: 'x' }
  const list = [2]
  deepMerge(target, { a: { c: list }, text: { no: 'record over text' }, more: { d: 1 } })
  expect(target).toEqual({ a: { b: 1, c: [2] }, text: 'x', more: { d: 1 } })
  // The list is taken over as it is, not copied, so a later change to it shows in the target too.
  expect(target.a.c).toBe(list)
  // `JSON.parse` makes `__proto__` an ordinary key, whereas an object literal would set the
  // prototype; only so does the merge get to see it.
  deepMerge({}, JSON.parse('{"__proto__": {"polluted": true}}') as object)
  expect({}).not.toHaveProperty('polluted')
})

test('small helpers', () => {
  expect(isAllEmpty({ a: null, b: '' })).toBe(true)
  // Only `null` and the empty text count as empty here; `undefined` does not.
  expect(isAllEmpty({ a: undefined })).toBe(false)
  expect(randomString(3, 'x')).toBe('xxx')
  const greeting = (hour: number) => getGreeting('Ana', (key) => key, hour)
  // The hours on both sides of each change: morning starts at 4, afternoon at 12 and evening at
  // 17, which lasts through 3.
  expect([3, 4, 11, 12, 16, 17].map(greeting)).toEqual(
    ['Evening', 'Morning', 'Morning', 'Afternoon', 'Afternoon', 'Evening'].map((part) => `home.good${part} Ana,`),
  )
})
