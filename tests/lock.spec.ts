/*
 * Checks who may get back in after a session has been locked, interrupted or ended, in one tab or
 * several, by finger, by password or as a guest. leaveAlone sends the app to its idle route and
 * dismisses the goodbye, while other tests move a fake clock, which is installed before the app
 * opens so that its timers obey it. onPhone supplies a pretend phone: callsTo counts what the app
 * has asked of it, answer changes its replies in the middle of a test, and emit plays its events.
 * Who the app takes the user to be is then read from the greeting, the route and the storage.
 */
import { expect, type Page } from '@playwright/test'
import { commonPassword } from '../backend/facts/accounts.ts'
import { identityToken } from '../backend/tokens.ts'
import { chooseTenant, signIn, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { keepOnPhone, onPhone, signInAs, strongFinger } from './helpers/phone.ts'
import {
  answer,
  breakDown,
  fillNewPassword,
  goBack,
  holdBack,
  openMenu,
  press,
  proceed,
  route,
  signInButton,
  signInByForm,
  stored,
} from './helpers/steps.ts'

/** What a link, a tapped message or a typed address comes to. */
const open = (page: Page, path: string) => page.evaluate((path) => (location.hash = path), path)

/** Somebody signs in on a phone and lets their finger open the app from then on. */
const enrolFinger = async (page: Page, name: string, firstName: RegExp) => {
  const phone = await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await signInAs(page, name)
  await page.getByRole('switch').click()
  await proceed(page)
  const greeting = page.getByRole('heading', { name: firstName })
  // Waiting for the greeting gives callers a loaded home page to start from.
  await expect(greeting).toBeVisible()
  return { phone, greeting }
}

/** The app has been left alone for long. */
const leaveAlone = async (page: Page) => {
  await open(page, '/idle')
  // The filter picks the goodbye by its text, and the click expects a single button in it.
  await page.getByRole('dialog').filter({ hasText: 'signed out' }).getByRole('button').click()
}

test('after the idle lock a guest is one, and what guests are told isn’t told to the next user', async ({ page }) => {
  await signIn(page, 'associate')
  await page.goto('/#/home')
  await expect(page.getByRole('heading', { name: /Alex/ })).toBeVisible()
  await leaveAlone(page)
  await open(page, '/timesheets')
  await expect.poll(() => route(page)).toBe('/')
  // The lock is no sign-out: the role stays in storage until the user chooses to go on as a guest.
  expect(await stored(page)).toMatchObject({ role: '"associate"' })

  await page.getByRole('button', { name: 'Continue as a guest' }).click()
  await expect.poll(() => route(page)).toBe('/home')
  expect(await stored(page)).not.toHaveProperty('role')
  await open(page, '/notifications')
  const forGuests = page.getByText('Find work that suits you')
  await expect(forGuests).toBeVisible()
  await signInByForm(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/home')
  await open(page, '/notifications')
  await expect(page.getByText('Three new jobs near Toronto')).toBeVisible()
  await expect(forGuests).toHaveCount(0)
})

test('who signs in after the idle lock of somebody else gets none of their messages', async ({ page, backend }) => {
  test.slow()
  const phone = await onPhone(page, 'android')
  // Lists the push tokens registered for one user, in the order in which the backend got them.
  const registered = (id: string) =>
    backend
      .callsTo(new RegExp(`^POST .*/${id}/notifications/token`))
      .map(({ body }) => (JSON.parse(body!) as { token: string }).token)
  await signInAs(page, 'associate')
  await expect.poll(() => registered('u2')).toEqual(['push-1'])
  await leaveAlone(page)
  await signInByForm(page, 'candidate')
  // The new user's sign-in has to end the token of the locked one. Until the phone is given
  // another answer below it still hands out the old token, and registering that for u1 would break
  // the last expectation.
  await expect.poll(() => phone.callsTo('FirebaseMessaging.deleteToken')).toHaveLength(1)
  // The old one takes its time to end.
  await phone.answer('FirebaseMessaging', 'getToken', { token: 'push-2' })
  await expect.poll(() => registered('u1')).toEqual(['push-2'])
})

test('after a sign-out the next user’s messages come at once, without another push token', async ({
  page,
  backend,
}) => {
  const phone = await onPhone(page, 'android')
  // The user id is the fourth part of the path: "tenant/100/user/u2/notifications/token" splits
  // into tenant, 100, user, u2 and so on, and index 3 gives "u2".
  const registrations = () => backend.callsTo(/^POST .*\/notifications\/token/).map(({ path }) => path.split('/')[3])
  await signInAs(page, 'associate')
  await expect.poll(registrations).toEqual(['u2'])
  await openMenu(page)
  await press(page, 'Sign out')
  await answer(page, 'Yes')
  await expect(signInButton(page)).toBeVisible()
  await signInByForm(page, 'candidate')
  await expect.poll(registrations).toEqual(['u2', 'u1'])
  // The sign-out has already ended the old token, so the following sign-in must not end another.
  expect(await phone.callsTo('FirebaseMessaging.deleteToken'), 'by the sign-out').toHaveLength(1)
})

test('whoever signs in after all, while they are being made a guest, stays at the form', async ({ page }) => {
  await signIn(page, 'associate')
  await page.goto('/#/home')
  await leaveAlone(page)
  const address = /tenant\/100\/featureConfiguration$/
  // Holding the features back keeps the change to a guest unfinished while the user goes to the
  // form.
  const release = await holdBack(page, address)
  await page.getByRole('button', { name: 'Continue as a guest' }).click()
  await signInButton(page).click()
  await page.getByLabel('Email address').fill('associate@example.com')
  // The wait is set up before the release, or the response could pass unnoticed.
  const features = page.waitForResponse(address)
  release()
  await features
  // A late redirect would come about now. There is nothing to poll for when nothing should happen,
  // so the test just gives it time.
  await page.waitForTimeout(500)
  expect(route(page)).toBe('/login')
})

test('until the phone knows the finger, no door leads to the user', async ({ page, backend }) => {
  test.slow()
  // A reply with a code makes the key's check fail, so the app stays locked until the empty reply
  // further down lets it succeed.
  const phone = await onPhone(page, 'android', {
    BiometricAuthNative: strongFinger,
    BiometricKey: { decrypt: { code: 'KEY' } },
  })
  const prompts = () => phone.callsTo('BiometricKey.decrypt')
  await signInAs(page, 'associate')
  await page.getByRole('switch').click()
  await proceed(page)
  const greeting = page.getByRole('heading', { name: /Alex/ })
  await expect(greeting).toBeVisible()
  await open(page, '/faq')
  await expect(page.getByRole('button', { name: 'Working with us' })).toBeVisible()

  // Marks the end of the call log, so that the requests made by the doors can be told from those
  // of the sign-in.
  const before = backend.calls.length
  const data = { goTo: '/profile/personal-details' }
  const doors = {
    'a restart': () => page.reload(),
    back: () => page.goBack(),
    'a link': () => phone.emit('App.appUrlOpen', { url: 'https://app.example.com/home' }),
    'a message': () => phone.emit('FirebaseMessaging.notificationActionPerformed', { notification: { data } }),
    'the switch itself': () => open(page, '/account-settings/touch-id'),
  }
  // The count runs on over the doors: the first must bring it to 1, the third to 3. A door that
  // asks twice, or not at all, shows up under its own name.
  for (const [index, [door, tryIt]] of Object.entries(doors).entries()) {
    await tryIt()
    await expect.poll(prompts, door).toHaveLength(index + 1)
    await expect(signInButton(page), door).toBeVisible()
    expect(route(page), door).toBe('/')
  }
  // Takes what follows the user's id, up to a query: "user/u2/userProfile?x=1" gives "userProfile"
  // and "user/u2" gives an empty string, which ?? keeps. Paths of no user give an empty list,
  // which flatMap drops.
  const asked = backend.calls.slice(before).flatMap(({ path }) => /user\/u2\/?([^?]*)/.exec(path)?.[1] ?? [])
  // Repeats fall together in a set, so this tells which resources are asked for before the finger
  // is known, not how often. Any other one, such as the user's timesheets, would fail here.
  expect(new Set(asked)).toEqual(new Set(['', 'userProfile', 'featureConfiguration', 'phone-1/token']))
  // Failed checks must not switch the finger off.
  expect(await stored(page)).toMatchObject({ touchIdEnabled: 'true' })

  await phone.answer('BiometricKey', 'decrypt', {})
  // The address has to come through the check whole, with its query.
  await open(page, '/job?tab=1')
  await expect(page.getByRole('tab', { selected: true })).toBeVisible()
  expect(route(page)).toBe('/job?tab=1')

  // With a finger that is accepted nobody has to dismiss the goodbye, so this goes to the idle
  // route directly and not through leaveAlone.
  await open(page, '/idle')
  await expect(greeting).toBeVisible()
  // Counted over the whole test: neither the restart nor a lock may load the features of a guest
  // in between.
  expect(backend.callsTo(/^GET tenant\/100\/featureConfiguration/), 'the features stay the user’s').toHaveLength(1)

  await phone.answer('BiometricKey', 'decrypt', { code: 'KEY' })
  await leaveAlone(page)
  // The log-out fails from here on, and the user has to become a guest all the same.
  await breakDown(page, /auth\/logout/)
  const farewell = page.waitForRequest(/auth\/logout/)
  await page.getByRole('button', { name: 'Continue as a guest' }).click()
  await farewell
  await expect.poll(() => route(page)).toBe('/home')
  await expect(greeting).toHaveCount(0)
  expect(await stored(page)).not.toHaveProperty('role')
})

test('an app left alone for hours locks before the message that wakes it, which opens after the check', async ({
  page,
}) => {
  const { phone, greeting } = await enrolFinger(page, 'associate', /Alex/)
  const question = page.getByRole('button', { name: 'Working with us' })
  // The page below the message's page depends on the order. If the phone wakes first, the lock
  // replaces the questions page and going back leads home; if the message comes first, the
  // questions page is still there.
  for (const [index, { order, below }] of [
    { order: 'the phone wakes first: the goodbye takes the place of the page', below: greeting },
    { order: 'the message comes first', below: question },
  ].entries()) {
    await open(page, '/faq')
    await question.click()
    await page.evaluate((wakesFirst) => {
      const { now } = Date
      // Moves the time on by an hour (3,600,000 ms) without running any timers, so the app can
      // notice only by looking at the time. The second round wraps the function of the first and
      // adds another hour.
      Date.now = () => now() + 3_600_000
      const message = { notification: { data: { goTo: '/profile/personal-details' } } }
      const steps = [
        () => document.dispatchEvent(new Event('visibilitychange')),
        () => window.phone.emit('FirebaseMessaging.notificationActionPerformed', message),
      ]
      // Both events are sent without a pause between them, so the app can't wait for a reply to
      // one before the other arrives.
      for (const step of wakesFirst ? steps : steps.toReversed()) step()
    }, index === 0)
    // A lock and a message that coincide cost one check, so the total is 1 after the first round
    // and 2 after the second.
    await expect.poll(() => phone.callsTo('BiometricKey.decrypt'), order).toHaveLength(index + 1)
    await expect(page.getByLabel('First name'), order).toHaveValue('Alex')
    await page.goBack()
    await expect(below, order).toBeVisible()
  }
})

test('an app that locks in the background asks for the finger once it is in front', async ({ page }) => {
  const { phone, greeting } = await enrolFinger(page, 'associate', /Alex/)
  const show = (isHidden: boolean) =>
    page.evaluate((isHidden) => {
      // The property has to be configurable, or it couldn't be redefined with the other value when
      // the app comes to the front again. Setting it tells nobody, hence the event.
      Object.defineProperty(document, 'hidden', { configurable: true, value: isHidden })
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }))
    }, isHidden)
  await show(true)
  await open(page, '/idle')
  await expect(page.getByRole('dialog').filter({ hasText: 'signed out' })).toBeVisible()
  // Leaves time for a prompt that must not come while the app is hidden.
  await page.waitForTimeout(500)
  expect(await phone.callsTo('BiometricKey.decrypt')).toEqual([])
  await show(false)
  await expect(greeting).toBeVisible()
  expect(await phone.callsTo('BiometricKey.decrypt')).toHaveLength(1)
})

test('a finger that rests on the sensor opens the app for a while, not for ever', async ({ page }) => {
  await page.clock.install()
  const { phone, greeting } = await enrolFinger(page, 'associate', /Alex/)
  // The pretend finger is accepted at once, so each lock opens again by itself. The second round
  // shows that the idle time starts afresh after a check.
  for (const checks of [1, 2]) {
    await page.clock.fastForward('31:00')
    await expect.poll(() => phone.callsTo('BiometricKey.decrypt')).toHaveLength(checks)
    await expect(greeting).toBeVisible()
  }
})

/** Opens an outside page in a window above the app. */
const openPayStubs = async (page: Page) => {
  const phone = await onPhone(page, 'ios')
  await signInAs(page, 'linked')
  await openMenu(page)
  await page.getByRole('button', { name: 'My information' }).click()
  await page.getByRole('button', { name: 'Pay stubs' }).click()
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.openWebView')).toHaveLength(1)
  // Once the window reports its page as loaded, the app puts its script there, which is collected
  // below.
  await phone.emit('CapgoInAppBrowser.browserPageLoaded', { id: 'window-1' })
  const scripts = await phone.callsTo('CapgoInAppBrowser.executeScript')
  return {
    closed: () => phone.callsTo('CapgoInAppBrowser.close'),
    /** The app's page stands in for the one in the window, and runs what the app has put there. */
    fillIn: async () => {
      // Supplies the channel through which a page in the window reports to the app, and passes its
      // messages on with the window's id.
      await page.evaluate(() => {
        const postMessage = (message: object) =>
          window.phone.emit('CapgoInAppBrowser.messageFromWebview', { id: 'window-1', ...message })
        Object.assign(window, { mobileApp: { postMessage } })
      })
      await page.addScriptTag({ content: String(scripts.at(-1)!.code) })
      // The event bubbles, so a listener higher up in the document hears it as well.
      await page.evaluate(() => document.body.dispatchEvent(new Event('input', { bubbles: true })))
    },
    tapMessage: () =>
      phone.emit('FirebaseMessaging.notificationActionPerformed', { notification: { data: { goTo: '/branches' } } }),
  }
}

test('an outside page above the app stays while it is in use, and closes when the app locks beneath it', async ({
  page,
}) => {
  await page.clock.install()
  const { closed, fillIn } = await openPayStubs(page)
  // Twenty minutes, an entry and twenty more make forty since the window opened, but only twenty
  // since it was last used, so it stays. Eleven more make 31, and it closes.
  await page.clock.fastForward('20:00')
  await fillIn()
  await page.clock.fastForward('20:00')
  expect(await closed()).toEqual([])
  await page.clock.fastForward('11:00')
  await expect.poll(closed).toMatchObject([{ id: 'window-1' }])
})

test('a tapped message closes an outside page above its own', async ({ page }) => {
  const { closed, tapMessage } = await openPayStubs(page)
  await tapMessage()
  await expect.poll(closed).toMatchObject([{ id: 'window-1' }])
})

test('a tapped message closes no outside page that has been filled in', async ({ page }) => {
  const { closed, fillIn, tapMessage } = await openPayStubs(page)
  await fillIn()
  await tapMessage()
  // The route shows that the message has been dealt with. Without this wait, finding the window
  // open could just mean that the app hadn't got to it yet.
  await expect.poll(() => route(page)).toBe('/branches')
  expect(await closed()).toEqual([])
})

test('a finger that was added since opens nothing, whichever button asks for it', async ({ page, backend }) => {
  const phone = await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await chooseTenant(page, 117)
  // Runs before the app's own scripts at each load, so the app finds the mark already set.
  await page.addInitScript(() => localStorage.setItem('splashCardShown', 'shown'))
  const iss = 'https://identity.example.com/tid117/v2.0/'
  const token = `Bearer ${await identityToken(iss, 'u1', 'candidate@example.com')}`
  // The backend has to know this refresh token, because the same one is placed on the phone below
  // as part of a ready session.
  backend.facts.grants.push({ token: 'r1', userId: 'u1' })
  await keepOnPhone(page, {
    idToken: { iss, token, sub: 'u1', tenantId: 117, exp: Date.now() / 1000 + 3600, scopes: [] },
    refreshTokenState: { token: 'r1', action: 'signIn', tenantId: 117 },
  })
  await page.goto('/#/account-settings/touch-id')
  await page.getByRole('switch').click()
  await proceed(page)
  await expect.poll(async () => (await stored(page)).touchIdEnabled).toBe('true')

  // A cancelled check still leaves the finger on offer, whereas a change of the enrolled fingers,
  // set below, has to withdraw the offer.
  await phone.answer('BiometricKey', 'decrypt', { code: 'CANCELLED' })
  await open(page, '/')
  const byFinger = page.getByRole('button', { name: 'Sign in with your fingerprint' })
  await expect(byFinger).toBeVisible()
  await phone.answer('BiometricKey', 'hasChanged', { hasChanged: true })
  await byFinger.click()
  await expect(byFinger).toHaveCount(0)
  await page.getByRole('button', { name: 'Continue as a guest' }).click()
  await expect.poll(() => route(page)).toBe('/home')
  // The offer must not return either when the user comes back to the start page as a guest.
  await open(page, '/')
  await expect(signInButton(page)).toBeVisible()
  await expect(byFinger).toHaveCount(0)
  // The phone's general prompt must not have been used as a way round the key, neither when
  // switching on nor when signing in.
  expect(await phone.callsTo('BiometricAuthNative.internalAuthenticate')).toEqual([])
})

// The two values lie on either side of half an hour: after 29 minutes the session comes back with
// the network, after 31 it doesn't.
for (const [minutes, comesBack] of [
  [29, true],
  [31, false],
] as const)
  test(`whom an outage of ${minutes} minutes has made a guest ${comesBack ? 'returns' : 'must sign in'}`, async ({
    page,
  }) => {
    await page.clock.install()
    await signIn(page, 'associate')
    await page.route(/\/user\/u2/, (request) => request.abort())
    await page.goto('/')
    await expect(signInButton(page)).toBeVisible()
    await page.clock.fastForward(`${minutes}:00`)
    // The outage ends without a reload, so it is the event below that has to prompt the app to try
    // again.
    await page.unroute(/\/user\/u2/)
    await page.evaluate(() => dispatchEvent(new Event('online')))
    // The test for the key gives true or false, so one expectation covers both the session that
    // returns and the one that is dropped.
    await expect.poll(async () => 'idToken' in (await stored(page))).toBe(comesBack)
    await expect(page.getByRole('heading', { name: /Alex/ })).toHaveCount(comesBack ? 1 : 0)
    await expect(signInButton(page)).toHaveCount(comesBack ? 0 : 1)
  })

test('the tabs of a browser are left alone, and opened again, together', async ({ page, context }) => {
  // The fake clock holds for the whole browser context, so the second tab goes by the same time.
  await page.clock.install()
  await signInAs(page, 'associate')
  const greeting = page.getByRole('heading', { name: /Alex/ })
  await expect(greeting).toBeVisible()
  const forgotten = await context.newPage()
  await forgotten.goto('/#/profile')
  const name = forgotten.getByRole('link', { name: 'Alex Tremblay' }).first()
  await expect(name).toBeVisible()
  // An hour passes in steps of twenty minutes, with the mouse moved in one tab only. The other tab
  // is untouched for sixty minutes and must stay open nevertheless.
  for (let touches = 0; touches < 3; touches++) {
    await page.clock.fastForward('20:00')
    await page.mouse.move(touches, 0)
  }
  await expect(name).toBeVisible()
  await page.reload()
  await expect(greeting).toBeVisible()

  // Now no tab is touched for 31 minutes, so both lock, and one sign-in has to open both.
  await page.clock.fastForward('31:00')
  for (const tab of [page, forgotten]) await expect(tab.getByRole('dialog')).toContainText('signed out')
  await signInByForm(page, 'associate')
  await expect(forgotten.getByRole('heading', { name: /Alex/ })).toBeVisible()
  await expect(greeting).toBeVisible()
})

test('a phone that could not check its owner without network does so when that returns', async ({ page }) => {
  const { phone, greeting } = await enrolFinger(page, 'associate', /Alex/)
  // The phone's token can't be fetched, so the lock has nothing to check a finger against and must
  // not ask for one yet.
  const mend = await breakDown(page, /phone-1\/token/)
  await leaveAlone(page)
  expect(await phone.callsTo('BiometricKey.decrypt')).toHaveLength(0)
  await mend()
  // Nobody presses anything here: the return of the network alone has to bring up the check and
  // open the app.
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await expect(greeting).toBeVisible()
})

test('whoever signs in by password before the phone can ask for a finger is asked for none', async ({ page }) => {
  const { phone } = await enrolFinger(page, 'associate', /Alex/)
  // The check is stuck on its first request while the password gets the user in. Its late answer
  // must then neither prompt nor lead away from the page.
  const release = await holdBack(page, /phone-1\/token/)
  await leaveAlone(page)
  await signInByForm(page, 'associate')
  await expect.poll(() => route(page)).toBe('/home')
  await open(page, '/contact-us')
  const answer = page.waitForResponse(/phone-1\/token/)
  release()
  await answer
  await page.waitForTimeout(500)
  expect(route(page)).toBe('/contact-us')
  expect(await phone.callsTo('BiometricKey.decrypt')).toHaveLength(0)
})

test('the page of a locked user’s message opens for nobody else', async ({ page }) => {
  const { phone } = await enrolFinger(page, 'associate', /Alex/)
  await phone.answer('BiometricKey', 'decrypt', { code: 'KEY' })
  await leaveAlone(page)
  const message = { notification: { data: { goTo: '/timesheets' } } }
  await phone.emit('FirebaseMessaging.notificationActionPerformed', message)
  // Makes sure that the page was remembered at all, or the greeting below would prove nothing.
  await expect.poll(async () => (await stored(page)).attemptedPath).toBe('/timesheets')
  await signInByForm(page, 'candidate')
  // The home page greets the other user, so the remembered page was left aside.
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
})

test('a page that was asked for before a sign-in opens also where somebody else’s session has ended', async ({
  page,
}) => {
  await onPhone(page, 'android')
  await signInAs(page, 'associate')
  // Waits until the first user's push token is on record, so that somebody else's traces are on
  // the phone when the candidate signs in.
  await expect.poll(async () => (await stored(page)).pushTokenOwner).toBe('u2')
  await leaveAlone(page)
  await press(page, 'Continue as a guest')
  await expect.poll(() => route(page)).toBe('/home')
  // Unlike in the test above, the page is asked for after the session has ended, by a guest. It
  // belongs to whoever signs in next and has to open.
  await open(page, '/timesheets')
  await expect.poll(() => route(page)).toBe('/')
  await signInByForm(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/timesheets')
})

test('a page that isn’t for the user asks for no second finger', async ({ page }) => {
  const { phone, greeting } = await enrolFinger(page, 'candidate', /Casey/)
  await open(page, '/job/s1/details')
  // The page is refused after a check, and the way home from there must not cost another.
  await expect.poll(() => phone.callsTo('BiometricKey.decrypt')).toHaveLength(1)
  await expect(greeting).toBeVisible()
})

test('whoever signs in while an outage keeps the last user away stays signed in after it', async ({ page }) => {
  await signIn(page, 'associate')
  await page.route(/\/user\/u2/, (request) => request.abort())
  await page.goto('/')
  await expect(signInButton(page)).toBeVisible()
  await signInByForm(page, 'candidate')
  const greeting = page.getByRole('heading', { name: /Casey/ })
  await expect(greeting).toBeVisible()
  await page.unroute(/\/user\/u2/)
  // The network's return could bring the first user's session back. The reload then shows whose
  // session the storage holds.
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await page.reload()
  await expect(greeting).toBeVisible()
})

test('whoever signs out, or in as somebody else, does so in every tab of a browser', async ({ page, context }) => {
  await signInAs(page, 'associate')
  const other = await context.newPage()
  await other.goto('/#/profile')
  await expect(other.getByRole('link', { name: 'Alex Tremblay' }).first()).toBeVisible()
  await leaveAlone(page)
  await signInByForm(page, 'candidate')
  await expect(other.getByRole('heading', { name: /Casey/ })).toBeVisible()
  // Opening the profile anew shows whether the second tab has also let go of the data of the user
  // before.
  await open(other, '/profile')
  await expect(other.getByRole('link', { name: 'Casey Moreau' }).first()).toBeVisible()
  await leaveAlone(page)
  await page.getByRole('button', { name: 'Continue as a guest' }).click()
  await expect(signInButton(other)).toBeVisible()
})

test('a tab that is still asking for its user when another signs in opens for that one', async ({ page, context }) => {
  await signInAs(page, 'associate')
  await expect(page.getByRole('heading', { name: /Alex/ })).toBeVisible()
  const other = await context.newPage()
  const answer = later<void>()
  // Only the second tab's request for its user is delayed; the first tab works as usual.
  await other.route(/\/user\/u2$/, (request) => answer.promise.then(() => request.fallback()))
  // Listening starts together with the navigation, so the request can't be missed, and the test
  // goes on once that tab is in the middle of asking.
  await Promise.all([other.waitForRequest(/\/user\/u2$/), other.goto('/')])
  await leaveAlone(page)
  await signInByForm(page, 'candidate')
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
  // The answer about the first user arrives after another has signed in. It must neither open the
  // tab for the first nor overwrite the stored role.
  answer.resolve()
  await expect(other.getByRole('heading', { name: /Casey/ })).toBeVisible()
  expect(await stored(page)).toMatchObject({ role: '"candidate"' })
})

test('while an outage makes the user a guest, nobody switches the lock off', async ({ page }) => {
  await signIn(page, 'associate')
  // Switches the lock on in storage before the app starts, as if the user had done so earlier.
  await page.addInitScript(() => localStorage.setItem('touchIdEnabled', 'true'))
  await page.route(/\/user\/u2/, (request) => request.abort())
  await page.goto('/#/account-settings/touch-id')
  await expect(signInButton(page)).toBeVisible()
  await expect(page.getByRole('switch')).toHaveCount(0)
})

// The ways to leave the form for a new password without saving. The question mark in the last one
// changes more than the hash, so the browser loads the app anew.
for (const [door, tryIt] of Object.entries({
  'its way back': goBack,
  'a link': (page: Page) => open(page, '/profile'),
  'a reload': (page: Page) => page.reload(),
  'a restart': (page: Page) => page.goto('/?'),
}))
  test(`${door} leads past no password that has run out`, async ({ page, backend }) => {
    await chooseTenant(page)
    await signInByForm(page, 'newpassword')
    await expect(page.getByRole('button', { name: 'Save password' })).toBeVisible()
    // The history's state outlives a reload, so the old password must not be handed from page to
    // page in it.
    expect(await page.evaluate(() => JSON.stringify(history.state))).not.toContain(commonPassword)
    await tryIt(page)
    // The half-finished session has to be ended at the backend too, and just once.
    await expect.poll(() => backend.callsTo(/^POST auth\/logout/)).toHaveLength(1)
    await expect(signInButton(page)).toBeVisible()
    expect(route(page)).toBe('/')
    const left = await stored(page)
    for (const key of ['role', 'idToken']) expect(left).not.toHaveProperty(key)
    // Nor does anybody read of an error.
    await page.waitForTimeout(500)
    expect(await page.getByText('Missing required parameters').count()).toBe(0)
  })

test('a password that has run out is renewed while another tab is open for guests, which follows then', async ({
  page,
  context,
}) => {
  await chooseTenant(page)
  await page.goto('/#/login')
  const other = await context.newPage()
  await other.goto('/#/branches')
  await expect(other.getByRole('heading', { name: 'Branches' })).toBeVisible()
  await signInByForm(page, 'newpassword')
  await expect(page.getByRole('button', { name: 'Save password' })).toBeVisible()
  // The tab follows no user yet: the sign-in of the other one is unfinished until the new password
  // is saved.
  await open(other, '/faq')
  await expect(signInButton(other)).toBeVisible()
  await fillNewPassword(page, 'Fresh-start-1')
  await page.getByRole('button', { name: 'Save password' }).click()
  for (const tab of [page, other]) await expect(tab.getByText(/Good .* Pat/)).toBeVisible()
})

for (const path of ['/', '/branches'])
  test(`whoever steps back to ${path} from a password that has run out is a guest there`, async ({ page }) => {
    await chooseTenant(page)
    await page.goto(`/#${path}`)
    // The page has to be on show before the sign-in, so that the way back has somewhere to lead.
    await expect(page.getByRole('heading').first()).toBeVisible()
    await signInByForm(page, 'newpassword')
    await expect(page.getByRole('button', { name: 'Save password' })).toBeVisible()
    await page.goBack()
    await expect.poll(() => route(page)).toBe(path)
    // Polled, because the role may be cleared only after the route has changed.
    await expect.poll(() => stored(page)).not.toHaveProperty('role')
  })
