/*
 * Signs users in and out over a stubbed storage, and checks when cookies count as another's.
 */
import { expect, test, vi } from 'vitest'
import { enterAs } from '../../tests/helpers/session.ts'
import { stubStorage } from '../../tests/helpers/storage.ts'

stubStorage()
vi.stubGlobal('window', {})
/**
 * Static imports would run before the stubs are in place.
 */
const { closeSession } = await import('#/store/session.ts')
const { hasOthersCookies } = await import('#/store/outsideCookies.ts')

test('a user finds their own cookies again, and nobody else’s', async () => {
  await enterAs('u1')
  // Asking records u1 as owner, so the second answer differs.
  expect([hasOthersCookies(), hasOthersCookies()]).toEqual([true, false])
  await closeSession()
  await enterAs('u1')
  expect(hasOthersCookies()).toBe(false)
  await closeSession()
  expect(hasOthersCookies()).toBe(true)
  await enterAs('u2')
  expect([hasOthersCookies(), hasOthersCookies()]).toEqual([true, false])
})
