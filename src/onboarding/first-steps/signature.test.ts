/*
 * Pins that initialsOf skips extra blanks, takes one letter from a hyphenated word and keeps 𝒜,
 * two UTF-16 units long, whole.
 */
import { expect, test } from 'vitest'
import { initialsOf } from '#/onboarding/first-steps/signature.ts'

test.each([
  ['Robin Castillo', 'RC'],
  [' ana  maría de-la cruz ', 'AMDC'],
  ['   ', ''],
  ['𝒜da ångström', '𝒜Å'],
])('the initials of %j are %j', (name, initials) => {
  expect(initialsOf(name)).toBe(initials)
})
