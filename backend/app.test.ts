/*
 * Runs the whole backend inside the test process: requests go straight to its `request` method, so
 * no server or port is needed. `start` builds new facts and a backend over them, and hands out
 * both with a `call` helper that encodes the body and decodes the reply. Tests that need a
 * signed-in user make a token with `sessionToken` instead of going through a login. The
 * translation tests need no backend: they read the text files from disk and compare the
 * placeholders of the two languages.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { decodeJwt } from 'jose'
import { describe, expect, it } from 'vitest'
import { tenantTable } from '#/tenant/tenantTable.ts'
import { makeBackend } from './app.ts'
import { commonPassword } from './facts/accounts.ts'
import { makeFacts } from './facts/facts.ts'
import { sessionToken } from './tokens.ts'

/**
 * The closing slash matters: a relative URL replaces whatever follows the last slash of its base,
 * so without it `en-US/` would be looked for beside `texts` and not in it.
 */
const folder = new URL('texts/', import.meta.url)

/** The onboarding is for the United States and stays English, but for what other pages say of it. */
const translated = readdirSync(new URL('en-US/', folder)).filter((file) => !/^onboarding(?!\.json|General)/.test(file))

/** By its path, each text's values in double braces. */
const textsIn = (file: string) => {
  // Nested keys are joined with spaces: `{ a: { b: 'Hi {{name}}' } }` becomes `{ 'a b':
  // ['{{name}}'] }`.
  const values: Record<string, string[]> = {}
  // The placeholders are sorted because word order differs between languages. A text without any
  // still gets an empty list, so a key that one language lacks shows up in the comparison.
  const collect = (texts: object, path: string) => {
    for (const [key, text] of Object.entries(texts) as [string, string | object][])
      if (typeof text === 'object') collect(text, `${path}${key} `)
      else values[path + key] = (text.match(/{{.*?}}/g) ?? []).toSorted()
  }
  collect(JSON.parse(readFileSync(new URL(file, folder), 'utf8')), '')
  return values
}

/**
 * The facts returned here are the same object that the backend works on, so a test can look up
 * what a request left behind, such as a mail.
 */
const start = () => {
  const facts = makeFacts()
  const backend = makeBackend(facts)
  const call = async (method: string, path: string, body?: object, headers: Record<string, string> = {}) => {
    // Without a body this stays undefined, which a GET needs, since a request of that kind may not
    // carry one.
    const reply = await backend.request(`/rwmBackend/${path}`, { method, headers, body: body && JSON.stringify(body) })
    const text = await reply.text()
    // Only objects and arrays are parsed. A token stays the bare text that `decodeJwt` expects,
    // and a reply of `true` arrives as the text 'true'.
    return { status: reply.status, data: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text }
  }
  return { facts, backend, call }
}

describe('the stand-in backend', () => {
  it('knows every tenant of the app', async () => {
    const { data } = await start().call('GET', 'brands/Halvex')
    const known = new Set(data.map(({ id }: { id: number }) => id))
    // Comparing the leftover tenants with an empty list, and not a count, makes a failure print
    // the tenants that are missing.
    expect(tenantTable.filter(({ id }) => !known.has(id))).toEqual([])
  })

  it.each(translated)('speaks French wherever it speaks English: %s', (file) => {
    // The comparison is one-sided: French may have keys of its own, but must have each English key
    // with the same placeholders. A French file that does not exist fails the test when it is
    // read.
    const [english, french] = ['en-US', 'fr-CA'].map((language) => textsIn(`${language}/${file}`))
    // A plural may need one more form.
    expect(french).toMatchObject(english!)
  })

  it('shows a write in the next read, and to no other backend', async () => {
    // Two backends side by side prove that `makeFacts` builds new records each time; a profile
    // shared between them would show the phone number in both.
    const [one, other] = [start(), start()]
    const headers = { authorization: await sessionToken({ userId: 'u1', tenantId: 100 }) }
    const profile = 'tenant/100/user/u1/userProfile'
    await one.call('PATCH', profile, { phone: '4165550100' }, headers)
    expect((await one.call('GET', profile, undefined, headers)).data).toMatchObject({ phone: '4165550100' })
    expect((await other.call('GET', profile, undefined, headers)).data).not.toMatchObject({ phone: '4165550100' })
  })

  it('signs in with the right password only, for the tenant that asks', async () => {
    const { call } = start()
    const email = 'associate@example.com'
    // This raises the account's count of wrong passwords to one, well below the lock, so the right
    // password still works afterwards. The tenant of the token comes from the `X-TenantId` header
    // of the second call.
    const wrong = await call('POST', 'auth/login', { email, password: 'wrong' })
    expect(wrong).toMatchObject({ status: 401, data: { errorName: 'BadCredentialsError' } })
    const right = await call('POST', 'auth/login', { email, password: commonPassword }, { 'X-TenantId': '116' })
    expect(decodeJwt(right.data)).toMatchObject({ iss: 'rwmbackend', sub: 'u2', tenantId: 116, scopes: [] })
  })

  it('answers what belongs to a user to that user alone, and names an expired token', async () => {
    const { call } = start()
    // The token goes into the header as it is, without a `Bearer` prefix.
    const read = async (token: string) =>
      call('GET', 'tenants/100/users/u1/favorite-job', undefined, { authorization: token })
    const own = await read(await sessionToken({ userId: 'u1', tenantId: 100 }))
    expect(own.data.result).toHaveLength(own.data.total)
    // A valid token of somebody else is a 403, an expired one of the right user a 401. The
    // lifetime '1h ago' puts the expiry in the past, so nothing has to wait.
    expect(await read(await sessionToken({ userId: 'u2', tenantId: 100 }))).toMatchObject({ status: 403 })
    expect(await read(await sessionToken({ userId: 'u1', tenantId: 100, lifetime: '1h ago' }))).toMatchObject({
      status: 401,
      data: { errorName: 'AuthAzureIdpPayloadVerificationError', frameworkError: 'JwtTokenExpiredError' },
    })
  })

  it('leads a new account from its creation over the mailed link to the first sign-in', async () => {
    const { call, facts } = start()
    const account = { email: 'new@example.com', passwordPlain: commonPassword, firstName: 'Kim', lastName: 'Lund' }
    const { data: user } = await call('POST', 'tenant/100/user', account)
    // This goes out without a token and must still succeed: the new user has no session until the
    // address is confirmed.
    expect((await call('PUT', `tenant/100/user/${user.id}/userProfile`, { city: 'Toronto' })).status).toBe(200)
    // The same credentials are sent twice: before the confirmation they bring back an object with
    // the address, after it a token.
    const signIn = async () => call('POST', 'auth/login-nam', { email: account.email, password: commonPassword })
    expect((await signIn()).data).toEqual({ email: account.email, isEmailConfirmed: false })
    // A link looks like `/verify/email#tenantId=100&code=…`, so the part after the hash reads like
    // a query. Taking the first mail relies on new facts holding none yet.
    const code = new URLSearchParams(facts.mails[0]?.link.split('#')[1]).get('code')
    await call('POST', `tenant/100/user/confirm-email?code=${code}`)
    expect(decodeJwt((await signIn()).data).sub).toBe(user.id)
  })

  it('sends the settings of the tenant and the role', async () => {
    const { call } = start()
    // A feature that is not in the reply leaves `find` with undefined, and reading `config` from
    // it fails the test.
    const settingsOf = async (path: string, feature: string) =>
      (await call('GET', path)).data.find((entry: { feature: string }) => entry.feature === feature).config
    expect(await settingsOf('tenant/100/featureConfiguration', 'Login')).toMatchObject({ isIdpEnabled: false })
    expect(await settingsOf('tenant/101/featureConfiguration', 'Login')).toMatchObject({ isIdpEnabled: true })
    const tiles = async (roleId: number) =>
      (await settingsOf(`tenant/100/featureConfiguration/${roleId}`, 'homeAssignments')).assignments.jobProfile.included
    expect(await tiles(4)).toContain('createAccount')
    expect(await tiles(2)).toContain('timeSheets')
  })

  it('keeps an absence with its dates and files, as the form sends them', async () => {
    const { backend, call } = start()
    const headers = { authorization: await sessionToken({ userId: 'u2', tenantId: 100 }) }
    const path = 'tenant/100/user/u2/request'
    // `call` would turn the body into JSON, so this request goes to the backend directly; the
    // multipart content type with its boundary is set by the request itself.
    const form = new FormData()
    // The two dates come in different forms on purpose: this one is the text of a local date at
    // 13:00, the other is already in the stored form. Both must end up as midnight of their day,
    // without a time zone.
    form.append('endDate', String(new Date(2030, 0, 31, 13)))
    form.append('startDate', '2030-01-30T00:00:00')
    form.append('eventRequestTypeId', 'leave')
    form.append('attachments', new File(['note'], 'note.txt'))
    await backend.request(`/rwmBackend/${path}`, { method: 'POST', headers, body: form })
    // Only the first request is looked at, so the list has to put the new one ahead of any that
    // the user had before.
    const [created] = (await call('GET', path, undefined, headers)).data
    expect(created).toMatchObject({
      startDate: '2030-01-30T00:00:00',
      endDate: '2030-01-31T00:00:00',
      eventRequestType: { name: 'Unpaid leave' },
      eventRequestAttachments: [{ attachment: { urls: [{ filename: 'note.txt' }] } }],
    })
  })
})
