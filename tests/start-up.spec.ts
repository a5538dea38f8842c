/*
 * Starts the app in the conditions a phone can meet: a first start, a kept session, a silent or
 * failing network, a missing bundle, a full or damaged storage. A test prepares the browser's
 * storage and the backend's facts, lays routes that delay or fail requests, opens the page, and
 * then looks at the screen, the stored values and the recorded calls. Preparation comes before the
 * page is opened, because the app reads these things as it starts. Tests about time install a fake
 * clock and hold answers with promises, so the order of events is fixed by the test.
 */
import { expect, type Page, type Route } from '@playwright/test'
import { chooseTenant, signIn, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { followSystemBrowser, onPhone, signInAs } from './helpers/phone.ts'
import { pickFrench, route, signInButton, signInByForm, stored } from './helpers/steps.ts'

const brand = (page: Page, tenantId: number) => page.locator(`.app--theme${tenantId}`)
/**
 * Cuts off the backend alone; the page and its bundles still load. The route sits on the context,
 * so lifting it takes the context's unroute with the same pattern.
 */
const goOffline = (page: Page) => page.context().route(/\/rwmBackend\//, (route) => route.abort())

test('the first start offers the countries; a choice restarts the app in that brand', async ({ page, backend }) => {
  await page.goto('/')
  const country = page.getByRole('link', { name: 'United States' })
  await expect(country.getByRole('img', { name: 'Flag' })).toHaveJSProperty('complete', true)
  // Before any choice the app runs on the features of tenant 100, asked for once.
  expect(backend.callsTo(/^GET tenant\/100\/featureConfiguration/)).toHaveLength(1)
  await country.click()
  await expect(brand(page, 101)).toBeVisible()
  await expect(country).toBeHidden()
  expect(await stored(page)).toMatchObject({ tenantId: '101', selectedTenantId: '101' })

  // The number of texts is taken when the network has come to rest. A text still on its way would
  // otherwise be counted after the reload and look like a second fetch.
  await page.waitForLoadState('networkidle')
  const texts = backend.callsTo(/^GET i18n/).length
  await page.reload()
  await expect(brand(page, 101)).toContainText(/\w/)
  expect(backend.callsTo(/^GET i18n/), 'the texts are on the phone').toHaveLength(texts)
})

test('a country that is chosen in one tab is that of every tab', async ({ page, context }) => {
  await chooseTenant(page)
  await page.goto('/#/login')
  // The first tab must be running in the old brand before the other one chooses; otherwise it
  // could simply start with the new country instead of following it.
  await expect(brand(page, 100)).toContainText(/\w/)
  const other = await context.newPage()
  await other.goto('/#/account-settings/change-country-region')
  await other.getByRole('link', { name: 'United States' }).click()
  for (const tab of [other, page]) await expect(brand(tab, 101)).toContainText(/\w/)
})

test('a signed-in user confirms a change of country, which signs them out', async ({ page, backend }) => {
  await signIn(page, 'candidate')
  await page.goto('/#/account-settings/change-country-region')
  const spain = page.getByRole('link', { name: 'Spain' })
  await spain.click()
  await page.getByRole('button', { name: 'Stay here' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByRole('link', { name: 'Canada' }), 'the present one').toHaveCount(0)
  // Turning the dialog down must leave the session alone; the same count is taken again after the
  // confirmation, where it becomes one.
  expect(backend.callsTo(/logout/)).toHaveLength(0)
  await spain.click()
  await page.getByRole('button', { name: 'Change' }).click()
  await expect(brand(page, 174)).toBeVisible()
  expect(backend.callsTo(/logout/)).toHaveLength(1)
  expect(await stored(page)).not.toHaveProperty('role')
})

test('a list of countries that comes empty signs nobody out', async ({ page, backend }) => {
  // An empty list is a valid answer, not a failed request, so the app has to notice by its content
  // that there is nothing to choose from.
  await page.route(/brands\/Halvex/, (request) => request.fulfill({ json: [] }))
  await signIn(page, 'candidate')
  await page.goto('/#/account-settings/change-country-region')
  await expect(page.getByRole('button', { name: 'Reload' })).toBeVisible()
  expect(backend.callsTo(/logout/)).toHaveLength(0)
})

test('a new version of the texts replaces those on the phone', async ({ page, backend }) => {
  const { config } = backend.facts.configuration.find(({ feature }) => feature === 'Localization')!
  // Changes the object in place, because it is the one inside the backend's facts; a fresh object
  // in this variable would not reach them.
  Object.assign(config, { i18nVersion: '1' })
  await chooseTenant(page)
  const common = () => backend.callsTo(/^GET i18n\/en-US\/common/).length
  // The counts add up over the rounds. The first start fetches the texts, the second finds version
  // 1 on the phone and stays at one, and version 2 brings the count to two.
  for (const { version, fetched } of [
    { version: '1', fetched: 1 },
    { version: '1', fetched: 1 },
    { version: '2', fetched: 2 },
  ]) {
    Object.assign(config, { i18nVersion: version })
    await page.goto('/')
    // The sign-in button shows that the start has come as far as drawing its texts, so the count
    // is not taken too early.
    await expect(signInButton(page)).toBeVisible()
    expect(common(), version).toBe(fetched)
  }
})

test('a restored session asks for user, profile and features, and opens the screen', async ({ page, backend }) => {
  await signIn(page, 'candidate')
  await page.goto('/#/timesheets')
  await expect(brand(page, 100)).toContainText(/\w/)
  await expect(page).toHaveURL(/#\/timesheets$/)
  // The empty ending stands for the user itself. The pattern demands a question mark or the end of
  // the path after it, so ^GET tenant/100/user/u1 does not also count the calls for profile and
  // features.
  for (const end of ['', '/userProfile', '/featureConfiguration'])
    expect(backend.callsTo(new RegExp(`^GET tenant/100/user/u1${end}(\\?|$)`)), end || 'user').toHaveLength(1)
  // A restored user gets the features of the user; asking for those of a guest first would be a
  // wasted call.
  expect(backend.callsTo(/^GET tenant\/100\/featureConfiguration/)).toHaveLength(0)
})

for (const { name, tenantId, lifetime } of [
  { name: 'an expired session that nothing can renew', tenantId: 100, lifetime: '1h ago' },
  { name: "another tenant's session", tenantId: 101, lifetime: '8h' },
])
  test(`${name} makes the user a guest, without a word`, async ({ page, backend }) => {
    await signIn(page, 'candidate', { tenantId, lifetime })
    // Runs before the app on each load and fixes the chosen tenant at 100. The session of tenant
    // 101 thus belongs to a tenant that is not the chosen one, while the expired session fails by
    // its age.
    await page.addInitScript(() => localStorage.setItem('selectedTenantId', '100'))
    await page.goto('/#/timesheets')
    await expect(page).toHaveURL(/#\/$/)
    const { idToken, role, attemptedPath } = await stored(page)
    // toEqual passes over undefined properties, so this demands that token and role are gone and
    // that the wanted path is kept.
    expect({ idToken, role, attemptedPath }).toEqual({ attemptedPath: '/timesheets' })
    expect(backend.callsTo(/\/user\//)).toHaveLength(0)
    await expect(page.getByRole('alert')).toHaveCount(0)
  })

test('a user who is gone starts as a guest, with the features of one', async ({ page, backend }) => {
  await signIn(page, 'candidate')
  // Empties the array in place, so the session on the phone is still in date but names a user that
  // the backend no longer has.
  backend.facts.accounts.splice(0)
  await page.goto('/')
  await expect(brand(page, 100)).toContainText(/\w/)
  expect(await stored(page)).not.toHaveProperty('idToken')
  expect(backend.callsTo(/^GET tenant\/100\/featureConfiguration/)).toHaveLength(1)
})

// The stays flag separates failures that say nothing about the session from answers that reject
// it. The former keep the session for a later attempt, the latter end it.
for (const { name, fail, stays } of [
  { name: 'a silent network', fail: (request: Route) => request.abort(), stays: true },
  { name: 'a backend under repair', fail: (request: Route) => request.fulfill({ status: 503 }), stays: true },
  { name: 'a refusal', fail: (request: Route) => request.fulfill({ status: 403 }), stays: false },
  {
    name: 'a session that has ended by the backend’s clock alone',
    fail: (request: Route) =>
      request.fulfill({
        status: 401,
        json: { errorName: 'AuthAzureIdpPayloadVerificationError', frameworkError: 'JwtTokenExpiredError' },
      }),
    stays: false,
  },
])
  test(`${name} makes the user a guest${stays ? ' until it is over' : ' for good'}`, async ({ page, backend }) => {
    await signIn(page, 'candidate')
    await page.route(/\/user\/u1/, fail)
    await page.goto('/#/profile')
    await expect(signInButton(page)).toBeVisible()
    // Finds the first request for a guest's features, the moment the app goes on as a guest. It
    // gives -1 until then, and slice(-1) would look at the last call alone, hence the poll before
    // the slice.
    const asGuest = () => backend.calls.findIndex(({ path }) => path.startsWith('tenant/100/featureConfiguration'))
    await expect.poll(asGuest).toBeGreaterThan(-1)
    // From that moment on no request may carry the token of the user.
    expect(backend.calls.slice(asGuest()).filter(({ headers }) => headers.authorization)).toEqual([])
    expect(await stored(page)).not.toHaveProperty('role')
    const tryAgain = () => page.evaluate(() => dispatchEvent(new Event('online')))
    // Tries once while the failure still stands, and waits for the guest's features to be
    // answered, so that this attempt is over before the route is lifted. The listener is set up
    // together with the event, or a quick answer could be missed.
    if (stays) await Promise.all([page.waitForResponse(/tenant\/100\/featureConfiguration$/), tryAgain()])
    await page.unroute(/\/user\/u1/)
    // With the failure gone, the same event brings the kept session back; a session that was
    // rejected must not return.
    await tryAgain()
    if (stays) await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
    else expect(await stored(page)).not.toHaveProperty('idToken')
  })

test('a single failure signs nobody out', async ({ page }) => {
  await signIn(page, 'associate')
  // The pattern ends at the user, so profile and features are unaffected, and one abort leaves the
  // repeated request free to succeed.
  await page.route(/\/user\/u2$/, (request) => request.abort(), { times: 1 })
  await page.goto('/')
  await expect(aGreeting(page)).toBeVisible()
})

test('a deleted account is confirmed on the next start, once', async ({ page }) => {
  await chooseTenant(page)
  await page.addInitScript(() => {
    // Init scripts run on the reload as well. The guard plants the message only while no
    // tenantAlias is stored, so the second load does not get it anew and can show that it was used
    // up.
    if (!localStorage.getItem('tenantAlias'))
      localStorage.setItem('hasAccountDeletedMessage', 'Fait : compte supprimé.')
  })
  await page.goto('/')
  const message = page.getByRole('alert').filter({ hasText: 'Fait : compte supprimé.' })
  await expect(message).toBeVisible()
  await page.reload()
  // Waits for the restarted app to be drawn; before that, the absence of the message would prove
  // nothing.
  await expect(signInButton(page)).toBeVisible()
  await expect(message).toHaveCount(0)
})

test('a first start without network says so, and its button starts again', async ({ page }) => {
  await goOffline(page)
  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible()
  await page.context().unroute(/\/rwmBackend\//)
  await page.getByRole('button', { name: 'Reload' }).click()
  await expect(page.getByRole('heading', { name: 'Where do you want to work?' })).toBeVisible()
})

test('a later start without network has its texts, and its features once the network returns', async ({ page }) => {
  await chooseTenant(page)
  await page.goto('/#/login')
  const button = signInButton(page)
  await expect(button).toBeVisible()
  await goOffline(page)
  await page.reload()
  await expect(button).toBeVisible()
  // The wait begins before the event is sent, since the request may go out at once.
  const answer = page.waitForRequest(/featureConfiguration/)
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await answer
})

/**
 * Has to stand above the table that follows, which reads it while the file loads. Tests further up
 * use it as well, but only when they run, after the whole file has been loaded.
 */
const aGreeting = (page: Page) => page.getByRole('heading', { name: /Alex/ })
const isMentioned = (page: Page, text: string) => page.getByText(text).first()

// A row says what an earlier start left on the phone, what is shown while the backend is silent,
// and what is shown once it answers. The user waits as a guest and is then greeted; the guest sees
// the same French button both times, from the texts on the phone.
for (const { name, remember, words, comesLater } of [
  {
    name: 'a first start',
    words: (page: Page) => isMentioned(page, 'This page could not be loaded.'),
    comesLater: (page: Page) => isMentioned(page, 'Where do you want to work?'),
  },
  {
    name: 'a guest’s later start',
    remember: async (page: Page) => {
      await chooseTenant(page)
      await page.goto('/')
      await pickFrench(page)
      await expect(isMentioned(page, 'Se connecter')).toBeVisible()
    },
    words: (page: Page) => isMentioned(page, 'Se connecter'),
    comesLater: (page: Page) => isMentioned(page, 'Se connecter'),
  },
  {
    name: 'a user’s later start',
    remember: async (page: Page) => {
      await signInAs(page, 'associate')
      await expect(aGreeting(page)).toBeVisible()
    },
    words: signInButton,
    comesLater: aGreeting,
  },
])
  test(`${name} on a silent network goes on without it, and takes what comes later`, async ({ page }) => {
    // The clock is replaced before the first page loads, so that the timers of the app hang on it.
    await page.clock.install()
    await remember?.(page)
    const answers = later<void>()
    // Laid after the earlier start, which needed a working network. Held requests are not lost:
    // when the promise resolves, they fall back to the backend.
    await page.route(/\/rwmBackend\//, (route) => answers.promise.then(() => route.fallback()))
    const asked = page.waitForRequest(/featureConfiguration/)
    // The question mark makes the address differ in more than its hash from where the earlier
    // start ended, so the page is loaded and not merely moved to another route.
    await page.goto('/?')
    // The clock may jump only once the app is waiting for an answer; a jump before that would pass
    // before its timers are set.
    await asked
    await page.clock.fastForward(15_000)
    await expect(words(page)).toBeVisible()
    answers.resolve()
    await expect(comesLater(page)).toBeVisible()
  })

test('a slow network is waited for as long as it answers', async ({ page, backend }) => {
  await signIn(page, 'associate')
  await page.clock.install()
  const [first, others] = [later<void>(), later<void>()]
  // Splits the answers in two: the tenant's own record comes first, everything else later.
  await page.route(/\/rwmBackend\//, (route) =>
    (route.request().url().endsWith('/tenant/100') ? first : others).promise.then(() => route.fallback()),
  )
  const asked = page.waitForRequest(/userProfile/)
  await page.goto('/')
  await asked
  await page.clock.fastForward(10_000)
  first.resolve()
  // The first answer must have been taken in before the clock moves again. The two jumps make 20
  // seconds, more than the 15 after which a silent network is given up above, but no more than 10
  // pass without an answer.
  await expect.poll(() => stored(page)).toHaveProperty('tenantRecord')
  await page.clock.fastForward(10_000)
  others.resolve()
  await expect(aGreeting(page)).toBeVisible()
  // Features of a guest would mean that the start had given up on the user in between.
  expect(backend.callsTo(/^GET tenant\/100\/featureConfiguration/), 'as a guest').toHaveLength(0)
})

test('a screen that breaks leads to the error page, whose button brings the app back', async ({ page, backend }) => {
  const tenant = backend.facts.tenants.find(({ id }) => id === 101)!
  const { record } = tenant
  // Takes the record from a tenant in the list of countries, so that drawing the list fails; the
  // cast gets the null past the type. The record is put back before the button is pressed, as the
  // new start has to succeed.
  tenant.record = null as never
  await page.goto('/')
  const reload = page.getByRole('button', { name: 'Reload' })
  await expect(reload).toBeVisible()
  tenant.record = record
  await reload.click()
  await expect(page.getByRole('heading', { name: 'Where do you want to work?' })).toBeVisible()
})

test('a start that breaks off says so', async ({ page }) => {
  await page.addInitScript(() => {
    // Replaced on the prototype, so local and session storage both refuse to write.
    Storage.prototype.setItem = () => {
      throw new Error('The phone is full')
    }
  })
  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible()
})

test('the screen that is left stays until the next one is there, and tells that it takes long', async ({ page }) => {
  await chooseTenant(page)
  const seen = later<void>()
  await page.route(/LoginScreen-.*js/, async (route) => {
    await seen.promise
    await route.continue()
  })
  await page.goto('/#/password/forgot')
  const field = page.getByLabel('Email')
  await expect(field).toBeVisible()
  // Changes the hash inside the running page, as goto would add its own waiting while the bundle
  // is held.
  await page.evaluate(() => (location.hash = '/login'))
  await expect(page.getByRole('progressbar')).toBeVisible()
  // The old field and the progress bar have to be visible together: the screen is not cleared
  // while the next one is on its way.
  await expect(field).toBeVisible()
  seen.resolve()
  await expect(signInButton(page)).toBeVisible()
})

test('a bundle that is gone after an update loads the page anew, once', async ({ page }) => {
  await chooseTenant(page)
  let misses = 0
  // misses++ gives 0 for the first request, which is aborted, and 1 or more from then on, which go
  // through. The new load therefore finds the bundle.
  await page.route(/LoginScreen-.*js/, (route) => (misses++ ? route.continue() : route.abort()))
  await page.goto('/#/login')
  await expect(signInButton(page)).toBeVisible()
  await page.unroute(/LoginScreen-.*js/)

  await page.route(/password-.*js/, (route) => route.abort())
  // Clears what the first part of the test left in the session storage, so the second part begins
  // without a trace of that reload.
  await page.evaluate(() => sessionStorage.clear())
  await page.goto('/#/password/forgot')
  // This bundle stays missing, so loading anew does not help; the app must stop at the error page
  // and not reload in a circle.
  await expect(page.getByRole('button', { name: 'Reload' })).toBeVisible()
  await page.goBack()
  await expect(signInButton(page), 'another page draws itself').toBeVisible()
})

for (const part of [/PickerField-.*js/, /DatePicker-.*js/])
  test(`so does a part of a form that is gone: ${part}`, async ({ page }) => {
    await signIn(page, 'associate')
    await page.route(part, (route) => route.abort(), { times: 1 })
    await page.goto('/#/documents/add-new-document')
    await expect(page.getByRole('group').first()).toBeVisible()
  })

test('a sign-in whose last part is gone succeeds on the new page', async ({ page }) => {
  await chooseTenant(page)
  await page.route(/webapi-.*js/, (route) => route.abort(), { times: 1 })
  await signInByForm(page, 'candidate')
  // The empty password shows that the page has been loaded anew. Without this wait the second
  // sign-in could type into the page that is about to go.
  await expect(page.getByLabel('Password', { exact: true })).toHaveValue('')
  await signInByForm(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/home')
})

test('a new version proves itself to the phone before anybody has answered', async ({ page }) => {
  const phone = await onPhone(page, 'android')
  // The handler neither answers nor passes the request on, so each call to the backend stays open
  // for the whole test.
  await page.route(/\/rwmBackend\//, () => undefined)
  await page.goto('/')
  await expect.poll(() => phone.callsTo('LiveUpdate.ready')).toHaveLength(1)
})

test('an app left alone signs its user out and says goodbye', async ({ page, backend }) => {
  const security = backend.facts.configuration.find(({ feature }) => feature === 'Security')!
  // Spreads the existing settings, so that the timeout alone changes.
  security.config = { ...security.config, slidingTimeout: 1 }
  await signIn(page, 'candidate')
  await page.goto('/#/timesheets')
  // The goodbye page comes before the start page, and both addresses are waited for in that order.
  await expect(page).toHaveURL(/#\/idle$/)
  await expect(page).toHaveURL(/#\/$/)
  expect(await stored(page)).not.toHaveProperty('idToken')
  const notice = page.getByRole('dialog').filter({ hasText: 'signed out' })
  await notice.getByRole('button').click()
  await expect(notice).toBeHidden()
  await page.reload()
  // The notice must not come back after a new start, which can be judged only once the screen is
  // there.
  await expect(signInButton(page)).toBeVisible()
  await expect(notice).toBeHidden()
})

test('an app that the backend finds too old leads to the store', async ({ page, backend }) => {
  // Set against the installed 2.9.12, this shows that the parts are compared as numbers: 10 is
  // more than 9, whereas as text "2.1" would come before "2.9" and the app would pass for the
  // newer one.
  backend.facts.tenants.find(({ id }) => id === 100)!.latestVersion = '2.10.0'
  const opened = await followSystemBrowser(page, /play\.google\.com/)
  await onPhone(page, 'android', {
    App: { getInfo: { version: '2.9.12', id: 'com.example.lumo4.t100' } },
  })
  await chooseTenant(page)
  await page.goto('/')
  await page.getByRole('button', { name: 'Update' }).click()
  // The list fills when the app opens the system browser, hence the poll. The id in the address is
  // the one the phone reports for the app.
  await expect.poll(() => opened).toEqual(['https://play.google.com/store/apps/details?id=com.example.lumo4.t100'])
})

test('a start reads past what the phone has kept only in part', async ({ page }) => {
  await chooseTenant(page)
  await page.addInitScript(() => {
    // The word "undefined" is not valid JSON, so parsing one of these values as it stands would
    // throw. The loop runs on each load before the app reads its storage.
    for (const key of ['role', 'i18nConfig', 'idToken', 'refreshTokenState', 'lumo4_100_en-US-home'])
      localStorage.setItem(key, 'undefined')
  })
  await page.goto('/')
  await expect(signInButton(page)).toBeVisible()
})
