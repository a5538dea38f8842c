/*
 * Tests signing in, locking and signing out with the real store and token modules, while the
 * backend, push, secure storage and browser are mocks. The stubs come first and the modules under
 * test are imported after them. Before each test the storage and tokens are emptied, but not the
 * user in the store, nor the calls and answers of the mocks. Tests that depend on those therefore
 * call `closeSession` or `mockReset` themselves.
 */
import { exportSPKI, generateKeyPair, SignJWT } from 'jose'
import { beforeEach, expect, test, vi } from 'vitest'
import { stubStorage } from '../../tests/helpers/storage.ts'
import { enterAs, sessionOf, tokenOf } from '../../tests/helpers/session.ts'
import { later } from '../../tests/helpers/later.ts'

stubStorage()
stubStorage('sessionStorage')
vi.stubGlobal('window', { location: { href: 'https://app.example.com/', hash: '' } })
/**
 * `vi.mock` is moved above the imports, so its factories can run while the helpers load, when an
 * ordinary constant has no value yet. `vi.hoisted` creates the object early enough.
 */
const apiService = vi.hoisted(() => ({
  fetchUser: vi.fn(),
  fetchUserProfile: vi.fn(),
  logout: vi.fn(),
  fetchFeatureConfigurationsAsGuest: vi.fn(async () => {}),
  unregisterPushNotificationToken: vi.fn(),
}))
const push = vi.hoisted(() => ({ getPushToken: vi.fn(), unregisterPush: () => Promise.resolve() }))
vi.mock('#/api/apiService.ts', () => ({ apiService }))
vi.mock('#/phone/push.ts', () => push)
// Keeps the rest of the real module and just turns the app into a phone.
vi.mock('#/phone/platform.ts', async (original) => ({ ...(await original<object>()), isPhone: true }))
vi.mock('#/phone/secureStorage.ts', () => ({ writeSecure: vi.fn(), removeSecure: vi.fn() }))
const browser = vi.hoisted(() => ({
  hasInAppBrowser: () => true,
  openHiddenBrowser: vi.fn(),
  openSystemBrowser: vi.fn(),
  closeHiddenBrowser: vi.fn(),
  closeBrowsers: vi.fn(),
}))
vi.mock('#/phone/inAppBrowser.ts', () => browser)

/**
 * Static imports would be evaluated before the storage and `window` stubs above, so these modules
 * are imported dynamically.
 */
const { getAuthorizeUrl } = await import('#/auth/authorizeAddress.ts')
const { lock } = await import('#/auth/lock.ts')
const { leaveAtOnce, signOut } = await import('#/auth/logout.ts')
const { verifyAndDecodeToken } = await import('#/auth/ownSignIn.ts')
const { validatePassword } = await import('#/auth/passwordRules.ts')
const { extractHashAndSearch, getDefaultPathname } = await import('#/auth/paths.ts')
const { b2cNavigation } = await import('#/auth/providerSignIn.ts')
const { challengeOf, takeCodeVerifier } = await import('#/auth/pkce.ts')
const { loadUserState, setTokenUpdateUserStateString } = await import('#/auth/sessionSetUp.ts')
const { closeSession } = await import('#/store/session.ts')
const { tenant } = await import('#/store/slices/tenant.ts')
const { store } = await import('#/store/store.ts')
const { clearTokens, getIdToken, getRefreshTokenState, setIdToken, setRefreshTokenState } =
  await import('#/store/tokens.ts')

beforeEach(async () => {
  localStorage.clear()
  await clearTokens()
  // Many tests provoke failures on purpose, and their logged errors would bury the real ones.
  vi.spyOn(console, 'error').mockImplementation(() => {})
})

test('only the backend signs its tokens, with five minutes of grace', async () => {
  const [own, foreign] = [await generateKeyPair('RS256'), await generateKeyPair('RS256')]
  vi.stubEnv('CANDIDATEBACKEND_KEY', await exportSPKI(own.publicKey))
  const now = Math.floor(Date.now() / 1000)
  // `age` counts the seconds since the token expired. The grace is 300 seconds, so 290 still
  // passes and 310 doesn't, with 10 seconds to spare on either side for a slow run.
  const sign = ({ age = 0, issuer = 'rwmbackend', key = own.privateKey }) =>
    new SignJWT({ sub: 'u1', tenantId: 100 })
      .setProtectedHeader({ alg: 'RS256' })
      .setIssuer(issuer)
      .setExpirationTime(now - age)
      .sign(key)
  const token = await sign({ age: 290 })
  await expect(verifyAndDecodeToken(token)).resolves.toMatchObject({ sub: 'u1', tenantId: 100 })
  await expect(verifyAndDecodeToken(`Bearer ${token}`)).resolves.toMatchObject({ sub: 'u1' })
  // Each entry spoils one thing and leaves the rest at its default, so the refusal can't come from
  // anything else.
  for (const wrong of [{ age: 310 }, { issuer: 'provider' }, { key: foreign.privateKey }])
    await expect(verifyAndDecodeToken(await sign(wrong))).rejects.toThrow('Invalid key')
})

test.each([
  ['abcdefgh', 'validation:special:passwordUpperCase'],
  ['Abcdefgh', 'validation:special:passwordDigit'],
  ['Ab1', 'validation:string:min'],
  ['Abcdefg1', null],
])('the password %s breaks the rule %s', (password, text) => {
  // The first password lacks both groups, and the one listed first is reported. "Ab1" has both but
  // just 3 of the 8 characters. The translator returns the key itself, which is what the table
  // compares.
  const rules = { minimumPasswordLength: 8, requiredPasswordCharacterGroups: ['uppercase', 'numbers'] }
  expect(validatePassword(rules, password, (key) => key)).toBe(text)
})

test('the parameters of fragment and query', () => {
  // `both` stands in each part, and the query wins. A value keeps its own equals signs, a plus
  // sign becomes a space unless it was written as %2B, and an escape that can't be decoded gives
  // an empty string.
  expect(extractHashAndSearch('#state=a%2Bb==&both=1&bare', '?both=two+words&broken=%E0')).toEqual({
    state: 'a+b==',
    both: 'two words',
    bare: '',
    broken: '',
  })
})

test('a sign-in goes on where a guard refused, once, and never to a password page', () => {
  localStorage.setItem('attemptedPath', '/timesheets')
  // The array is filled from left to right: the first call uses the remembered path up, so the
  // second falls back to the home page.
  expect([getDefaultPathname(), getDefaultPathname()]).toEqual(['/timesheets', '/home'])
  localStorage.setItem('attemptedPath', '/password/force-update')
  expect([getDefaultPathname(), getDefaultPathname()]).toEqual(['/home', '/home'])
})

/**
 * `signUp` is empty on purpose: asking for that flow has to be refused.
 */
const settings = {
  type: 'b2c',
  issuer: '',
  clientId: 'lumo',
  authorizeUri: 'https://id.example.com/authorize?p=',
  tokenUri: '',
  jwksUri: '',
  userFlow: { signIn: 'B2C_in', signUp: '', resetPassword: '' },
}

test("the address of the provider's page", async () => {
  const first = await getAuthorizeUrl(settings, 117, { action: 'signIn' })
  // No language is remembered at this point, so the address falls back to `en`.
  expect(first).toMatch(/&tenantId=117&ui_locales=en$/)
  localStorage.setItem('i18nextLng', 'fr-CA')
  const address = await getAuthorizeUrl(settings, 117, { action: 'signIn', email: 'łu@example.com' })
  const { searchParams } = new URL(address)
  expect([...searchParams.keys()].join(' ')).toBe(
    'p client_id response_type code_challenge code_challenge_method redirect_uri scope response_mode prompt state languagestate tenantId ui_locales',
  )
  expect(JSON.parse(atob(searchParams.get('state')!))).toEqual({
    action: 'signIn',
    email: 'łu@example.com',
    selectedLanguage: 'fr-CA',
  })
  // The provider gets the part before the hyphen, `fr`, while the state keeps the full `fr-CA` for
  // the app's return.
  expect(searchParams.get('ui_locales')).toBe('fr')
  // Only the latest address can be completed, and once.
  expect(await challengeOf(takeCodeVerifier())).toBe(searchParams.get('code_challenge'))
  expect(takeCodeVerifier()).toBe('')
  await expect(getAuthorizeUrl(settings, 117, { action: 'signUp' })).rejects.toThrow('Empty b2c configuration.')
})

test("the provider's answer closes its window, then enters the app, once", async () => {
  vi.stubEnv('CANDIDATE_URL', 'https://app.example.com/')
  const steps: string[] = []
  // Closing and navigating write into the same array, so the comparison at the end proves their
  // order as well as their number.
  browser.closeHiddenBrowser.mockImplementation(async () => steps.push('closed'))
  await b2cNavigation(settings, 'https://id.example.com/', { navigate: (route) => steps.push(route) })
  const { onAddress } = browser.openHiddenBrowser.mock.lastCall![1] as { onAddress: (address: string) => void }
  // Carries the redirect address merely as a parameter, so it must not count as the answer. Of the
  // two real answers after it, the second must be ignored. The fragment arrives in the route as a
  // query.
  onAddress('https://id.example.com/?redirect_uri=https://app.example.com/aadlogin/token')
  onAddress('https://app.example.com/aadlogin/token#state=a&code=b')
  onAddress('https://app.example.com/aadlogin/token#state=a&code=b')
  await vi.waitFor(() => expect(steps).toEqual(['closed', '/aadlogin/token?state=a&code=b']))

  await b2cNavigation({ ...settings, useExternalBrowser: true }, 'https://id.example.com/', { navigate: () => {} })
  expect(browser.openSystemBrowser).toHaveBeenCalledWith('https://id.example.com/')
  // Still the one call from the first half: the external browser didn't open the hidden one too.
  expect(browser.openHiddenBrowser).toHaveBeenCalledTimes(1)
})

// The function in each row runs while `fetchUser` is still pending. After it come the user id and
// the token expected once the late answer for `u1` is in: it may complete the session of `u1`, but
// not bring it back or replace a newer token.
test.each([
  ['a guest', () => closeSession(), null, undefined],
  ['another user', () => enterAs('u2'), 'u2', 'Bearer one'],
  ['the same user with a new token', () => setIdToken(tokenOf('u1', 'Bearer new')), 'u1', 'Bearer new'],
])('a user who arrives late finds %s', async (_name, meanwhile, userId, newest) => {
  const { user, userProfile } = sessionOf('u1')
  setIdToken(tokenOf('u1'))
  const { promise, resolve } = later()
  apiService.fetchUser.mockReturnValue(promise)
  apiService.fetchUserProfile.mockResolvedValue(userProfile)
  // Loading may reject when the session has changed under it. What counts here is the state it
  // leaves, so the rejection is swallowed.
  const loading = loadUserState().catch(() => undefined)
  await meanwhile()
  resolve(user)
  await loading
  expect(store.getState().auth.userId).toBe(userId)
  expect(getIdToken()?.token).toBe(newest)
  await closeSession()
})

test('whoever has come in while the app brings their session back isn’t locked out by it', async () => {
  const { user, userProfile } = sessionOf('u1')
  setIdToken(tokenOf('u1'))
  const { promise, resolve } = later()
  // The locked load starts first and gets the pending promise; the second load gets its user at
  // once and finishes first. The locked one then ends last and would set the lock if it didn't
  // notice.
  apiService.fetchUser.mockReturnValueOnce(promise).mockResolvedValue(user)
  apiService.fetchUserProfile.mockResolvedValue(userProfile)
  const restored = loadUserState({ isLocked: true })
  await loadUserState()
  resolve(user)
  await restored
  expect(store.getState().auth.isLocked).toBe(false)
  await closeSession()
})

test('a sign-in ends the locked session of another user, also where it gets no further itself', async () => {
  await enterAs('u1')
  // Refuses the new user after their token has been accepted. The session of `u1` must be gone all
  // the same, and the token of `u2` stays behind without a user in the store.
  apiService.fetchUser.mockRejectedValueOnce(new Error('refused'))
  await expect(setTokenUpdateUserStateString(tokenOf('u2'))).rejects.toThrow('ErrorFetchingUserDataError')
  expect(store.getState().auth.userId).toBeNull()
  expect(getIdToken()?.sub).toBe('u2')
})

/**
 * A row names just what differs from the defaults in the test: a sign-out, the biometric switch
 * on, and a backend that answers `true`.
 */
interface Leaving {
  isLock?: boolean
  biometric?: string
  /** The backend's answer. */
  reply?: unknown
}

const leave = () => signOut().catch(() => undefined)

/**
 * `session` is no storage key but stands for a token plus a user in the store; the other names are
 * keys in `localStorage`. `filter` keeps this order, so the expected lists must follow it.
 */
const everything = ['session', 'role', 'emailAddress', 'touchIdEnabled']
test.each<[name: string, leaving: Leaving, left: string[]]>([
  ['a sign-out', {}, []],
  ['a sign-out that the backend leaves unconfirmed', { reply: '' }, everything],
  ['a lock', { isLock: true, biometric: 'false' }, ['role', 'emailAddress', 'touchIdEnabled']],
  ['a lock with the biometric switch on', { isLock: true }, everything],
])('%s', async (_name, leaving, left) => {
  const { isLock = false, biometric = 'true', reply } = { reply: true, ...leaving }
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  await enterAs('u1')
  setRefreshTokenState({ token: 'r', action: 'signIn', tenantId: 100 })
  localStorage.setItem('emailAddress', 'a@b.c')
  localStorage.setItem('touchIdEnabled', biometric)
  // The rows share these mocks, so earlier calls must be wiped or the count below would include
  // them.
  apiService.logout.mockReset().mockResolvedValue(reply)
  apiService.unregisterPushNotificationToken.mockReset()
  push.getPushToken.mockResolvedValue('push')
  await (isLock ? lock() : leave())
  // Asks whether a key is present, not what it holds: after a lock with the switch off,
  // `touchIdEnabled` is still there as "false".
  const isLeft = (name: string) =>
    name === 'session' ? Boolean(getIdToken() && store.getState().auth.userId) : localStorage.getItem(name) !== null
  expect(everything.filter(isLeft)).toEqual(left)
  // A lock leaves the phone registered for push messages; a sign-out takes it off, even where the
  // backend doesn't confirm.
  expect(apiService.unregisterPushNotificationToken).toHaveBeenCalledTimes(isLock ? 0 : 1)
  expect(getRefreshTokenState()).toBeDefined()
})

test('whom a sign-in has left half-way is signed out by their own id', async () => {
  // The last row above leaves `u1` in the store, which would hide where the id comes from. Here
  // the token alone names the user.
  await closeSession()
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  setIdToken(tokenOf('u1'))
  apiService.logout.mockReset().mockResolvedValue(true)
  await leave()
  expect(apiService.logout).toHaveBeenCalledWith(100, 'u1')
  expect(getIdToken()).toBeUndefined()
})

test('a phone without push services signs out; a refusal leaves the session', async () => {
  await enterAs('u1')
  push.getPushToken.mockRejectedValue(new Error('no services'))
  // Push fails both times, while the backend refuses just the first sign-out. So the refusal is
  // what keeps `u1`, and the second attempt shows that failing push doesn't hold anybody back.
  apiService.logout.mockRejectedValueOnce(new Error('refused')).mockResolvedValue(true)
  await leave()
  expect(store.getState().auth.userId).toBe('u1')
  await leave()
  expect(store.getState().auth.userId).toBeNull()
})

test.each([true, false])('the user of an ended account is a guest at once (deleted: %s)', async (isDeleted) => {
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  await enterAs('u1')
  setRefreshTokenState({ token: 'r', action: 'signIn', tenantId: 100 })
  localStorage.setItem('pushNotificationToken', 'push')
  for (const name of ['logout', 'unregisterPushNotificationToken', 'fetchFeatureConfigurationsAsGuest'] as const)
    apiService[name].mockReset().mockRejectedValue(new Error('refused'))
  // Not awaited yet: the next line checks that the user is gone before any request has been
  // answered.
  const left = leaveAtOnce({ isDeleted })
  expect(store.getState().auth.userId).toBeNull()
  // Every one of the three requests is refused, so this also shows that their failures don't reach
  // the caller.
  await left
  // The store has no user by now, so the id must have been read before the session was closed.
  expect(apiService.unregisterPushNotificationToken).toHaveBeenCalledWith(100, 'u1', 'push')
  // The refresh token outlives an ended account unless the account was deleted.
  expect(Boolean(getRefreshTokenState())).toBe(!isDeleted)
})
