/*
 * Runs the app in a browser that poses as a phone, and checks what it asks of the device and of
 * the backend. A test first calls `onPhone` with a platform and, where needed, answers for native
 * plugins, and only then signs in or chooses a tenant as a guest. From there it steers the page,
 * while `phone.answer` changes an answer and `phone.emit` sends an event from the device. Results
 * are read from recorded plugin calls, backend calls, the route and stored values. That a call is
 * absent is checked after something else has shown that its moment has passed.
 */
import { KeychainAccess } from '@aparajita/capacitor-secure-storage'
import { expect } from '@playwright/test'
import { chooseTenant, test } from './helpers/backend.ts'
import { onPhone, signInAs, strongFinger } from './helpers/phone.ts'
import {
  breakDown,
  chooseFile,
  fillNewPassword,
  holdSaves,
  openMenu,
  press,
  proceed,
  route,
  signInButton,
  signInByForm,
  stored,
} from './helpers/steps.ts'

/**
 * In the iPhone test these answers lead to the face page after sign-in, where `strongFinger` leads
 * Android to the finger page.
 */
const face = { checkBiometry: { isAvailable: true, strongBiometryIsAvailable: true, biometryType: 2 } }

test('Android: the finger enrolled at sign-in opens the app, until another one is added', async ({ page, backend }) => {
  const phone = await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await signInAs(page, 'associate')
  await expect.poll(() => route(page)).toBe('/account-settings/touch-id')
  // This is read without polling, so the registration for push messages must have reached the
  // backend by the time the route has changed.
  const [registration] = backend.callsTo(/^POST tenants\/100\/users\/u2\/notifications\/token/)
  expect(JSON.parse(registration!.body!)).toEqual({ token: 'push-1', platform: 'android' })

  await page.getByRole('switch').click()
  await proceed(page)
  await expect.poll(() => route(page)).toBe('/home')
  // The token sent here, `enrolled-1`, is the one that the phone is asked to decrypt at the next
  // start, so both ends of the enrolment are compared through the same value.
  const [enrolment] = backend.callsTo(/^PATCH .*user\/u2\/token/)
  expect(JSON.parse(enrolment!.body!)).toEqual({ deviceId: 'phone-1', token: 'enrolled-1' })
  expect(await stored(page)).toMatchObject({ touchIdEnabled: 'true' })
  // The expected number is counted from the backend's own facts, so it follows the sample data.
  // The last call to the badge is compared because earlier ones may have set another count.
  const unread = backend.facts.notifications.filter(({ userId }) => userId === 'u2').length
  await expect.poll(async () => (await phone.callsTo('Badge.set')).at(-1)).toEqual({ count: unread })

  // The app ends before it starts at its first page, where it would open itself at once.
  await page.goto('about:blank')
  // Coming from `/#/home`, this address would differ only behind the hash, and the browser would
  // keep the running app. From the blank page it loads the app anew.
  await page.goto('/#/')
  await expect(page.getByRole('heading', { name: /Alex/ })).toBeVisible()
  // `toMatchObject` compares the length of an array too, so this also proves that the new start
  // asked for the finger exactly once.
  expect(await phone.callsTo('BiometricKey.decrypt')).toMatchObject([
    { keyName: 'com.halvex.lumo4/associate@example.com', token: 'enrolled-1' },
  ])

  await phone.answer('BiometricKey', 'decrypt', { code: 'KEY' })
  // Only the hash changes, so the app runs on and its recorded calls are kept: the one decryption
  // from the start becomes two below.
  await page.evaluate(() => (location.hash = '/'))
  await expect(signInButton(page)).toBeVisible()
  await expect.poll(() => phone.callsTo('BiometricKey.decrypt')).toHaveLength(2)
  // The route is checked after the second decryption has been asked for. Before that, staying at
  // `/` would prove nothing.
  expect(route(page)).toBe('/')
})

test('the switch for the finger is closed while it is being saved', async ({ page }) => {
  await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await signInAs(page, 'associate')
  // The save is held before the button is pressed. Without that the page could be at `/home`
  // before the closed switch is seen.
  const release = await holdSaves(page, /user\/u2\/token/)
  await page.getByRole('switch').click()
  await proceed(page)
  await expect(page.getByRole('switch')).toBeDisabled()
  release()
  await expect.poll(() => route(page)).toBe('/home')
})

test('a new enrolment counts once the backend has it, and until then no finger does', async ({ page }) => {
  await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await signInAs(page, 'associate')
  await page.getByRole('switch').click()
  await proceed(page)
  await expect.poll(async () => (await stored(page)).touchIdEnabled).toBe('true')
  await page.goto('/#/account-settings/touch-id')
  const mend = await breakDown(page, /user\/u2\/token/)
  // The switch is still on from the first enrolment, so proceeding without touching it enrols
  // again, this time against a backend that fails.
  await proceed(page)
  await expect(page.getByText('Network error')).toBeVisible()
  await expect(page.getByRole('switch')).toBeChecked()
  // The switch and the stored value differ on purpose: the page keeps showing what the user wants,
  // while the store says that no finger counts until the backend has accepted the new enrolment.
  expect((await stored(page)).touchIdEnabled).toBe('false')
  await mend()
  await proceed(page)
  await expect.poll(async () => (await stored(page)).touchIdEnabled).toBe('true')
})

test('a finger that is enrolled after a password that had run out belongs to its user', async ({ page }) => {
  const phone = await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await signInAs(page, 'newpassword')
  await fillNewPassword(page, 'Fresh-start-1')
  await page.getByRole('button', { name: 'Save password' }).click()
  await page.getByRole('switch').click()
  await proceed(page)
  // The key name ends in the user's address. The session came about through a new password and not
  // the usual sign-in, and the address must be known here all the same.
  const enrolled = { keyName: 'com.halvex.lumo4/newpassword@example.com' }
  await expect.poll(() => phone.callsTo('BiometricKey.encrypt')).toMatchObject([enrolled])
})

test('after a session that has ended by itself the finger still opens its user’s next one', async ({ page }) => {
  // Triples the time limit, as the test goes through two sign-ins and an enrolment.
  test.slow()
  const phone = await onPhone(page, 'android', { BiometricAuthNative: strongFinger })
  await signInAs(page, 'associate')
  await page.getByRole('switch').click()
  await proceed(page)
  const greeting = page.getByRole('heading', { name: /Alex/ })
  await expect(greeting).toBeVisible()
  const json = { errorName: 'AuthAzureIdpPayloadVerificationError', frameworkError: 'JwtTokenExpiredError' }
  // `times: 1` lets just one request fail as expired. The requests of the second sign-in reach the
  // backend again, otherwise that session would end as well.
  await page.route(/\/user\/u2\//, (request) => request.fulfill({ status: 401, json }), { times: 1 })
  await page.evaluate(() => (location.hash = '/job'))
  await expect(signInButton(page)).toBeVisible()
  // The name has a capital letter here, yet the key name expected below is the lower-case one from
  // the enrolment. A different spelling at sign-in must not lose the finger.
  await signInByForm(page, 'Associate')
  await expect(greeting).toBeVisible()
  await page.evaluate(() => (location.hash = '/'))
  const enrolled = { keyName: 'com.halvex.lumo4/associate@example.com', token: 'enrolled-1' }
  await expect.poll(() => phone.callsTo('BiometricKey.decrypt')).toMatchObject([enrolled])
  await expect(greeting).toBeVisible()
})

test('iPhone: a changed face opens nothing, and no prompt asks for it', async ({ page, backend }) => {
  const phone = await onPhone(page, 'ios', {
    BiometricAuthNative: face,
    FirebaseMessaging: { requestPermissions: { receive: 'denied' } },
  })
  await signInAs(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/account-settings/face-id')
  // Notifications were denied above, so no token may be registered. On Android the same sign-in
  // sends one.
  expect(backend.callsTo(/notifications\/token/)).toEqual([])
  await page.getByRole('switch').click()
  await proceed(page)
  await expect.poll(() => route(page)).toBe('/home')
  // Unlike on Android, switching the face on sends no enrolment to the backend, although the
  // switch is found on afterwards.
  expect(backend.callsTo(/^PATCH .*user\/u1\/token/)).toEqual([])
  await page.evaluate(() => (location.hash = '/account'))
  await page.getByRole('link', { name: /Face recognition/ }).click()
  await expect(page.getByRole('switch')).toBeChecked()

  await phone.answer('BiometricKey', 'hasChanged', { hasChanged: true })
  await page.evaluate(() => (location.hash = '/'))
  await expect(signInButton(page)).toBeVisible()
  // Waits until the app has asked whether the face has changed. The empty list of prompts on the
  // next line would otherwise pass before the app had got that far.
  await expect.poll(() => phone.callsTo('BiometricKey.hasChanged')).toHaveLength(1)
  expect(await phone.callsTo('BiometricAuthNative.internalAuthenticate')).toEqual([])
  expect(route(page)).toBe('/')
})

test('the number on the icon asks nobody whether the app may notify', async ({ page }) => {
  const phone = await onPhone(page, 'ios', { Badge: { checkPermissions: { display: 'prompt' } } })
  await signInAs(page, 'candidate')
  // The permission must have been looked up first, so that the missing `Badge.set` is a decision
  // of the app and not a matter of time.
  await expect.poll(() => phone.callsTo('Badge.checkPermissions')).not.toEqual([])
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
  expect(await phone.callsTo('Badge.set')).toEqual([])
})

test('a check-in waits for the exact place, the list of branches takes what the phone knows', async ({
  page,
  backend,
}) => {
  const { config } = backend.facts.configuration.find(({ feature }) => feature === 'checkIn')!
  // Changes the object inside the backend's facts in place, before sign-in, so the app reads the
  // setting as already switched on.
  Object.assign(config!, { enableCheckInOutGeolocation: true })
  const phone = await onPhone(page, 'android')
  await signInAs(page, 'associate')
  await expect.poll(() => route(page)).toBe('/home')
  // A function and not a promise, so that each poll asks the phone for its calls again.
  const questions = () => phone.callsTo('Geolocation.getCurrentPosition')
  await page.evaluate(() => (location.hash = '/branches'))
  // The times are milliseconds: the list of branches waits up to 30 seconds and accepts a position
  // up to 10 minutes old.
  await expect.poll(questions).toEqual([{ timeout: 30_000, maximumAge: 600_000 }])
  await page.evaluate(() => (location.hash = '/job/check-in/s1'))
  await press(page, 'Check in')
  await expect.poll(questions).toHaveLength(2)
  // `toEqual` would refuse a `maximumAge` here, so the check-in can't be given a remembered
  // position. Index 1 is the second question, as the first came from the branches.
  expect((await questions())[1]).toEqual({ timeout: 30_000, enableHighAccuracy: true })
})

test('a phone without push services is offered the finger all the same', async ({ page }) => {
  const noPush = { getToken: { code: 'UNAVAILABLE' } }
  await onPhone(page, 'android', { FirebaseMessaging: noPush, BiometricAuthNative: strongFinger })
  await signInAs(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/account-settings/touch-id')
})

test('tokens lie in the secure storage only', async ({ page }) => {
  const phone = await onPhone(page, 'android')
  await signInAs(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/home')
  const [kept] = await phone.callsTo('SecureStorage.internalSetItem')
  // The data handed to the secure storage contains the user's id in readable form, which shows
  // that it is this user's token that was kept there.
  expect(kept?.data).toContain('"sub":"u1"')
  expect(kept?.access, 'can be read while an iPhone is locked').toBe(KeychainAccess.afterFirstUnlock)
  expect(await stored(page)).not.toHaveProperty('idToken')
  // The reload clears the app's memory, so the greeting can come back only from what was stored.
  await page.reload()
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
})

test('whom the phone can’t remember at the start is back as soon as it can', async ({ page }) => {
  const phone = await onPhone(page, 'android', { SecureStorage: { internalGetItem: { code: 'osError' } } })
  await signInAs(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/home')
  await page.goto('about:blank')
  await page.goto('/#/')
  await expect(signInButton(page)).toBeVisible()
  await phone.answer('SecureStorage', 'internalGetItem', {})
  // The page is not loaded again: the event that a browser sends when an app returns to the front
  // makes it try once more. It bubbles as the real one does.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })))
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
})

test('a tapped message and a link open their screens, and the keyboard makes room', async ({ page }) => {
  const phone = await onPhone(page, 'android')
  await chooseTenant(page)
  await page.goto('/#/login')
  await expect(page.getByLabel('Email address')).toBeVisible()
  await phone.emit('Keyboard.keyboardDidShow')
  await expect(page.locator('.feature #placeholder')).toHaveCSS('height', '240px')
  await phone.emit('Keyboard.keyboardDidHide')
  // A count of zero means that the element is gone, not merely hidden.
  await expect(page.locator('#placeholder')).toHaveCount(0)

  const message = { goTo: '/notifications' }
  await phone.emit('FirebaseMessaging.notificationReceived', { notification: { data: message } })
  // A message that just arrives leaves the user where they are. The same data opens its screen
  // once the message is tapped.
  expect(route(page)).toBe('/login')
  await phone.emit('FirebaseMessaging.notificationActionPerformed', { notification: { data: message } })
  await expect.poll(() => route(page)).toBe('/notifications')
  // What stands behind the hash of such a link becomes the query of the route. In the link further
  // down the hash already holds a whole route, which is taken as it is.
  await phone.emit('App.appUrlOpen', { url: 'https://app.example.com/password/reset#tenantId=100&code=u1' })
  await expect.poll(() => route(page)).toBe('/password/reset?tenantId=100&code=u1')
  await phone.emit('App.appUrlOpen', { url: 'https://app.example.com/#/password/forgot' })
  await expect.poll(() => route(page)).toBe('/password/forgot')
})

test('the payroll opens above the app in the brand’s colours, without the last user’s cookies', async ({ page }) => {
  const phone = await onPhone(page, 'android')
  await signInAs(page, 'linked')
  await openMenu(page)
  await page.getByRole('button', { name: 'My information' }).click()
  await page.getByRole('button', { name: 'Pay stubs' }).click()
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.openWebView')).toHaveLength(1)
  const [options] = await phone.callsTo('CapgoInAppBrowser.openWebView')
  expect(options).toMatchObject({
    url: 'https://payroll.example.com/start?app=lumo4',
    toolbarColor: '#da291c',
    clearCookiesOnOpen: true,
  })
  // The script is run in answer to this event, so it is looked for only after the page in the
  // window has reported itself loaded.
  await phone.emit('CapgoInAppBrowser.browserPageLoaded', { id: 'window-1' })
  const [script] = await phone.callsTo('CapgoInAppBrowser.executeScript')
  expect(script?.code).toContain('cookieChoiceInfo')
})

test('on a phone the examples of a long document open in the app that reads PDFs, its links above it, and it stays on its page', async ({
  page,
}) => {
  // A locator is looked up anew at each use, so this one serves both documents below.
  const title = page.getByRole('heading', { level: 1 })
  const phone = await onPhone(page, 'android')
  await signInAs(page, 'newhire')
  await expect.poll(() => route(page)).toBe('/home')
  await page.goto('/#/onboarding/client-forms-cvs-manual')
  await page.getByRole('button', { name: '3. A look around' }).click()
  await page.getByRole('link', { name: 'Example of the home page' }).click()
  await expect.poll(() => phone.callsTo('FileOpener.open')).toHaveLength(1)
  const [file] = await phone.callsTo('Filesystem.writeFile')
  expect(file!.path).toBe('opened/ExampleOfFieldgrassHomePage-2.pdf')
  // The file is handed over as base64 text. Decoding it and looking for `%PDF` at its start shows
  // that a real document was written, not an error page.
  expect(Buffer.from(String(file!.data), 'base64').toString()).toMatch(/^%PDF/)
  await expect(title).toHaveText('3. A look around')

  await page.goto('/#/onboarding/paperwork-ny-addendum')
  await page.getByRole('button', { name: 'Reporting harassment' }).click()
  const url = 'https://conduct.example.com/report'
  await page.getByRole('link', { name: url }).click()
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.openWebView')).toMatchObject([{ url }])
  const mail = page.getByRole('link', { name: 'complaints@example.com' })
  await expect(mail).toHaveAttribute('href', 'mailto:complaints@example.com')
  await expect(title).toHaveText('Reporting harassment')
})

// The loop registers one test per platform. The platform is part of the title because Playwright
// refuses two tests with the same title in a file.
for (const platform of ['android', 'ios'] as const)
  test(`${platform}: a file from the phone's own chooser, the only one, arrives with its name`, async ({
    page,
    backend,
  }) => {
    const everywhere = { android: true, iOS: true, web: true }
    const sources = backend.facts.configuration.find(({ feature }) => feature === 'UploadDocument')!
    Object.assign(sources.config!, { showDropbox: everywhere, showOneDrive: everywhere, showGoogleDrive: everywhere })
    // The code of a store's button is fetched where that is offered.
    const stores: string[] = []
    // Listens before the app is loaded, so that no early request is missed.
    page.on('request', (request) => /(dropbox|Drive)-/.test(request.url()) && stores.push(request.url()))
    await onPhone(page, platform)
    await signInAs(page, 'candidate')
    await expect.poll(() => route(page)).toBe('/home')
    await page.goto('/#/profile/cv-cover-letter')
    await page.getByRole('button', { name: 'Replace your CV' }).click()
    // An apostrophe, quotes and accented letters are what a file name loses most easily on its way
    // through a picker or an upload.
    const name = 'John’s "Kovačević" Résumé.pdf'
    await chooseFile(page, name)
    await expect(page.getByText(name)).toBeVisible()
    expect(stores).toEqual([])
  })

test('a job can be shared, and whoever thinks better of it closes the sheet', async ({ page }) => {
  const faults: string[] = []
  // A cancelled share must be caught by the app. Left uncaught, it would arrive here as a page
  // error.
  page.on('pageerror', ({ message }) => faults.push(message))
  const phone = await onPhone(page, 'android', { Share: { share: { code: 'CANCELED' } } })
  await chooseTenant(page)
  await page.goto('/#/application/job-description/j1')
  await page.getByRole('button', { name: 'Share' }).click()
  await expect.poll(() => phone.callsTo('Share.share')).toHaveLength(1)
  expect(faults).toEqual([])
})

test('a closed chat joins the earlier ones', async ({ page, backend }) => {
  const phone = await onPhone(page, 'ios')
  await signInAs(page, 'associate')
  await page.getByRole('button', { name: 'Chat' }).click()
  await page.getByRole('button', { name: 'Start a chat' }).click()
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.openWebView')).toHaveLength(1)
  // The text is changed after the chat has opened, so it can be seen only if closing the window
  // makes the app fetch the list again.
  backend.facts.chats[0]!.description = 'Where are my gloves?'
  await phone.emit('CapgoInAppBrowser.closeEvent', { id: 'window-1' })
  await expect(page.getByText('Where are my gloves?')).toBeVisible()
})

const update = { bundleId: '2', url: 'https://updates.example.com/2.zip', checksum: 'c', signature: 's' }

test('a guest gets an update for the next start', async ({ page, backend }) => {
  const phone = await onPhone(page, 'android')
  backend.facts.update = update
  await chooseTenant(page)
  await page.goto('/#/')
  await expect.poll(() => phone.callsTo('LiveUpdate.setNextBundle')).toEqual([{ bundleId: '2' }])
  expect(await phone.callsTo('LiveUpdate.downloadBundle')).toEqual([update])
  // A guest's running app is not restarted: the bundle is set for the next start and nothing more.
  expect(await phone.callsTo('LiveUpdate.reload')).toEqual([])
})

test('an update that has failed on this phone isn’t fetched again', async ({ page, backend }) => {
  const phone = await onPhone(page, 'android', { LiveUpdate: { getBlockedBundles: { bundleIds: ['2'] } } })
  backend.facts.update = update
  await chooseTenant(page)
  // Until the phone has been asked, this page only waits.
  await page.goto('/#/home')
  await expect(page.getByRole('heading').first()).toBeVisible()
  expect(await phone.callsTo('LiveUpdate.downloadBundle')).toEqual([])
  // The list is read as a whole because the order of calls matters here, which `callsTo` doesn't
  // show for two different methods.
  const calls = await page.evaluate(() => window.phone.calls.map(({ method }) => method))
  expect(calls.indexOf('LiveUpdate.ready'), 'which tells the phone of the failure').toBeLessThan(
    calls.indexOf('LiveUpdate.getBlockedBundles'),
  )
})

test('a signed-in user is asked, signed out, and back in the new version', async ({ page, backend }) => {
  const phone = await onPhone(page, 'android')
  await signInAs(page, 'candidate')
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
  // Set after the first sign-in, so that the reload is what finds the update.
  backend.facts.update = update
  await page.reload()
  const install = page.getByRole('button', { name: 'Install' })
  await expect(install).toBeVisible()
  // Whoever has agreed isn't signed out for nothing.
  await breakDown(page, /update\?/)
  // Asking for updates fails from here on, so installing has to work with the update that was
  // found before the question was shown.
  await install.click()
  await expect.poll(() => phone.callsTo('LiveUpdate.reload')).toHaveLength(1)
  expect(backend.callsTo(/logout/)).toHaveLength(1)
  expect(await stored(page)).not.toHaveProperty('role')
})
