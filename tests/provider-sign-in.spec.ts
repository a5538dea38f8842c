/*
 * Follows sign-ins and sign-ups of a tenant whose accounts belong to the identity provider, from
 * the app to the provider's pages and back. The tests compare the address the user ends up at, the
 * session and consents kept in the browser's storage, and the calls that reached the backend.
 * Timing is part of many cases: a route set up beforehand holds, refuses or aborts a request, and
 * lets it go once the page is in the state under test. Several cases on renewal start from a
 * session whose token has been swapped for one that ran out an hour ago.
 */
import { expect, type Page } from '@playwright/test'
import { identityToken } from '../backend/tokens.ts'
import { chooseTenant, signIn, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import {
  choosePassword,
  follow,
  holdBack,
  offerFrench,
  pickFrench,
  press,
  proceed,
  route,
  signInAtProvider,
  signInButton,
  signUpAtProvider,
  stored,
  verifyAddress,
} from './helpers/steps.ts'

/** This tenant's accounts are the identity provider's. */
const tenantId = 117

/** Goes to the provider as the start page's button does. */
const signUpWith = async (page: Page, email: string) => {
  await chooseTenant(page, tenantId)
  await page.goto('/#/account/sign-up')
  await signUpAtProvider(page, email)
}

test('an address known under another brand signs in at the provider, and keeps its consents', async ({
  page,
  backend,
}) => {
  await signUpWith(page, 'candidate@example.com')
  await page.waitForURL(/\/idp\/authorize/)
  // `searchParams` has already undone the percent-encoding, so what is left is plain base64 for
  // `atob`.
  const state = new URL(page.url()).searchParams.get('state')!
  expect(JSON.parse(atob(state))).toMatchObject({ action: 'signIn', email: 'candidate@example.com' })
  await signInAtProvider(page, 'candidate@example.com')
  await expect(page).toHaveURL(/#\/home$/)
  const [login] = backend.callsTo(/^PUT auth\/idp-login/)
  expect(JSON.parse(login!.body!)).toMatchObject({ terms: true, preferredLanguage: 'en-US' })
  expect(JSON.parse(login!.body!)).not.toHaveProperty('password')
  const memory = await stored(page)
  expect(JSON.parse(memory.idToken!)).toMatchObject({ tenantId, scopes: [], sub: 'u1' })
  expect(memory).toHaveProperty('refreshTokenState')
  // The consents wait in this entry while the user is at the provider, and have to be gone once
  // the account has them.
  expect(memory).not.toHaveProperty('b2c_consent_data')
})

test('a new address signs up at the provider, after a way back that keeps the form', async ({ page, backend }) => {
  await signUpWith(page, 'new@example.com')
  await page.getByRole('button', { name: 'Go back' }).click()
  await expect(page).toHaveURL(/#\/account\/sign-up$/)
  await expect(page.getByLabel('Email address')).toHaveValue('new@example.com')
  await expect(page.getByLabel('Terms of use')).toBeChecked()
  await proceed(page)

  await verifyAddress(page)
  await choosePassword(page, 'Fresh-start-1', 'Sign up')
  await expect(page).toHaveURL(/#\/home$/)
  const [login] = backend.callsTo(/^PUT auth\/idp-login/)
  expect(JSON.parse(login!.body!)).toMatchObject({ emailAddress: 'new@example.com', terms: true })

  // The new account is told of once.
  const created = page.getByText('Your account has been created')
  await expect(created).toBeVisible()
  await expect(created).toBeHidden()
  await page.reload()
  await expect(page.getByRole('heading', { name: /^Good/ })).toBeVisible()
  // That something stays away can't be waited for, so the message gets half a second in which it
  // could turn up. The greeting before it shows that the app has started.
  await page.waitForTimeout(500)
  expect(await created.count()).toBe(0)
})

test('a password forgotten at the provider is renewed there', async ({ page, backend }) => {
  await signUpWith(page, 'candidate@example.com')
  await page.getByRole('link', { name: 'Forgot your password?' }).click()
  await page.waitForURL(/resetpassword/)
  await expect(page.getByLabel('Email Address')).toHaveValue('candidate@example.com')
  await page.getByRole('button', { name: 'Go back' }).click()
  await page.waitForURL(/signin/)
  await page.getByRole('link', { name: 'Forgot your password?' }).click()

  await verifyAddress(page)
  await proceed(page)
  await choosePassword(page, 'Fresh-start-1', 'Reset password')
  await expect(page).toHaveURL(/#\/home$/)
  expect(backend.facts.accounts[0]).toMatchObject({ password: 'Fresh-start-1', profile: { terms: true } })
})

test('the consents of a sign-up wait for a sign-in of that account that succeeds', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  await signUpWith(page, 'candidate@example.com')
  // The first login call is cut off, so the consents have been given but have reached no account.
  // They must survive that failure.
  await page.route(/auth\/idp-login/, (request) => request.abort(), { times: 1 })
  await signInAtProvider(page, 'candidate@example.com')
  await expect(page.getByText('Network error')).toBeVisible()
  await signInButton(page).click()
  // Another account signs in while the candidate's consents are still waiting; below, its profile
  // has to be without `terms`.
  await signInAtProvider(page, 'associate@example.com')
  await expect(page.getByRole('heading', { name: /Alex/ })).toBeVisible()
  await page.goto('/#/mega-menu')
  await press(page, 'Sign out')
  await press(page, 'Yes')
  await signInButton(page).click()
  await signInAtProvider(page, 'candidate@example.com')
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
  const [candidate, associate] = backend.facts.accounts
  expect(candidate).toMatchObject({ profile: { terms: true } })
  expect(associate!.profile).not.toHaveProperty('terms')
  expect(await stored(page)).not.toHaveProperty('b2c_consent_data')
})

test('a sign-in that fails half-way leads to the start page, without a session', async ({ page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  // The login itself succeeds and the profile after it fails, which leaves a session half built.
  // The logout is refused as well, so clearing the storage can't depend on the backend's consent.
  await page.route(/user\/u1\/userProfile/, (route) => route.fulfill({ status: 500, json: { errorName: 'Broken' } }))
  await page.route(/auth\/logout/, (route) => route.fulfill({ status: 500, json: { errorName: 'Broken' } }))
  await signUpWith(page, 'candidate@example.com')
  await signInAtProvider(page, 'candidate@example.com')
  await expect(page).toHaveURL(/#\/$/)
  expect(backend.callsTo(/idp-login/)).toHaveLength(1)
  expect(await stored(page)).not.toHaveProperty('role')
  // Nor does a later start bring one to whoever has chosen to be a guest.
  await press(page, 'Continue as a guest')
  await expect.poll(() => route(page)).toBe('/home')
  expect(await stored(page)).not.toHaveProperty('idToken')
})

test('a deleted account gets no session', async ({ page }) => {
  await page.route(/auth\/idp-login$/, (route) => route.fulfill({ status: 401, json: { errorName: 'AccountDeleted' } }))
  await signUpWith(page, 'candidate@example.com')
  await signInAtProvider(page, 'candidate@example.com')
  await expect(page.getByRole('dialog')).toContainText(/deleted/)
  expect(await stored(page)).not.toHaveProperty('idToken')
})

test('a guest who signs in to apply for a job comes back to it', async ({ page }) => {
  await chooseTenant(page, tenantId)
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  await page.goto('/#/application/job-description/j1')
  await press(page, 'Apply for this job')
  await signInButton(page).click()
  await signInAtProvider(page, 'candidate@example.com')
  await expect.poll(() => route(page)).toBe('/application/job-description/j1')
  await expect(page.getByRole('button', { name: 'Apply for this job' })).toBeVisible()
})

test('the language picked right before a sign-in is the provider’s, and the account’s from then on', async ({
  page,
  backend,
}) => {
  offerFrench(backend.facts, tenantId)
  await chooseTenant(page, tenantId)
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  await page.goto('/')
  // With the French texts held back, the sign-in starts before the change of language has
  // finished. The provider must be told of the pick nonetheless, hence the wait for ui_locales=fr
  // ahead of the release.
  const release = await holdBack(page, /i18n\/fr-CA/)
  await pickFrench(page)
  await signInButton(page).click()
  await page.waitForURL(/ui_locales=fr/)
  release()
  await signInAtProvider(page, 'candidate@example.com')
  await expect(page.getByRole('heading', { name: /^Bon.* Casey/ })).toBeVisible()
  const [login] = backend.callsTo(/^PUT auth\/idp-login/)
  expect(JSON.parse(login!.body!)).toMatchObject({ preferredLanguage: 'fr-CA' })
})

for (const [waiting, address] of [
  ['the backend', /auth\/idp-login/],
  ['their profile', /u1\/userProfile/],
] as const)
  test(`whoever goes back to the start while their sign-in waits for ${waiting} stays a guest there`, async ({
    page,
  }) => {
    await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
    const release = await holdBack(page, address)
    await signUpWith(page, 'candidate@example.com')
    // Set up before the sign-in that causes the request; a wait begun afterwards could miss it.
    const asked = page.waitForRequest(address)
    await signInAtProvider(page, 'candidate@example.com')
    await asked
    await follow(page, '/')
    await expect(signInButton(page)).toBeVisible()
    // The answer has to arrive after the user is back at the start. Otherwise the checks below
    // couldn't tell that a late success writes no role, token or refresh state.
    const answer = page.waitForResponse(address)
    release()
    await answer
    await page.waitForTimeout(500)
    const left = await stored(page)
    for (const key of ['role', 'idToken', 'refreshTokenState']) expect(left).not.toHaveProperty(key)
    expect(route(page)).toBe('/')
  })

/**
 * The answer that tells the app its token has run out, as opposed to another refusal with status
 * 401 such as AccountDeleted.
 */
const tokenExpired = {
  status: 401,
  json: { errorName: 'AuthAzureIdpPayloadVerificationError', frameworkError: 'JwtTokenExpiredError' },
}

/** Signs in, and lets the session's token run out, which the phone expects at `exp`. */
const signInUntilExpired = async (page: Page, exp = 1) => {
  await signUpWith(page, 'candidate@example.com')
  await signInAtProvider(page, 'candidate@example.com')
  await expect(page).toHaveURL(/#\/home$/)
  const { idToken } = await stored(page)
  const session = JSON.parse(idToken!) as { iss: string; sub: string }
  // Two things are changed separately: the token itself ran out an hour ago, while `exp` is what
  // the phone believes. Issuer and subject stay those of the session, so the token still belongs
  // to the same user.
  const expired = await identityToken(session.iss, session.sub, 'candidate@example.com', '1h ago')
  await page.evaluate(
    (token) => localStorage.setItem('idToken', token),
    JSON.stringify({ ...session, exp, token: `Bearer ${expired}` }),
  )
}

// The token has run out in both cases; they differ in the `exp` stored beside it. The value 1 lies
// far in the past, so the phone can tell by itself, whereas the other case stands for a phone that
// is wrong about the time.
for (const { clock, exp } of [
  { clock: 'right', exp: 1 },
  { clock: 'behind', exp: Date.now() },
])
  test(`an expired provider token is refreshed once for all that start-up asks, the phone’s clock being ${clock}`, async ({
    page,
    backend,
  }) => {
    await signInUntilExpired(page, exp)
    // Counted after the sign-in, so that earlier calls to this endpoint aren't mistaken for the
    // refresh. Had there been one so far, two would be expected after the reload.
    const before = backend.callsTo(/token\?p=/).length
    await page.reload()
    await expect.poll(() => backend.callsTo(/token\?p=/).length).toBe(before + 1)
    await expect(page.getByText(/Good .* Casey/)).toBeVisible()
  })

test('an expired token that is refused before the tenant’s features have come is renewed once they are there', async ({
  page,
}) => {
  await signInUntilExpired(page)
  const expired = (JSON.parse((await stored(page)).idToken!) as { token: string }).token
  // The phone knows neither the features nor any texts.
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage))
      if (/^(guestFeatures|lumo4_.*)$/.test(key)) localStorage.removeItem(key)
  })
  // Requests for texts are refused as long as they carry the old token, and pass once they carry
  // another or none.
  await page.route(/\/i18n\//, (request) =>
    request.request().headers().authorization === expired ? request.fulfill(tokenExpired) : request.fallback(),
  )
  const release = await holdBack(page, /tenant\/117\/featureConfiguration$/)
  const refused = page.waitForResponse((response) => response.status() === 401)
  await page.reload()
  // The order matters: the refusal must come while the features are still held back, or the app
  // would already know them when it has to renew.
  await refused
  release()
  await expect(page.getByText(/Good .* Casey/)).toBeVisible()
})

test('a start doesn’t wait for a silent provider, whose late answer still brings the user back', async ({ page }) => {
  // The clock has to be installed before the app loads, so that the timers it starts can be moved
  // on by `fastForward` below.
  await page.clock.install()
  await signInUntilExpired(page)
  await page.evaluate(() => localStorage.setItem('splashCardShown', 'shown'))
  const answer = later<void>()
  await page.route(/\/idp\/token/, (route) => answer.promise.then(() => route.fallback()))
  const asked = page.waitForRequest(/\/idp\/token/)
  await page.goto('/?')
  await asked
  // Fifteen seconds are enough for the start to give up waiting: the sign-in button shows while
  // the provider still owes its answer.
  await page.clock.fastForward(15_000)
  await expect(signInButton(page)).toBeVisible()
  answer.resolve()
  await expect(page.getByText(/Good .* Casey/)).toBeVisible()
})

test('the tabs of a browser share what one of them has renewed', async ({ page, context, backend }) => {
  await signUpWith(page, 'candidate@example.com')
  await page.waitForURL(/\/idp\/authorize/)
  await signInAtProvider(page, 'candidate@example.com')
  await expect(page).toHaveURL(/#\/home$/)
  const other = await context.newPage()
  await other.goto('/#/home')
  await expect(other.getByRole('link', { name: 'Open the menu' })).toBeVisible()

  const expired = new Set<string>()
  // Set on the context, so it covers both tabs. A request is judged by the token it carries, which
  // lets a renewed one pass without a change to the route.
  await context.route('**/rwmBackend/**', async (route) => {
    if (!expired.has(route.request().headers().authorization ?? '')) return route.fallback()
    await route.fulfill(tokenExpired)
  })
  const letExpire = async () => {
    const session = JSON.parse((await stored(page)).idToken!) as { token: string }
    expired.add(session.token)
    const kept = JSON.stringify({ ...session, exp: 1 })
    await page.evaluate((kept) => localStorage.setItem('idToken', kept), kept)
  }
  const before = backend.callsTo(/token\?p=/).length
  await letExpire()
  // In this first round the tabs act one after the other. The first renews the token; the second
  // has to make do with that one, from the storage they share.
  for (const tab of [page, other]) {
    const answer = tab.waitForResponse((response) => response.ok() && /u1\/notifications/.test(response.url()))
    await tab.evaluate(() => (location.hash = '/notifications'))
    await answer
  }
  await letExpire()
  // In the second round both tabs start at once with the same expired token, and still no more
  // than one of them may ask for a new one.
  await Promise.all([page, other].map((tab) => tab.reload()))
  for (const tab of [page, other]) await expect(tab.getByText('Three new jobs near Toronto')).toBeVisible()
  // One renewal per round makes two calls more than before; tabs that renewed for themselves would
  // make four.
  expect(backend.callsTo(/token\?p=/)).toHaveLength(before + 2)
})

test('whoever is signed out because the provider renews no token reads why', async ({ page, backend }) => {
  await signInUntilExpired(page)
  backend.facts.grants.length = 0
  await page.reload()
  await expect(page.getByText('Your session has ended')).toBeVisible()
  await expect(page).toHaveURL(/#\/$/)
})

test('whoever goes back to the provider’s form and signs in there is asked to do so from the app', async ({ page }) => {
  await chooseTenant(page, tenantId)
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  await page.goto('/')
  await signInButton(page).click()
  await signInAtProvider(page, 'candidate@example.com')
  const greeting = page.getByRole('heading', { name: /Casey/ })
  await expect(greeting).toBeVisible()
  // Back leads to the provider's form from which the app has already been entered. Signing in
  // there belongs to no attempt that the app has under way, so the associate's return must leave
  // the candidate signed in.
  await page.goBack()
  await signInAtProvider(page, 'associate@example.com')
  await expect(page.getByText('Please sign in again.')).toBeVisible()
  await expect(greeting).toBeVisible()

  await page.goto('/#/mega-menu')
  await press(page, 'Sign out')
  await press(page, 'Yes')
  await expect(signInButton(page)).toBeVisible()
  await page.goBack()
  await signInAtProvider(page, 'associate@example.com')
  await expect(page.getByText('Please sign in again.')).toBeVisible()
  await expect(signInButton(page)).toBeVisible()
})

for (const [asked, wanted] of [
  ['/', '/home'],
  ['/timesheets', '/timesheets'],
] as const)
  test(`a reload while the user is being let in leads to ${wanted} without a word of failure`, async ({ page }) => {
    await chooseTenant(page, tenantId)
    await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
    await page.goto(`/#${asked}`)
    await signInButton(page).click()
    const address = /user\/u1\/featureConfiguration$/
    const released = later<void>()
    await page.route(address, async (request) => {
      await released.promise
      // The reload may have cancelled the held request, and going on with a cancelled one can
      // fail. That failure doesn't matter here and is swallowed; the request made after the reload
      // passes once `released` is resolved.
      await request.fallback().catch(() => undefined)
    })
    const request = page.waitForRequest(address)
    await signInAtProvider(page, 'candidate@example.com')
    await request
    await page.reload()
    released.resolve()
    await expect.poll(() => route(page)).toBe(wanted)
    expect(await page.getByText('Please sign in again.').count()).toBe(0)
  })

test('a crafted return signs nobody in', async ({ page, backend }) => {
  await chooseTenant(page, tenantId)
  // A token without a code, a refresh that nobody asked for, and a code whose state can't be
  // decoded. None of them may lead to a login or to a call for a token.
  for (const query of ['id_token=a.b.c', 'action=refresh-token', 'code=stolen&state=not-base64']) {
    await page.goto(`/#/aadlogin/token?${query}`)
    await expect(page).toHaveURL(/#\/$/)
  }
  await expect(page.getByText('Please sign in again.')).toBeVisible()
  expect(backend.callsTo(/idp-login|token\?p=/)).toHaveLength(0)
  expect(await stored(page)).not.toHaveProperty('idToken')
})

test('a crafted return signs nobody out', async ({ page, backend }) => {
  await signIn(page, 'associate')
  // An error in the address alone must not end a session. The same code leads a user without a
  // session to the page for resetting a password, as the last test shows.
  await page.goto('/#/aadlogin/token?error=access_denied&error_description=AADB2C90118')
  await expect(page).toHaveURL(/#\/home$/)
  expect(backend.callsTo(/logout/)).toHaveLength(0)
})

test('a crafted code signs nobody out, even after a visit to the provider that its user has given up', async ({
  page,
  backend,
}) => {
  await signIn(page, 'associate', { tenantId })
  // Puts a verifier in place before the app's own scripts run, so that the return with a code
  // looks like the end of a visit that was really begun.
  await page.addInitScript(() => sessionStorage.setItem('codeVerifier', 'left behind'))
  await page.goto('/#/aadlogin/token?code=stolen')
  await expect(page.getByText('Please sign in again.')).toBeVisible()
  await expect(page).toHaveURL(/#\/home$/)
  expect(backend.callsTo(/logout/)).toHaveLength(0)
})

test("the provider's errors lead on, and speak only in a sign-in that was begun here", async ({ page }) => {
  // %0A is a line break, so the description reads as two lines, It broke and details. The first is
  // shown to the user, the second is not.
  const failure = '/#/aadlogin/token?error=server_error&error_description=It%20broke%0Adetails'
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  await signUpWith(page, 'candidate@example.com')
  await page.waitForURL(/\/idp\/authorize/)
  await page.goto(failure)
  await expect(page.getByText('It broke')).toBeVisible()
  await expect(page.getByText('details')).toBeHidden()
  await expect(page).toHaveURL(/#\/$/)
  // The reload takes the first message off the screen, so that the check below can tell whether
  // the second failure speaks.
  await page.reload()
  await expect(signInButton(page)).toBeVisible()

  // The same address again, now that the attempt begun above has been used up: the user is led to
  // the start without a message.
  await page.goto(failure)
  await expect(page).toHaveURL(/#\/$/)
  await expect(signInButton(page)).toBeVisible()
  await expect(page.getByText('It broke')).toBeHidden()
  await page.goto('/#/aadlogin/token?error=access_denied&error_description=AADB2C90118%20login_hint:%20a@b.c')
  await page.waitForURL(/resetpassword/)
})
