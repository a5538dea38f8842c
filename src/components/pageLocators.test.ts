/*
 * Puts the ids of all groups in one list and compares it with a set, so that an id used twice
 * fails, even across groups.
 */
import { expect, test } from 'vitest'
import { PageLocators } from '#/components/pageLocators.ts'

test('every control has an id of its own', () => {
  const ids = Object.values(PageLocators).flatMap((group) => Object.values(group) as string[])
  // A new control raises both numbers.
  expect(ids).toHaveLength(174)
  expect(new Set(ids).size).toBe(174)
  expect(PageLocators.homePageLocators.aGreetingMesssage).toBe('HomePage_greetingMesssage')
  expect(PageLocators.login.aSubmitButton).toBe('LoginPage_signInButton')
  expect(PageLocators.componentPersonalDetails.aLastName).toBe('componentPersonalDetails_LastName')
})
