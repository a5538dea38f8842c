/*
 * Checks which messages the password schema gives, in its terse form and the one that names the
 * rule, and when it compares the repetition. The translate function returns its key, so the cases
 * expect keys.
 */
import { expect, test } from 'vitest'
import { findErrors } from '#/components/forms/schema.ts'
import { newPasswordShape } from '#/components/password/newPassword.tsx'
import { object } from 'yup'

/**
 * 'abcdefg1' breaks just one of these rules: it lacks a capital.
 */
const security = { minimumPasswordLength: 8, requiredPasswordCharacterGroups: ['uppercase', 'numbers'] }
const [weak, differs] = ['validation:special:enterValidPassword', 'validation:special:passwordMatch']

test.each([
  { isTerse: false, typed: ['abcdefg1', 'x'], says: ['validation:special:passwordUpperCase', differs] },
  { isTerse: true, typed: ['abcdefg1', 'x'], says: [weak] },
  { isTerse: true, typed: ['', ''], says: [weak] },
  { isTerse: true, typed: ['Abcdefg1', 'x'], says: [undefined, differs] },
  { isTerse: true, typed: ['Abcdefg1', ''], says: [undefined, differs] },
  { isTerse: true, typed: ['Abcdefg1', 'Abcdefg1'], says: [] },
])('new password $typed, terse $isTerse: $says', async ({ isTerse, typed, says }) => {
  const schema = object(newPasswordShape(security, (key) => key, isTerse))
  const errors = await findErrors(schema, { password: typed[0], passwordConfirm: typed[1] })
  // A missing entry in `says` is undefined, which `toEqual` treats like an absent error.
  expect(errors).toEqual({ password: says[0], passwordConfirm: says[1] })
})
