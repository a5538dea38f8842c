/*
 * Exercises sign-in, lock and sign-out through the session module together with the store, the
 * tokens and the storage, while the phone's secure storage is mocked. The tests sign a user in,
 * let something happen, and look at what is left for the same user or for the next one. They share
 * one store and one set of modules, so each sets up its own user first.
 */
import { expect, test, vi } from 'vitest'
import { stubStorage } from '../../tests/helpers/storage.ts'
import { enterAs, sessionOf, tokenOf } from '../../tests/helpers/session.ts'

stubStorage()
stubStorage('sessionStorage')
/**
 * Hoisted because `vi.mock` moves above the imports, and its factory needs this object by then.
 */
const phone = vi.hoisted(() => ({ readSecure: vi.fn(), writeSecure: vi.fn(), removeSecure: vi.fn() }))
vi.mock('#/phone/secureStorage.ts', () => phone)
/**
 * Imported dynamically: static imports would run before the two storage stubs are in place.
 */
const { closeSession, renewSession } = await import('#/store/session.ts')
const { auth } = await import('#/store/slices/auth.ts')
const { store } = await import('#/store/store.ts')
const { completedSteps } = await import('#/store/completedSteps.ts')
const { visitStates } = await import('#/store/visits.ts')
const { keepForNextStart } = await import('#/store/toasts.ts')
const { clearTokens, getRefreshTokenState, loadTokens, setRefreshTokenState } = await import('#/store/tokens.ts')
const { isTouchIdEnabled, readText, setStoredTenantId, setTouchIdEnabled, writeText } =
  await import('#/store/storage.ts')

test('a half-written form is for nobody else, nor are the answers of the onboarding', async () => {
  // Fills both maps as u1 and tells whether they survive the change. The sizes must agree, both 1
  // or both 0, so that neither map is forgotten without the other.
  const isKeptAfter = async (change: () => unknown) => {
    await enterAs('u1')
    visitStates.set('form 1', { phone: '4165550100' })
    completedSteps.set('f1', {})
    await change()
    expect(completedSteps.size).toBe(visitStates.size)
    return visitStates.size > 0
  }
  expect(await isKeptAfter(() => enterAs('u1'))).toBe(true)
  expect(await isKeptAfter(() => enterAs('u2'))).toBe(false)
  expect(await isKeptAfter(closeSession)).toBe(false)
  // Keeping the role spares the role only: drafts go with every closed session.
  expect(await isKeptAfter(() => closeSession({ keepsRole: true }))).toBe(false)
})

test('what one user has to hear at the next start is told to nobody else', async () => {
  const isKeptAfter = async (change: () => unknown) => {
    await enterAs('u1')
    keepForNextStart({ title: 'Your correction may not have arrived' })
    await change()
    return readText('keptToast') !== undefined
  }
  expect(await isKeptAfter(() => enterAs('u1'))).toBe(true)
  expect(await isKeptAfter(() => enterAs('u2'))).toBe(false)
  expect(await isKeptAfter(closeSession)).toBe(false)
})

// Three ways from u1 to the next user: straight over, or after a session closed with either of two
// partings. Enrolment has to survive each of them for u1 and none of them for u2.
test.each([
  ['signs in anew', () => undefined],
  ['comes after an outage', () => closeSession({ token: 'rest' })],
  ['comes after a session that has ended by itself', () => closeSession({ token: 'forgetWithRefreshToken' })],
])('the finger of one user opens nobody else’s session: who %s', async (_name, leave) => {
  const isEnrolledFor = async (next: string) => {
    await enterAs('u1')
    setTouchIdEnabled(true)
    await leave()
    await enterAs(next)
    return isTouchIdEnabled()
  }
  expect(await isEnrolledFor('u1')).toBe(true)
  expect(await isEnrolledFor('u2')).toBe(false)
})

test.each([
  ['who is still in', () => phone.readSecure.mockResolvedValueOnce(JSON.stringify(tokenOf('u1')))],
  ['whom the update has signed out', () => writeText('pushTokenOwner', 'u1')],
])('a finger enrolled before its user was kept with it stays that of the one %s', async (_name, remember) => {
  const isEnrolledFor = async (next: string) => {
    localStorage.clear()
    await clearTokens()
    setStoredTenantId(100)
    setTouchIdEnabled(true)
    // Has to come before `loadTokens`: it leaves the one trace of u1, a stored token or the owner
    // of the push token, from which the enrolment can get its user.
    remember()
    await loadTokens()
    await closeSession()
    await enterAs(next)
    return isTouchIdEnabled()
  }
  expect(await isEnrolledFor('u1')).toBe(true)
  expect(await isEnrolledFor('u2')).toBe(false)
})

test('a browser, which knows no finger, keeps nothing by which the next one who sits there gets in', async () => {
  await enterAs('u1')
  setRefreshTokenState({ token: 'r1', action: 'signIn', tenantId: 100 })
  // Outside a phone the default parting is `clearTokens`, so the refresh token goes although the
  // role stays.
  await closeSession({ keepsRole: true })
  expect(getRefreshTokenState()).toBeUndefined()
})

test('a change of the user that arrives after the lock lets nobody in', async () => {
  await enterAs('u1')
  store.dispatch(auth.actions.setLocked(true))
  // The id matches, so the session is renewed, but `renewSession` carries the present lock over
  // into it.
  renewSession(sessionOf('u1'))
  expect(store.getState().auth).toMatchObject({ userId: 'u1', isLocked: true })
  await closeSession({ keepsRole: true })
  // By now the store's user id is null, which doesn't match u1, and the renewal is dropped.
  renewSession(sessionOf('u1'))
  expect(store.getState().auth.userId).toBeNull()
})

test('a session has ended when the phone has forgotten its token, also one that was still being written', async () => {
  const kept = new Map<string, string>()
  // A write lands after 20 ms while a removal works at once. A removal that overtook the write
  // would let the token reappear afterwards.
  const slowly = (change: () => unknown) => new Promise<void>((done) => setTimeout(() => done(void change()), 20))
  phone.writeSecure.mockImplementation((key: string, value: string) => slowly(() => kept.set(key, value)))
  phone.removeSecure.mockImplementation(async (key: string) => void kept.delete(key))
  await enterAs('u1')
  await closeSession()
  expect([...kept.keys()]).toEqual([])
})
