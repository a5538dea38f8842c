import { expect, test } from 'vitest'
import { formatDollars, isAmount, stripDollars } from '#/onboarding/kit/amounts.ts'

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
  ['$1,234.5.67', '$1234.5.67'],
  ['abcd', '$abcd'],
  ['-5000', '$-5000'],
])('the typed amount %j shows as %j', (typed, shown) => {
  expect(formatDollars(typed)).toBe(shown)
  if (/^\d+$/.test(typed)) expect(stripDollars(shown)).toBe(typed)
})

test.each([
  { what: 'amounts', typed: ['', '$', '0', '$1,250', '1250.', '.5', '12.50'], expected: true },
  { what: 'no amounts', typed: ['abcd', '-500', '0x10', '1e3', '1.2.3', '.', '1 000', 'Infinity'], expected: false },
])('$typed are $what', ({ typed, expected }) => {
  expect(typed.map(isAmount)).toEqual(typed.map(() => expected))
})
