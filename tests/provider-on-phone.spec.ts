/*
 * Plays the phone, the user and the provider against the app in a browser page, and checks where
 * the user ends up. Apart from the two tests about the finger, which set up the phone themselves,
 * the tests begin with `open`, which loads the app and returns the phone's controls. Control then
 * alternates: the app calls a plugin, the test polls the recorded calls, and answers with an event
 * such as a loaded page, a changed address or a closed window. The order matters, because an event
 * reported before its window was asked for would have nothing to refer to.
 */
import { expect, type Page } from '@playwright/test'
import type { LoginConfig } from '#/lib/records/featureConfig.ts'
import { identityToken } from '../backend/tokens.ts'
import { chooseTenant, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { followSystemBrowser, keepOnPhone, onPhone, strongFinger } from './helpers/phone.ts'
import {
  breakDown,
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

/*
 * On a phone, the provider's page opens in a window above the app. The app never runs there: the phone reports what
 * happens in it.
 */

const open = async (page: Page, path = '/') => {
  // Phone, tenant and init script come before `goto`, since an init script reaches only documents
  // that load after it was added. The path goes behind `#`, so '/branches' loads `/#/branches`.
  const phone = await onPhone(page, 'android')
  await chooseTenant(page, 117)
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  await page.goto(`/#${path}`)
  // Counts openings, not open windows: a closed one stays in the list. That is why tests wait for
  // length 2 when a second page is prepared after the first has gone.
  const windows = () => phone.callsTo('CapgoInAppBrowser.openWebView')
  // Each event carries the same id, even for a second or third window, unless `value` brings its
  // own.
  const report = (event: string, value: object = {}) =>
    phone.emit(`CapgoInAppBrowser.${event}`, { id: 'window-1', ...value })
  return {
    ...phone,
    windows,
    report,
    /** Brings the user to the provider's page, which has been prepared. */
    signIn: async () => {
      // Fits the first window alone, because it expects exactly one opening. Tests that need a
      // later window report its load and tap the button themselves.
      await expect.poll(windows).toHaveLength(1)
      await report('browserPageLoaded')
      await signInButton(page).click()
      await expect.poll(() => phone.callsTo('CapgoInAppBrowser.show')).toContainEqual({ id: 'window-1' })
      await expect(page.getByText('Signing you in')).toBeVisible()
    },
    // The answer sits in the fragment of a plain path: 'c1' gives `/aadlogin/token#code=c1` on the
    // app's own origin. Success also needs a grant with that token in the backend's facts.
    comeBackWith: (code: string) =>
      report('urlChangeEvent', { url: `${new URL(page.url()).origin}/aadlogin/token#code=${code}` }),
    tapMessage: () =>
      phone.emit('FirebaseMessaging.notificationActionPerformed', { notification: { data: { goTo: '/branches' } } }),
  }
}

test('the provider’s page waits out of sight, and leads back into the app', async ({ page, context }) => {
  const phone = await open(page)
  await phone.signIn()
  const [prepared, ...more] = await phone.windows()
  expect(more).toEqual([])
  expect(prepared).toMatchObject({ hidden: true })
  // Tapped in the middle of the sign-in. The route must still be '/aadlogin/token' when the
  // provider has answered, and turns to '/branches' only after the window has closed.
  await phone.tapMessage()

  const provider = await context.newPage()
  // Without its scripts, the app can't start in this second page when the provider leads back to
  // it, so the address with the answer stays there to be read.
  await provider.route('**/*.js', (request) => request.abort())
  await provider.goto(String(prepared!.url))
  await signInAtProvider(provider, 'candidate@example.com')
  await provider.waitForURL('**/#/aadlogin/token?*')
  // The provider's answer arrives as a hash route with a query, and is rewritten into the form
  // that the window reports: `/#/aadlogin/token?code=x` becomes `/aadlogin/token#code=x`.
  const url = provider.url().replace('/#/aadlogin/token?', '/aadlogin/token#')
  expect(route(page)).toBe('/aadlogin/token')
  await phone.report('urlChangeEvent', { url })
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.close')).toHaveLength(1)
  await phone.report('closeEvent')
  // The message has waited for the end of the sign-in.
  await expect.poll(() => route(page)).toBe('/branches')
  // One step back from '/branches' must give the start page, which shows that the sign-in left no
  // entry of its own in between.
  await page.goBack()
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
})

test('the provider’s page opens in the language that was picked right before', async ({ page, backend }) => {
  offerFrench(backend.facts, 117)
  const phone = await open(page)
  await expect.poll(phone.windows).toHaveLength(1)
  await phone.report('browserPageLoaded')
  // The French texts are held until the second window has loaded, so the tap falls between picking
  // the language and having its texts. The window must be French already, and the texts' arrival
  // must not open a third.
  const release = await holdBack(page, /i18n\/fr-CA/)
  await pickFrench(page)
  await signInButton(page).click()
  await expect.poll(phone.windows).toHaveLength(2)
  await phone.report('browserPageLoaded')
  release()
  await expect(page.getByText('Connexion en cours')).toBeVisible()
  const [, inFrench, ...more] = await phone.windows()
  expect(inFrench!.url).toContain('ui_locales=fr')
  expect(more).toEqual([])
  expect(await phone.callsTo('CapgoInAppBrowser.show')).not.toEqual([])
})

/**
 * Derived from what `open` returns, so a control added there is at once available to each visit.
 */
type Phone = Awaited<ReturnType<typeof open>>
/**
 * Without `from`, the visit starts at '/', because an undefined argument takes the default of
 * `open`.
 */
interface Visit {
  name: string
  from?: string
  happens: (phone: Phone, page: Page) => Promise<unknown>
  /** Where the user is in the end, and what they read there. */
  ends: string
  says: string
}

/**
 * `happens` runs after the app has loaded, and must leave it on the way to `ends` and `says`,
 * which the loop below checks for each entry in the same manner.
 */
const visits: Visit[] = [
  {
    name: 'a page that the start page can’t get',
    happens: async ({ report }, page) => {
      await signInButton(page).click()
      await report('pageLoadError')
    },
    ends: '/',
    says: 'Network error',
  },
  {
    name: 'a page that the sign-up can’t get',
    from: '/account/sign-up',
    happens: async ({ windows, report }, page) => {
      await signUpAtProvider(page, 'new@example.com')
      await expect.poll(windows).toHaveLength(1)
      await report('pageLoadError')
    },
    ends: '/account/sign-up',
    says: 'Network error',
  },
  {
    name: 'a code that the provider refuses',
    happens: async ({ signIn, comeBackWith }) => {
      await signIn()
      // No grant is added for 'used', unlike in the tests that expect a code to succeed.
      await comeBackWith('used')
    },
    ends: '/',
    says: 'Please sign in again.',
  },
  {
    name: 'a page for a new password that the provider refuses to show',
    happens: async ({ signIn, windows, report }, page) => {
      const answer = `${new URL(page.url()).origin}/aadlogin/token#error=`
      await signIn()
      // AADB2C90118 is the provider's code for a forgotten password. It is answered with a second
      // window rather than a message, and the refusal of that one is what the user reads, with
      // each `+` turned into a space.
      await report('urlChangeEvent', { url: `${answer}access_denied&error_description=AADB2C90118` })
      await expect.poll(windows).toHaveLength(2)
      await report('urlChangeEvent', { url: `${answer}temporarily_unavailable&error_description=Come+back+later` })
    },
    ends: '/',
    says: 'Come back later',
  },
  {
    name: 'a page that comes when the user has gone on as a guest',
    happens: async ({ report, callsTo }, page) => {
      await signInButton(page).click()
      await press(page, 'Continue as a guest')
      await expect.poll(() => route(page)).toBe('/home')
      // The load is reported only once the guest has reached '/home'. The window must then be
      // closed without having been shown.
      await report('browserPageLoaded')
      await expect.poll(() => callsTo('CapgoInAppBrowser.close')).toHaveLength(1)
      expect(await callsTo('CapgoInAppBrowser.show')).toEqual([])
    },
    ends: '/home',
    says: 'Welcome',
  },
  {
    name: 'a message that is tapped before the user closes the page',
    happens: async ({ signIn, tapMessage, report }, page) => {
      await signIn()
      await tapMessage()
      expect(route(page)).toBe('/aadlogin/token')
      await report('closeEvent')
    },
    ends: '/branches',
    says: 'Branches',
  },
  {
    name: 'a job that the user had in mind before closing the page',
    from: '/application/job-description/j1',
    happens: async ({ signIn, pressBackInWindow }, page) => {
      await press(page, 'Apply for this job')
      await signIn()
      // Going back drops the job: the guest lands on '/home', not on the description where the
      // visit began.
      await pressBackInWindow()
      await press(page, 'Continue as a guest')
    },
    ends: '/home',
    says: 'Welcome',
  },
]
for (const { name, from, happens, ends, says } of visits) {
  test(`at the provider: ${name}`, async ({ page }) => {
    const phone = await open(page, from)
    await happens(phone, page)
    // `first` is needed where a text occurs more than once, since Playwright refuses an assertion
    // on a locator with several matches.
    await expect(page.getByText(says).first()).toBeVisible()
    await expect.poll(() => route(page)).toBe(ends)
  })
}

test('a password renewed in the system’s browser lets its user in, who finds the start page until then', async ({
  page,
  context,
  backend,
}) => {
  // The configuration is changed before `open` loads the app, so that the app finds the setting
  // when it starts.
  const { config } = backend.facts.configuration.find(({ feature }) => feature === 'Login')!.tenants![117]!
  Object.assign((config as LoginConfig).authMethods![0]!, { useExternalBrowser: true })
  const opened = await followSystemBrowser(page, /\/idp\//)
  const phone = await open(page)
  await signInButton(page).click()
  // `opened` grows as the app hands addresses to the system's browser: the first is the sign-in,
  // the second, after the error below, the page for a new password.
  await expect.poll(() => opened).toHaveLength(1)
  const wantsNewPassword = '#error=access_denied&error_description=AADB2C90118'
  await phone.emit('App.appUrlOpen', { url: `https://app.example.com/aadlogin/token${wantsNewPassword}` })
  await expect.poll(() => opened).toHaveLength(2)
  // Nothing in the app waits for the other browser, so the user must be able to start a sign-in
  // again meanwhile.
  await expect(signInButton(page)).toBeVisible()

  const browser = await context.newPage()
  // Keeps the app from running in this browser, where it could take the answer that is meant for
  // the phone.
  await browser.route('**/assets/**', (request) => request.abort())
  await browser.goto(opened[1]!)
  await browser.getByLabel('Email Address').fill('candidate@example.com')
  await verifyAddress(browser)
  await proceed(browser)
  await choosePassword(browser, 'Fresh-start-1', 'Reset password')
  await browser.waitForURL('**/#/aadlogin/token?*')
  const url = browser.url().replace('/#/aadlogin/token?', '/aadlogin/token#')
  await phone.emit('App.appUrlOpen', { url })
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
})

test('whoever closes the provider’s page is on the start page, with the way back as it was', async ({ page }) => {
  const phone = await open(page, '/login')
  // Setting the hash adds an entry, so '/login' lies behind the start page. The length is taken
  // after that. It doesn't shrink when going back, so an entry pushed during the sign-in would
  // still show up in the comparison.
  await page.evaluate(() => (location.hash = '/'))
  const length = await page.evaluate(() => history.length)
  await phone.signIn()
  // AADB2C90091 is the provider's code for a user who has cancelled.
  const url = `${new URL(page.url()).origin}/aadlogin/token#error=access_denied&error_description=AADB2C90091`
  await phone.report('urlChangeEvent', { url })
  await expect(signInButton(page)).toBeVisible()
  expect(await page.evaluate(() => history.length)).toBe(length)
})

test('while the provider’s page only lies ready, no link speaks in the app’s name', async ({ page }) => {
  const phone = await open(page)
  await expect.poll(phone.windows).toHaveLength(1)
  // The link has the form of a provider's answer and brings its own text, but nobody has tapped
  // the button. Its text must not appear, which is checked after the second window, as a count of
  // zero would pass at once if it were read too early.
  const url = 'https://app.example.com/aadlogin/token#error=Blocked&error_description=Call+us+now'
  await phone.emit('App.appUrlOpen', { url })
  // The start page is back.
  await expect.poll(phone.windows).toHaveLength(2)
  await expect(signInButton(page)).toBeVisible()
  await expect(page.getByText('Call us now')).toHaveCount(0)
})

test('a provider that refuses for a while is asked once, and heard only by whoever has tapped', async ({ page }) => {
  const phone = await open(page)
  const refuse = () =>
    phone.report('urlChangeEvent', {
      url: `${new URL(page.url()).origin}/aadlogin/token#error=temporarily_unavailable&error_description=Come+back+later`,
    })
  const refusal = page.getByText('Come back later')
  await expect.poll(phone.windows).toHaveLength(1)
  await refuse()
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.close')).toHaveLength(1)
  // A poll for one window would succeed immediately. The pause gives a repeated attempt time to
  // show, so that the count afterwards means something.
  await page.waitForTimeout(500)
  expect(await phone.windows()).toHaveLength(1)
  expect(await refusal.count()).toBe(0)

  await signInButton(page).click()
  await expect.poll(phone.windows).toHaveLength(2)
  await refuse()
  await expect(refusal).toBeVisible()
  // The start page is back.
  await expect.poll(phone.windows).toHaveLength(3)
  await refuse()
  // Three refusals, three closings, three windows: the prepared one, the one after the tap, and
  // the one for the returning start page. The last refusal must not lead to a fourth.
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.close')).toHaveLength(3)
  await page.waitForTimeout(500)
  expect(await phone.windows()).toHaveLength(3)
})

test('whoever signs in long after the provider’s page was prepared gets a new one', async ({ page }) => {
  // The clock must be replaced before the app loads, so that the app's times and timers follow it.
  await page.clock.install()
  const phone = await open(page)
  await expect.poll(phone.windows).toHaveLength(1)
  await phone.report('browserPageLoaded')
  // Reads as minutes and seconds, so twenty-one minutes pass. The first window had loaded, yet the
  // tap must open a second and show nothing until that one has loaded too.
  await page.clock.fastForward('21:00')
  await signInButton(page).click()
  await expect.poll(phone.windows).toHaveLength(2)
  expect(await phone.callsTo('CapgoInAppBrowser.show')).toEqual([])
  await phone.report('browserPageLoaded')
  await expect(page.getByText('Signing you in')).toBeVisible()
  expect(await phone.callsTo('CapgoInAppBrowser.show')).not.toEqual([])
})

test('whoever comes back by finger while the app renews their session by itself is in, and stays in', async ({
  page,
  backend,
}) => {
  const phone = await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await chooseTenant(page, 117)
  await page.addInitScript(() => {
    localStorage.setItem('splashCardShown', 'shown')
    localStorage.setItem('touchIdEnabled', 'true')
  })
  const iss = 'https://identity.example.com/tid117/v2.0/'
  const token = `Bearer ${await identityToken(iss, 'u1', 'candidate@example.com', '1h ago')}`
  backend.facts.grants.push({ token: 'r1', userId: 'u1' })
  await keepOnPhone(page, {
    idToken: { iss, token, sub: 'u1', tenantId: 117, exp: 1, scopes: [] },
    refreshTokenState: { token: 'r1', action: 'signIn', tenantId: 117 },
  })
  // The order makes the scene: renewal fails while the page loads, so the button for the finger
  // appears. Then the address is mended, and held back, so that the next request hangs while the
  // app is told that it is online.
  const mend = await breakDown(page, /idp\/token/)
  await page.goto('/')
  const byFinger = page.getByRole('button', { name: 'Sign in with your fingerprint' })
  await expect(byFinger).toBeVisible()
  await mend()
  const release = await holdBack(page, /idp\/token/)
  // Starts listening before the click, as a request that had already gone out would be missed.
  const asked = page.waitForRequest(/idp\/token/)
  await byFinger.click()
  await asked
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await page.waitForTimeout(500)
  release()
  const greeting = page.getByRole('heading', { name: /Casey/ })
  await expect(greeting).toBeVisible()
  // The app's own renewal ends later, and reads the user anew.
  await expect.poll(() => backend.callsTo(/^GET tenant\/117\/user\/u1(\?|$)/).length).toBeGreaterThan(1)
  await page.waitForTimeout(500)
  await expect(greeting).toBeVisible()
  expect(await phone.callsTo('BiometricKey.decrypt')).toEqual([])
})

for (const errorName of ['NotAllowedError', 'AccountDeleted'])
  test(`a sign-in that is refused with ${errorName} leaves the locked session of somebody else`, async ({
    page,
    backend,
  }) => {
    await page.addInitScript(() => localStorage.setItem('touchIdEnabled', 'true'))
    const iss = 'https://identity.example.com/tid117/v2.0/'
    const token = `Bearer ${await identityToken(iss, 'u2', 'associate@example.com', '8h')}`
    await keepOnPhone(page, { idToken: { iss, token, sub: 'u2', tenantId: 117, scopes: [] } })
    const phone = await open(page)
    await phone.signIn()
    // Makes sure that the other user's session is there before the refusal, as the comparison at
    // the end would otherwise prove little. The role is kept as JSON, hence the inner quotes.
    expect(await stored(page)).toMatchObject({ role: '"associate"' })
    // Playwright asks the route added last first, so this refusal comes before the routes set up
    // earlier.
    await page.route(/auth\/idp-login/, (request) => request.fulfill({ status: 403, json: { errorName } }))
    backend.facts.grants.push({ token: 'c1', userId: 'u1' })
    await phone.comeBackWith('c1')
    await expect(page.getByText(/Please sign in again|This account has been deleted/)).toBeVisible()
    await page.waitForTimeout(500)
    expect(await stored(page)).toMatchObject({ role: '"associate"', touchIdEnabled: 'true' })
    expect(backend.callsTo(/auth\/logout/)).toEqual([])
  })

test('back leads nobody who has just signed up into the sign-up form', async ({ page, backend }) => {
  const phone = await open(page, '/branches')
  await expect(page.getByRole('heading', { name: 'Branches' })).toBeVisible()
  await follow(page, '/account/sign-up')
  await signUpAtProvider(page, 'new@example.com')
  await expect.poll(phone.windows).toHaveLength(1)
  await phone.report('browserPageLoaded')
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.show')).not.toEqual([])
  backend.facts.grants.push({ token: 'c1', userId: 'u1' })
  await phone.comeBackWith('c1')
  await expect(greeting(page)).toBeVisible()
  // The history went from '/branches' over the form to the sign-in. One press must skip both.
  await phone.emit('App.backButton', { canGoBack: true })
  await expect.poll(() => route(page)).toBe('/branches')
})

/**
 * Tests further up can use this constant, since their bodies run after the whole module has been
 * evaluated.
 */
const greeting = (page: Page) => page.getByRole('heading', { name: /Casey/ })

/** Lets the first request to an address wait until the returned function is called, which can refuse it. */
const holdFirst = async (page: Page, address: RegExp) => {
  const answer = later<'granted' | 'refused'>()
  await page.route(
    address,
    async (request) => {
      // `fallback` hands the request to the routes added earlier, whereas `continue` would send it
      // past them to the network.
      if ((await answer.promise) === 'granted') return request.fallback()
      return request.fulfill({ status: 403, json: { errorName: 'NotAllowedError' } })
    },
    { times: 1 },
  )
  // `asked` travels inside an object: returned bare, the promise would be awaited together with
  // `holdFirst`, before the caller could trigger the request.
  return { asked: page.waitForRequest(address), end: answer.resolve }
}

// With 'later', the first sign-in gets its answer once the second is in. With 'meanwhile', it gets
// it while the second still waits, and the app must log out once. `as const` keeps the answers as
// literals, which `end` requires.
for (const [slow, address, answer, moment] of [
  ['the provider', /idp\/token/, 'granted', 'later'],
  ['the backend', /auth\/idp-login/, 'granted', 'later'],
  ['the backend', /auth\/idp-login/, 'refused', 'later'],
  ['the profile', /u1\/userProfile/, 'granted', 'later'],
  ['the profile', /u1\/userProfile/, 'granted', 'meanwhile'],
] as const)
  test(`whoever gives up a sign-in for which ${slow} is slow, and signs in again, is in when it is ${answer} ${moment}`, async ({
    page,
    backend,
  }) => {
    const phone = await open(page)
    const comeBackWith = (code: string) => {
      backend.facts.grants.push({ token: code, userId: 'u1' })
      return phone.comeBackWith(code)
    }
    await phone.signIn()
    const { asked, end } = await holdFirst(page, address)
    await comeBackWith('c1')
    await asked
    await follow(page, '/')
    await expect.poll(phone.windows).toHaveLength(2)
    await phone.report('browserPageLoaded')
    await signInButton(page).click()
    await expect(page.getByText('Signing you in')).toBeVisible()
    // Holds the second sign-in at the backend. A hold from the first attempt on the same address
    // is already used up, because it takes one request.
    const next = await holdFirst(page, /auth\/idp-login/)
    await comeBackWith('c2')
    await next.asked
    if (moment === 'meanwhile') {
      end(answer)
      await expect.poll(() => backend.callsTo(/auth\/logout/)).toHaveLength(1)
    }
    next.end('granted')
    await expect(greeting(page)).toBeVisible()
    // In the 'meanwhile' case the held request already has its answer, so this call changes
    // nothing.
    end(answer)
    await page.waitForTimeout(1000)
    await expect(greeting(page)).toBeVisible()
    expect(backend.callsTo(/auth\/logout/)).toHaveLength(moment === 'meanwhile' ? 1 : 0)
  })

test('whoever comes back by finger, gives up and tries again, is in', async ({ page, backend }) => {
  await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await chooseTenant(page, 117)
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  backend.facts.grants.push({ token: 'r1', userId: 'u1' })
  // Only the refresh token is kept, with no ID token beside it.
  await keepOnPhone(page, { refreshTokenState: { token: 'r1', action: 'signIn', tenantId: 117 } })
  await page.goto('/')
  const byFinger = page.getByRole('button', { name: 'Sign in with your fingerprint' })
  const { asked, end } = await holdFirst(page, /idp\/token/)
  await byFinger.click()
  await asked
  await follow(page, '/')
  await byFinger.click()
  await expect(page.getByText('Signing you in')).toBeVisible()
  // The first request is let go when the second attempt is already under way, so its answer comes
  // in the middle of that one. The later look at the greeting catches a user who is let in and
  // then put out again.
  end('granted')
  await expect(greeting(page)).toBeVisible()
  await page.waitForTimeout(500)
  await expect(greeting(page)).toBeVisible()
})
