/*
 * Runs refreshB2cToken against a stubbed `fetch` and the app's own store, and checks which tokens
 * are left. The cases are an outage, a refusal, a sign-out or another sign-in during the request,
 * and two callers at once. Store and tokens live on from test to test, so each test first sets
 * both tokens.
 */
import { expect, test, vi } from 'vitest'
import type { StoredToken } from '#/lib/records/token.ts'
import { stubStorage } from '../../tests/helpers/storage.ts'

// Storage and mocks have to be in place before the modules below load, hence their `await import`;
// a static import would run first.
stubStorage()
vi.mock('#/phone/platform.ts', async (original) => ({ ...(await original<object>()), isPhone: true }))
vi.mock('#/phone/secureStorage.ts', () => ({ writeSecure: vi.fn(), removeSecure: vi.fn() }))

const { refreshB2cToken } = await import('#/api/b2cTokens.ts')
const { store } = await import('#/store/store.ts')
const { closeSession } = await import('#/store/session.ts')
const { auth } = await import('#/store/slices/auth.ts')
const { getIdToken, getRefreshTokenState, setIdToken, setRefreshTokenState } = await import('#/store/tokens.ts')

const settings = {
  type: 'b2c',
  issuer: 'provider',
  clientId: 'lumo',
  authorizeUri: '',
  tokenUri: 'https://id.example.com/token?p=',
  jwksUri: '',
  userFlow: { signIn: 'B2C_in', signUp: '', resetPassword: '' },
}
/**
 * Header and signature are empty because decodeJwt reads only the middle part. `exp` is long past,
 * but requestTokens merely asks that it isn't missing or 0.
 */
const id_token = `.${btoa(JSON.stringify({ sub: 'u1', exp: 1 }))}.`
const former = { token: 'Bearer old', sub: 'u1' } as StoredToken

// A 503 is an outage to isOutage and a 400 isn't. The refusal stands last because it raises
// `tokenRefreshFailed`, which no row lowers again.
test.each([
  { answer: () => Promise.reject(new TypeError('Failed to fetch')), left: 'r1' },
  { answer: async () => new Response('', { status: 503 }), left: 'r1' },
  { answer: async () => Response.json({ error: 'invalid_grant' }, { status: 400 }), left: undefined },
])('only a refusal costs the refresh token', async ({ answer, left }) => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  setIdToken(former)
  setRefreshTokenState({ token: 'r1', action: 'signIn', tenantId: 100 })
  vi.stubGlobal('fetch', answer)
  await expect(refreshB2cToken(settings, 100)).rejects.toBeDefined()
  expect(getRefreshTokenState()?.token).toBe(left)
  expect(store.getState().auth.tokenRefreshFailed).toBe(!left)
})

test.each([
  ['renews both tokens', () => {}, `Bearer ${id_token}`],
  ['leaves a user out who has signed out meanwhile', closeSession, undefined],
])('a refresh %s', async (_name, meanwhile, idToken) => {
  // `meanwhile` runs inside the stubbed fetch, after the request has left and before its answer.
  // After closeSession the stored id token is no longer `former`, so the new one isn't stored.
  setIdToken(former)
  setRefreshTokenState({ token: 'r1', action: 'signIn', tenantId: 100 })
  vi.stubGlobal('fetch', async () => {
    await meanwhile()
    return Response.json({ id_token, refresh_token: 'r2' })
  })
  await refreshB2cToken(settings, 100)
  expect(getIdToken()?.token).toBe(idToken)
  // It lets the same user return after a biometric check.
  expect(getRefreshTokenState()?.token).toBe('r2')
})

test('a refresh that has waited for another brings back nobody who has signed out meanwhile', async () => {
  setIdToken(former)
  setRefreshTokenState({ token: 'r1', action: 'signIn', tenantId: 100 })
  vi.stubGlobal('fetch', async () => {
    await closeSession()
    return Response.json({ id_token, refresh_token: 'r2' })
  })
  // Both calls note the id token at once, before the first request. The second compares with that
  // one when its turn comes, not with what it finds then.
  await Promise.all([refreshB2cToken(settings, 100), refreshB2cToken(settings, 100)])
  expect(getIdToken()).toBeUndefined()
})

test('two who ask at once never send the same refresh token', async () => {
  setIdToken(former)
  setRefreshTokenState({ token: 'r1', action: 'signIn', tenantId: 100 })
  const sent: (string | null)[] = []
  vi.stubGlobal('fetch', async (_address: string, { body }: { body: URLSearchParams }) => {
    // The push comes first, so the first answer hands out r2, and the second request has to send
    // just that.
    sent.push(body.get('refresh_token'))
    return Response.json({ id_token, refresh_token: `r${sent.length + 1}` })
  })
  await Promise.all([refreshB2cToken(settings, 100), refreshB2cToken(settings, 100)])
  expect(sent).toEqual(['r1', 'r2'])
})

test('a late refusal ends the session of nobody who has signed in meanwhile', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // An earlier refusal in this run has left the flag raised.
  store.dispatch(auth.actions.tokenRefreshFailed(false))
  setIdToken(former)
  setRefreshTokenState({ token: 'r1', action: 'signIn', tenantId: 100 })
  vi.stubGlobal('fetch', async () => {
    // Another user's tokens replace both stored objects during the request. The identity checks in
    // `refresh` then fail, and neither the new refresh token nor the flag is touched.
    setIdToken({ ...former, sub: 'u2' })
    setRefreshTokenState({ token: 'r2', action: 'signIn', tenantId: 100 })
    return Response.json({ error: 'invalid_grant' }, { status: 400 })
  })
  await expect(refreshB2cToken(settings, 100)).rejects.toBeDefined()
  expect(getRefreshTokenState()?.token).toBe('r2')
  expect(store.getState().auth.tokenRefreshFailed).toBe(false)
})
