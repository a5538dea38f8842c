/*
 * Checks the texts of an amount field in three tables: how a single typed text is shown, what a
 * series of changes leaves once the field is settled, and which texts pass as amounts. The middle
 * table chains `formatDollars`, `settleAmount` and `stripDollars` as a field would, so a rule
 * changed in one of them can break rows that seem to be about another.
 */
import { expect, test } from 'vitest'
import { formatDollars, isAmount, settleAmount, stripDollars } from '#/onboarding/kit/amounts.ts'

test.each([
  ['', ''],
  ['$', ''],
  ['0', '$0'],
  ['$0', '$'],
  ['$05', '$5'],
  ['999', '$999'],
  ['1000', '$1,000'],
  ['$1,2345', '$12,345'],
  ['1234567', '$1,234,567'],
  ['$1,234.5678', '$1,234.5678'],
  ['$1,234.5.67', '$1,234.5.67'],
  ['abcd', '$abcd'],
  ['12,50a', '$12,50a'],
  ['-5000', '$-5000'],
  ['$0.', '$0.'],
  ['1,234', '$1,234'],
])('the typed amount %j shows as %j', (typed, shown) => {
  expect(formatDollars(typed)).toBe(shown)
  // Rows of digits alone must also survive the way back: "1234567" is shown as "$1,234,567" and
  // stripped to "1234567" again.
  if (/^\d+$/.test(typed)) expect(stripDollars(shown)).toBe(typed)
})

/** Each text is what a key or a paste leaves in the field, whose own text comes before. */
test.each([
  { what: 'a comma before the cents', typed: ['1', '$12', '$12,', '$12,5', '$12,50'], left: '$12.50' },
  { what: 'a comma after three digits', typed: ['$999', '$999,', '$999,5'], left: '$999.5' },
  { what: 'one after thousands', typed: ['1250', '$1,250,', '$1,250,5'], left: '$1,250.5' },
  { what: 'one before thousands', typed: ['1', '$1,', '$1,2', '$1,23', '$1,234'], left: '$1,234' },
  { what: 'cents below a dollar', typed: ['0', '$0,', '$0,5'], left: '$0.5' },
  { what: 'a comma without cents', typed: ['12', '$12,'], left: '$12' },
  { what: 'a deleted last digit', typed: ['1234', '$1,23'], left: '$123' },
  { what: 'a digit deleted within', typed: ['12345', '$12,45'], left: '$1,245' },
  { what: 'a first digit deleted and typed anew', typed: ['1000', '$,000', '$2000'], left: '$2,000' },
  { what: 'a deleted cent', typed: ['12,50', '$12,5'], left: '$12.5' },
  { what: 'a slip of the finger, deleted again', typed: ['12,50', '$12,50a', '$12,50'], left: '$12.50' },
  { what: 'a pasted amount with its sign behind it', typed: ['12,50 $'], left: '$12.50' },
  { what: 'digits typed over others', typed: ['1234', '$1,25'], left: '$125' },
  { what: 'a paste over another amount', typed: ['1234', '1,50'], left: '$1.50' },
  { what: 'a pasted amount with points', typed: ['1.234,50'], left: '$1,234.50' },
  { what: 'a pasted amount with a point', typed: ['1,234.50'], left: '$1,234.50' },
])('$what is understood', ({ typed, left }) => {
  // Each result is the old text of the next change. That is how "$1,23" after "$1,234" counts as a
  // deleted digit and gives "$123", not 1 dollar and 23 cents.
  const text = typed.reduce((old, next) => formatDollars(next, old), '')
  expect(settleAmount(text)).toBe(left)
  // The value must be the same before and after settling, so it can be read while the user is
  // still typing.
  expect(stripDollars(text)).toBe(stripDollars(left))
})

test.each([
  { what: 'amounts', typed: ['', '$', '0', '$1,250', '1250.', '.5', '12.50', '12,50'], expected: true },
  {
    what: 'no amounts',
    typed: ['abcd', '-500', '0x10', '1e3', '1.2.3', '.', '1 000', 'Infinity', '1.250'],
    expected: false,
  },
])('$typed are $what', ({ typed, expected }) => {
  expect(typed.map(isAmount)).toEqual(typed.map(() => expected))
})
