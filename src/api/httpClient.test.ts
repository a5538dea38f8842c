/*
 * Runs the real API service, store, session and tokens against a mocked sendHttp, and checks
 * headers, replies, failures, sign-out in mid-request and the refresh of expired tokens. Tests
 * queue answers with reply and failure, then look at what was sent, what the caller got and what
 * the store holds. Store, storage and modules are shared by all tests, so beforeEach puts back the
 * parts that they change. Storage and window are stubbed before the application's modules are
 * loaded, and that order must be kept.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { wait } from '#/lib/wait.ts'
import type { HttpFailure, HttpRequest } from '#/phone/http.ts'
import { stubStorage } from '../../tests/helpers/storage.ts'
import { enterAs } from '../../tests/helpers/session.ts'
import { later } from '../../tests/helpers/later.ts'

const stored = stubStorage()
stubStorage('sessionStorage')
vi.stubGlobal('window', {})
const sent = vi.hoisted(() => vi.fn())
vi.mock('#/phone/http.ts', () => ({ sendHttp: sent }))
vi.mock('#/lib/addresses.ts', () => ({ reloadApp: vi.fn() }))
vi.mock('#/api/b2cTokens.ts', () => ({ refreshB2cToken: vi.fn() }))

/**
 * Imported dynamically because static imports run before any statement of the file, and so before
 * the storage and window stubs above exist.
 */
const { apiService } = await import('#/api/apiService.ts')
const { loadFeatureConfigurations } = await import('#/api/loadFeatureConfigurations.ts')
const { refreshB2cToken } = await import('#/api/b2cTokens.ts')
const { reloadApp } = await import('#/lib/addresses.ts')
const { store } = await import('#/store/store.ts')
const { auth } = await import('#/store/slices/auth.ts')
const { job } = await import('#/store/slices/job.ts')
const { toastr } = await import('#/store/slices/toastr.ts')
const { featureConfiguration } = await import('#/store/slices/featureConfiguration.ts')
const { storeUpdate } = await import('#/store/storeUpdate.ts')
const { notification } = await import('#/store/slices/notification.ts')
const { tenant } = await import('#/store/slices/tenant.ts')
const { closeSession } = await import('#/store/session.ts')
const { Environment } = await import('#/lib/environment.ts')
const { clearTokens, getIdToken, getRefreshTokenState, setIdToken, setRefreshTokenState } =
  await import('#/store/tokens.ts')

/**
 * Text goes out untouched and anything else as JSON, so a test can send a malformed or padded
 * body. Note that null becomes the four letters "null", not an empty body.
 */
const reply = (data: unknown) => ({
  data: typeof data === 'string' ? data : JSON.stringify(data),
  headers: {},
  status: 200,
})
/**
 * Has the shape that sendHttp rejects with: the body is text under error, not under data.
 */
const failure = (body: object | string, status = 500): HttpFailure => ({
  error: typeof body === 'string' ? body : JSON.stringify(body),
  headers: {},
  status,
})
/**
 * The issuer "provider" has to match the one that signInWithProvider puts into the login feature.
 * The text tells tokens apart in the authorization header.
 */
const token = (text: string) => ({
  token: `Bearer ${text}`,
  sub: 'u1',
  tenantId: 100,
  exp: 0,
  iss: 'provider',
  scopes: [],
  requirePasswordUpdate: false,
})
const requests = () => sent.mock.calls as [string, HttpRequest][]
/**
 * Collects the status at each change and skips repeats, because the store calls its subscribers
 * after every dispatch, also those that leave the status alone. Call stop when done, or it goes on
 * listening during later tests.
 */
const statuses = () => {
  const seen: string[] = []
  const stop = store.subscribe(() => {
    const { fetchJobsStatus } = store.getState().job
    if (seen.at(-1) !== fetchJobsStatus) seen.push(fetchJobsStatus)
  })
  return { seen, stop }
}
const jobUpdate = () => storeUpdate(job.actions, 'fetchJobsStatus', 'setJobs')

beforeEach(async () => {
  // Comes first: a test that used fake timers would otherwise leave them on for the asynchronous
  // steps below.
  vi.useRealTimers()
  vi.spyOn(console, 'info').mockImplementation(() => {})
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.mocked(refreshB2cToken).mockReset()
  vi.mocked(reloadApp).mockReset()
  sent.mockReset()
  stored.clear()
  // Set again after clearing, since the X-TenantId header expected below is this "100".
  stored.set('tenantId', '100')
  await clearTokens()
  store.dispatch(toastr.actions.clear())
  store.dispatch(auth.actions.isAccountDeleted(false))
  store.dispatch(job.actions.resetJobsState())
})

test('a guest and a user send different headers, and nothing carries over', async () => {
  sent.mockResolvedValue(reply({}))
  await apiService.fetchTenant(100)
  setIdToken(token('one'))
  await apiService.fetchTenant(100)
  // The token given to idpLogin is used for that one request, although "one" is still stored; the
  // guest request after it must carry neither.
  await apiService.idpLogin('other')
  await apiService.fetchFeatureConfigurationsAsGuest(100)
  await clearTokens()
  await apiService.fetchTenant(100)
  const headers = requests().map(([, request]) => request.headers)
  expect(headers.map(({ authorization }) => authorization)).toEqual([
    undefined,
    'Bearer one',
    'Bearer other',
    undefined,
    undefined,
  ])
  expect(headers[0]).toMatchObject({
    'X-TenantId': '100',
    'X-Api-Version': '1.1',
    'X-Request-TraceId': expect.stringMatching(/^RT-\w{8}$/) as string,
    'X-Client-TraceId': expect.stringMatching(/^CT-X-\w{6}$/) as string,
  })
  // The first and last requests share their trace id, although tokens were set and cleared in
  // between.
  expect(headers[4]!['X-Request-TraceId']).toBe(headers[0]!['X-Request-TraceId'])
})

test('the status turns success, then the data arrives', async () => {
  // The blanks around the JSON are deliberate: the body must still be parsed and not be handed on
  // as text.
  sent.mockResolvedValue(reply('  {"result": [], "total": 3} '))
  const { seen, stop } = statuses()
  await expect(apiService.fetchSingle('jobs', jobUpdate())).resolves.toEqual({ result: [], total: 3 })
  stop()
  // The subscriber sees every dispatch, so a status that went through another value, or reached
  // success twice with a change between, would show up here.
  expect(seen).toEqual(['pending', 'success'])
  expect(store.getState().job.jobs.total).toBe(3)
})

const timeout = 'common:error.notificationTimeoutError'
const network = 'Please, try again or check your internet connection'
// Each row gives the error, the handler's answer and the toast's text. False silences an ordinary
// error but not a timeout; true asks for the general network text, even for a timeout; an object
// brings its own text. Undefined means that there is no handler at all.
test.each([
  ['TimeoutError', undefined, timeout],
  ['TimeoutError', false, timeout],
  ['TimeoutError', true, network],
  ['OtherError', undefined, network],
  ['OtherError', false, ''],
  ['OtherError', { title: 'own', message: 'text' }, 'text'],
])('%s with the answer %s shows "%s"', async (errorName, answer, message) => {
  sent.mockRejectedValue(failure({ errorName }))
  const onErrorToast = answer === undefined ? undefined : async () => answer
  const { backendClient } = await import('#/api/backendClient.ts')
  const request = backendClient.request({ method: 'get', url: 'x', storeUpdate: jobUpdate(), onErrorToast })
  await expect(request).rejects.toMatchObject({ code: 500, response: { data: { errorName } } })
  expect(store.getState().toastr.error.message).toBe(message)
  expect(store.getState().job.fetchJobsStatus).toBe('error')
})

test('a failure in prose is its own message', async () => {
  // This body isn't JSON, so the text has to serve as both message and name, and parsing it must
  // not throw.
  sent.mockRejectedValue(failure('Bad gateway', 502))
  await expect(apiService.fetchTenant(100)).rejects.toMatchObject({
    message: 'Bad gateway',
    name: 'Bad gateway',
    code: 502,
  })
})

test('an empty reply is no text', async () => {
  // The body here is the text "null", which has to reach the caller as null and not as a string of
  // four letters.
  sent.mockResolvedValue(reply(null))
  await expect(apiService.getOnboardingFlowForHome(100, 'u1')).resolves.toBeNull()
})

test('the console shows no secret, not even while debugging', async () => {
  const debugging = vi.spyOn(Environment, 'debugsApi', 'get').mockReturnValue(true)
  const lines = vi.spyOn(console, 'info')
  const faults = vi.spyOn(console, 'error')
  // The token arrives once as a JSON string and once as bare text, as the two could take different
  // ways through parsing and logging.
  sent.mockResolvedValueOnce(reply('"secret-token"')).mockResolvedValueOnce(reply('secret-token'))
  await apiService.login('a@example.com', 'secret-password')
  await apiService.login('a@example.com', 'secret-password')
  sent.mockRejectedValue(failure({ errorName: 'BadCredentialsError', passwordPlain: 'secret-password' }))
  await apiService.deleteUser({ tenantId: 100, userId: 'u1' }).catch(() => undefined)
  const shown = JSON.stringify([lines.mock.calls, faults.mock.calls])
  // These two checks prove that something was logged. Without them the last one would also pass on
  // a silent console.
  expect(shown).toContain('a@example.com')
  expect(shown).toContain('BadCredentialsError')
  expect(shown).not.toContain('secret')
  // beforeEach doesn't undo this spy, so debugging would stay on for the tests that follow.
  debugging.mockRestore()
})

test('what arrives for a user who has left is kept for nobody', async () => {
  await enterAs('u1')
  // Holds one resolver per request in the order of sending, so index 0 answers the notifications
  // and index 3 the texts.
  const arrivals: ((reply: unknown) => void)[] = []
  sent.mockImplementation(() => new Promise((resolve) => arrivals.push(resolve)))
  const page = { result: [{ id: 'n1' }], total: 1 }
  const notifications = storeUpdate(notification.actions, 'fetchNotificationStatus', 'setNotifications')
  const config = storeUpdate(tenant.actions, 'fetchAppConfigStatus', 'setAppConfig')
  const requests = Promise.allSettled([
    apiService.fetchUserNotifications(100, 'u1', notifications),
    // Its address names nobody.
    apiService.getFAQLink(),
    apiService.fetchTenant(100, config),
    apiService.fetchTexts('en-US', 'home'),
  ])
  // All four have to be on their way before the session closes; otherwise the test wouldn't cover
  // replies that come too late.
  await vi.waitFor(() => expect(arrivals).toHaveLength(4))
  await closeSession()
  arrivals[0]!(reply(page))
  arrivals[1]!(reply({ FAQUrl: 'https://example.com/faq' }))
  arrivals[2]!(reply({ appConfig: { componentsVersion: 2 } }))
  arrivals[3]!(reply({ hello: 'Hello' }))
  // The first two were asked on behalf of the user and are refused. The tenant and the texts are
  // marked isOfTenant, so they still arrive, and the tenant's settings reach the store.
  expect((await requests).map(({ status }) => status)).toEqual(['rejected', 'rejected', 'fulfilled', 'fulfilled'])
  const state = store.getState()
  expect(state.notification).toMatchObject({ notifications: [], fetchNotificationStatus: 'none' })
  expect(state.tenant.appConfig).toEqual({ componentsVersion: 2 })
})

// The three errors stand for separate paths: a deleted account, a refused token and an ordinary
// failure. Each could change the store or reload the app, and none may do so once another user is
// in.
test.each([
  { errorName: 'AccountDeleted' },
  { errorName: 'AuthAzureIdpPayloadVerificationError' },
  { errorName: 'Error' },
])('the next user hears nothing of the former, whose request ends in %s', async (error) => {
  await enterAs('u1')
  const { promise, reject } = later()
  sent.mockReturnValue(promise)
  const ask = () => apiService.fetchUserNotifications(100, 'u1').catch(() => undefined)
  const requests = [ask()]
  await vi.waitFor(() => expect(sent).toHaveBeenCalled())
  await closeSession()
  // For the refused token a second request starts while nobody is signed in. It shares the same
  // promise, so both fail together.
  if (error.errorName.startsWith('Auth')) requests.push(ask())
  await enterAs('u2')
  // Rejected only now, with u2 signed in, so any effect of the failure would hit the wrong user.
  reject(failure(error, 401))
  await Promise.all(requests)
  expect(store.getState().auth).toMatchObject({ userId: 'u2', isAccountDeleted: false })
  expect(store.getState().toastr.error.title).toBe('')
  expect(reloadApp).not.toHaveBeenCalled()
  await closeSession()
})

test('of two answers on the features, the one asked for last counts', async () => {
  const feature = (name: string) => reply([{ feature: name, isEnabled: true, config: {} }])
  const { promise: late, resolve } = later()
  // The first request is held back and the second answers at once, so the answers arrive in the
  // reverse of the order asked.
  sent.mockReturnValueOnce(late).mockResolvedValueOnce(feature('Guest'))
  const ofUser = loadFeatureConfigurations(100, 'u1')
  await vi.waitFor(() => expect(sent).toHaveBeenCalled())
  await loadFeatureConfigurations(100)
  // The older answer comes last and has to be dropped: the store keeps Guest.
  resolve(feature('User'))
  await ofUser
  expect(store.getState().featureConfiguration.featureConfigs).toMatchObject([{ feature: 'Guest' }])
})

test('a request for a deleted account fails; the start page tells why, and no toast', async () => {
  sent.mockRejectedValue(failure({ errorName: 'AccountDeleted' }))
  await expect(apiService.fetchSingle('jobs', jobUpdate())).rejects.toThrow()
  expect(store.getState().auth.isAccountDeleted).toBe(true)
  expect(store.getState().job.fetchJobsStatus).toBe('error')
  expect(store.getState().toastr.error.title).toBe('')
})

const expired = failure(
  { errorName: 'AuthAzureIdpPayloadVerificationError', frameworkError: 'JwtTokenExpiredError' },
  401,
)

/**
 * Sets up all that a refresh needs: an old token, a refresh token, and a login method whose issuer
 * equals the token's iss.
 */
const signInWithProvider = () => {
  setIdToken(token('old'))
  setRefreshTokenState({ token: 'r', action: 'signIn', tenantId: 100 })
  const method = { type: 'b2c', issuer: 'provider' }
  const login = { feature: 'Login', isEnabled: true, config: { authMethods: [method] } }
  store.dispatch(featureConfiguration.actions.setFeatureConfigurations([login]))
}

test('one refresh serves three requests that met the expired token', async () => {
  // Fake timers let the test run through the client's waiting without spending real time.
  vi.useFakeTimers()
  signInWithProvider()
  vi.mocked(refreshB2cToken).mockImplementation(async () => {
    setIdToken(token('new'))
    return token('new')
  })
  // Answers by the token sent, not by the count of calls, so the test doesn't depend on the order
  // in which the three requests are repeated.
  sent.mockImplementation(async (_address, { headers }: HttpRequest) => {
    if (headers.authorization === 'Bearer old') throw expired
    return reply({ ok: true })
  })
  const all = Promise.all([1, 2, 3].map((id) => apiService.fetchTenant(id)))
  await vi.advanceTimersByTimeAsync(2_000)
  await expect(all).resolves.toEqual(Array(3).fill({ ok: true }))
  expect(refreshB2cToken).toHaveBeenCalledOnce()
  // Three requests fail with the old token and each is repeated once with the new one: 3 + 3 = 6.
  expect(sent).toHaveBeenCalledTimes(6)
})

test('while the provider can’t be reached, an expired token is kept and the request has met an outage', async () => {
  signInWithProvider()
  // The caller has to see this 503 instead of the 401 that started the refresh, so that it counts
  // as an outage and not as a sign-out.
  vi.mocked(refreshB2cToken).mockRejectedValue(failure('', 503))
  sent.mockRejectedValue(expired)
  await expect(apiService.fetchTenant(1)).rejects.toMatchObject({ code: 503 })
  expect(getIdToken()).toBeDefined()
  expect(reloadApp).not.toHaveBeenCalled()
})

test('a provider that stays silent signs out neither whoever started the refresh nor whoever waits for it', async () => {
  vi.useFakeTimers()
  signInWithProvider()
  // The provider takes a minute and then fails with status 0, which is the code that both callers
  // must receive.
  vi.mocked(refreshB2cToken).mockImplementation(() => wait(60_000).then(() => Promise.reject(failure('', 0))))
  sent.mockRejectedValue(expired)
  // The expectation is attached before time moves on, so the rejection already has a handler when
  // it comes.
  const first = expect(apiService.fetchTenant(1)).rejects.toMatchObject({ code: 0 })
  await vi.advanceTimersByTimeAsync(5_000)
  // Starts 5 seconds into the refresh and must join it. The next 60 seconds take the clock to 65,
  // past the end of the refresh at about 60.
  const second = expect(apiService.fetchTenant(2)).rejects.toMatchObject({ code: 0 })
  await vi.advanceTimersByTimeAsync(60_000)
  await Promise.all([first, second])
  expect(refreshB2cToken).toHaveBeenCalledOnce()
  expect(getRefreshTokenState()).toBeDefined()
  expect(reloadApp).not.toHaveBeenCalled()
})

test('a token that stays expired after its refresh ends the session instead of asking for ever', async () => {
  vi.useFakeTimers()
  signInWithProvider()
  stored.set('role', '"candidate"')
  // Every request fails, and refreshB2cToken, reset by beforeEach, stores no new token, so the
  // repeat meets the same error.
  sent.mockRejectedValue(expired)
  const request = expect(apiService.fetchTenant(1)).rejects.toMatchObject({ code: 401 })
  await vi.advanceTimersByTimeAsync(2_000)
  await request
  // One attempt and one repeat, then it stops. The 401 goes to the caller, the token and role are
  // cleared, and the app reloads once.
  expect(sent).toHaveBeenCalledTimes(2)
  expect(getIdToken()).toBeUndefined()
  expect(stored.has('role')).toBe(false)
  expect(reloadApp).toHaveBeenCalledOnce()
})
