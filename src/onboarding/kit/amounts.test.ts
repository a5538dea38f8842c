import { expect, test } from 'vitest'
import { formatDollars, stripDollars } from '#/onboarding/kit/amounts.ts'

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
])('the typed amount %j shows as %j', (typed, shown) => {
  expect(formatDollars(typed)).toBe(shown)
  if (/^\d+$/.test(typed)) expect(stripDollars(shown)).toBe(typed)
})
