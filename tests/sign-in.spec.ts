/*
 * Walks through signing in by the app's own form, together with what surrounds it: refused and
 * late answers, new passwords, the links sent by mail, and signing out. The tests act as a user
 * would and then compare the route, the browser's storage and the calls the backend has counted.
 * Where order matters, a route holds a reply on a promise, the user moves on, and the reply is let
 * go afterwards. What such a late answer may still change is the point of those cases.
 */
import { expect, type Page, type Route } from '@playwright/test'
import { chooseTenant, signIn, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { onPhone } from './helpers/phone.ts'
import {
  answer,
  confirmPassword,
  fillNewPassword,
  follow,
  press,
  route,
  signInButton,
  signInByForm,
  stored,
} from './helpers/steps.ts'

test('an own account signs in and goes on to where it was kept from', async ({ page, backend }) => {
  await chooseTenant(page)
  // The page needs a session, so the app leads to the start and has to remember where the user
  // wanted to go.
  await page.goto('/#/timesheets')
  await expect(page).toHaveURL(/#\/$/)
  await signInByForm(page, 'candidate')
  await expect(page).toHaveURL(/#\/timesheets$/)
  const memory = await stored(page)
  // The entries differ in form: the role is stored as JSON, quotes included, the address as bare
  // text.
  expect(memory).toMatchObject({ role: '"candidate"', emailAddress: 'candidate@example.com' })
  expect(backend.callsTo(/^GET tenant\/100\/user\/u1\/featureConfiguration/)).toHaveLength(1)
})

test('after a sign-in, back leads past the form', async ({ page }) => {
  await chooseTenant(page)
  await page.goto('/#/mega-menu')
  await signInByForm(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/home')
  // Had the sign-in left its form in the history, back would show that instead of the menu.
  await page.goBack()
  await expect.poll(() => route(page)).toBe('/mega-menu')
})

test('a sign-in outlasts a single failure, and leads nobody away who has gone on meanwhile', async ({ page }) => {
  const reply = later<void>()
  await page.route(/auth\/login/, (request) => reply.promise.then(() => request.fallback()))
  // The request for the user fails once, so the sign-in gets through only if the app asks again.
  await page.route(/user\/u1$/, (request) => request.abort(), { times: 1 })
  await chooseTenant(page)
  await signInByForm(page, 'candidate')
  // Changing the hash moves within the running app; a load would abandon the sign-in under way.
  await page.evaluate(() => (location.hash = '/branches'))
  await expect(page.getByRole('heading', { name: 'Branches' })).toBeVisible()
  const features = page.waitForResponse(/u1\/featureConfiguration/)
  reply.resolve()
  await features
  await expect.poll(async () => (await stored(page)).role).toBe('"candidate"')
  await page.evaluate(() => (location.hash = '/home'))
  await expect(page.getByText(/Good .* Casey/)).toBeVisible()
  // Back from home shows where the user had been left: at the branches, as the sign-in didn't move
  // them.
  await page.goBack()
  await expect.poll(() => route(page)).toBe('/branches')
})

for (const { way, leave } of [
  { way: 'by the phone’s back key', leave: (page: Page) => page.goBack() },
  { way: 'to a forgotten password', leave: (page: Page) => press(page, 'Forgot your password?') },
])
  test(`whoever has left ${way} while signing in finds the form again, and is led home by the first answer`, async ({
    page,
    backend,
  }) => {
    const reply = later<void>()
    await page.route(/auth\/login/, (request) => reply.promise.then(() => request.fallback()))
    await chooseTenant(page)
    await page.goto('/#/branches')
    await signInByForm(page, 'candidate')
    await leave(page)
    await expect(signInButton(page)).toBeHidden()
    // The page for a forgotten password lies one step beyond the form, so back returns to it.
    // After the phone's back key the form is no longer behind the user and has to be opened by its
    // address.
    await (way.includes('password') ? page.goBack() : page.goto('/#/login'))
    await expect(page.getByRole('heading', { name: 'Sign in' })).toBeVisible()
    reply.resolve()
    await expect.poll(() => route(page)).toBe('/home')
    // The form found again belongs to the same attempt: one login call serves both visits.
    expect(backend.callsTo(/login-nam/)).toHaveLength(1)
  })

/**
 * No refusal means that the held request goes on to the backend and gets its normal answer.
 */
const [granted, deleted] = [undefined, { status: 401, json: { errorName: 'AccountDeleted' } }]

for (const [late, refusal, next] of [
  ['success', granted, 'somebody else'],
  ['success', granted, 'a guest'],
  ['word of a deleted account', deleted, 'somebody else'],
] as const)
  test(`the late ${late} of a sign-in changes nothing for whoever has gone on as ${next}`, async ({ page }) => {
    const [reply, address] = [later<void>(), /auth\/login-nam/]
    const end = (request: Route) => (refusal ? request.fulfill(refusal) : request.fallback())
    // `times: 1` holds the candidate's login alone; the associate's later one passes at once.
    await page.route(address, (request) => reply.promise.then(() => end(request)), { times: 1 })
    await chooseTenant(page)
    const [asked, answered] = [page.waitForRequest(address), page.waitForResponse(address)]
    await signInByForm(page, 'candidate')
    await asked
    await follow(page, '/')
    if (next === 'a guest') await press(page, 'Continue as a guest')
    else await signInByForm(page, 'associate')
    await expect.poll(() => route(page)).toBe('/home')
    reply.resolve()
    await answered
    // Gives the late answer half a second to show an effect, since the absence of one can't be
    // waited for.
    await page.waitForTimeout(500)
    expect(route(page)).toBe('/home')
    // A guest has no role in storage, and an associate keeps the one of their own sign-in; the
    // candidate's must not take the place of either.
    expect((await stored(page)).role).toBe(next === 'a guest' ? undefined : '"associate"')
  })

test('why a sign-in was refused can still be read after a look at another page', async ({ page }) => {
  await chooseTenant(page)
  await signInByForm(page, 'candidate', 'wrong')
  const reason = page.getByRole('alert')
  await expect(reason).toContainText("don't belong together")
  await press(page, 'Forgot your password?')
  await expect(reason).toBeHidden()
  await page.goBack()
  await expect(reason).toContainText("don't belong together")
})

test('a wrong password keeps the form, and the sixth locks the account', async ({ page, backend }) => {
  await chooseTenant(page)
  await signInByForm(page, 'candidate', 'wrong')
  await expect(page.getByRole('alert')).toContainText("don't belong together")
  await expect(page.getByLabel('Email address')).toHaveValue('candidate@example.com')
  // The attempt above was the first, so the loop adds the second to the sixth. Waiting for the
  // count, which is 2 after the first pass, keeps a click from coming before the previous call has
  // arrived. The alert is read after a seventh click.
  for (let tries = 2; tries <= 6; tries++) {
    await signInButton(page).click()
    await expect.poll(() => backend.callsTo(/login-nam/)).toHaveLength(tries)
  }
  await signInButton(page).click()
  await expect(page.getByRole('alert')).toContainText('locked')
})

test("a backend that fails doesn't blame the password", async ({ page }) => {
  await chooseTenant(page)
  // An aborted request brings no answer at all, whereas a wrong password is refused by the
  // backend. The message has to tell the two apart.
  await page.route('**/login-nam', (request) => request.abort())
  await signInByForm(page, 'candidate')
  await expect(page.getByRole('alert').filter({ hasText: "Signing in doesn't work right now" })).toBeVisible()
})

test('an unconfirmed address gets its email again, and the form back as it was', async ({ page, backend }) => {
  await chooseTenant(page)
  await signInByForm(page, 'unconfirmed')
  await page.getByRole('button', { name: 'Send the email again' }).click()
  await expect(page.getByText('We have sent the email again')).toBeVisible()
  expect(backend.callsTo(/generate-confirmation-mail/)).toHaveLength(1)
  await page.getByRole('button', { name: 'Back to sign-in' }).click()
  await expect(page.getByLabel('Email address')).toHaveValue('unconfirmed@example.com')
})

test('a password that has run out is renewed before going on', async ({ page, backend }) => {
  await chooseTenant(page)
  await signInByForm(page, 'newpassword')
  await expect(page).toHaveURL(/force-update/)
  const save = page.getByRole('button', { name: 'Save password' })
  await fillNewPassword(page, 'Fresh-start-1', 'Fresh-start-2')
  // Leaves the field, as a user going on would, so that the mismatch can be reported while the
  // button stays off.
  await page.getByLabel('New password, once more').blur()
  await expect(page.getByText("The passwords don't match")).toBeVisible()
  await expect(save).toBeDisabled()
  // A changed password is judged against its confirmation anew.
  await page.getByLabel('New password', { exact: true }).fill('Fresh-start-2')
  await save.click()
  await expect(page).toHaveURL(/#\/home$/)
  expect(backend.callsTo(/^POST auth\/update-password/)).toHaveLength(1)
})

test('a forgotten password is reset by the link of the email', async ({ page, backend }) => {
  await chooseTenant(page)
  await page.goto('/#/password/forgot')
  await page.getByLabel('Email address').fill('candidate@example.com')
  await page.getByRole('button', { name: 'Send the link' }).click()
  await expect(page.getByText('Check your inbox')).toBeVisible()
  await page.getByRole('button', { name: 'Send it again' }).click()
  await expect(page.getByRole('link', { name: 'Back to sign-in' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Send it again' })).toBeHidden()
  expect(backend.callsTo(/forgot-password/)).toHaveLength(2)

  // The code stands in the address as a%2Bb== and must be sent just so. Decoding it would give
  // a+b==, which is a different string.
  await page.goto('/#/password/reset?tenantId=100&code=a%2Bb==')
  await fillNewPassword(page, 'Fresh-start-1')
  await page.getByRole('button', { name: 'Save password' }).click()
  await expect.poll(() => backend.callsTo(/reset-password/)).toHaveLength(1)
  expect(JSON.parse(backend.callsTo(/reset-password/)[0]!.body!)).toMatchObject({ resetCode: 'a%2Bb==' })
})

test('whoever has set a new password finds a fresh sign-in form with their address', async ({ page, backend }) => {
  await chooseTenant(page)
  await signInByForm(page, 'candidate', 'wrong')
  const refusal = page.getByRole('alert')
  await expect(refusal).toBeVisible()
  await press(page, 'Forgot your password?')
  // The form before it has a field of the same name.
  await expect(page.getByRole('button', { name: 'Send the link' })).toBeVisible()
  await page.getByLabel('Email address').fill('candidate@example.com')
  await press(page, 'Send the link')
  await expect(page.getByText('Check your inbox')).toBeVisible()
  // As on a phone, where the app that is open takes the link.
  await follow(page, backend.facts.mails.at(-1)!.link.replace('#', '?'))
  await fillNewPassword(page, 'Fresh-start-1')
  await press(page, 'Save password')
  await expect.poll(() => route(page)).toBe('/login')
  await expect(page.getByLabel('Email address')).toHaveValue('candidate@example.com')
  await expect(refusal).toBeHidden()
})

for (const { where, open } of [
  { where: 'a mail app’s own browser', open: (page: Page, link: string) => page.goto(link) },
  {
    where: 'an app that has just been installed',
    open: async (page: Page, link: string) => {
      const phone = await onPhone(page, 'android')
      await page.goto('/')
      // Waiting for this question shows that the app is running and has no country yet when the
      // link comes in.
      await expect(page.getByRole('heading', { name: 'Where do you want to work?' })).toBeVisible()
      await phone.emit('App.appUrlOpen', { url: `https://app.example.com${link}` })
    },
  },
])
  test(`in ${where} the link of a mail opens in the country whose mail it is`, async ({ page, backend }) => {
    await open(page, '/password/reset#tenantId=174&code=u1')
    await fillNewPassword(page, 'Fresh-start-1')
    await press(page, 'Save password')
    await expect(page.getByLabel('Email address'), 'the form of that country').toBeVisible()
    const [reset] = backend.callsTo(/reset-password/)
    // No tenant has been chosen in this test, so 174 can have come from the link alone.
    expect(reset!.headers['x-tenantid']).toBe('174')
  })

for (const path of ['reset?tenantId=100', 'force-update'])
  test(`whoever opens ${path} without what it needs is told on the start page`, async ({ page }) => {
    await chooseTenant(page)
    await page.goto(`/#/password/${path}`)
    await expect(page.getByText('Missing required parameters')).toBeVisible()
    expect(route(page)).toBe('/')
  })

test.describe('confirmation links', () => {
  test('send their code once, as it stands', async ({ page, backend }) => {
    await chooseTenant(page)
    await page.goto('/verify/email#tenantId=100&code=unknown%3D==')
    await expect(page.getByText('Account verification failed.')).toBeVisible()
    await expect(page).toHaveURL(/#\/$/)
    // Encoding the code once more would turn %3D into %253D, and decoding it would leave a bare =.
    // The list with its single entry also shows that the code isn't sent twice.
    expect(backend.callsTo(/confirm-email/).map(({ path }) => path)).toEqual([
      'tenant/100/user/confirm-email?code=unknown%3D==',
    ])
  })

  test('lead to no other endpoint', async ({ page, backend }) => {
    await chooseTenant(page)
    // The slashes would add segments to the path that the tenant's number is put into, so such a
    // value must be turned down before a POST is made.
    await page.goto('/#/verify/email?tenantId=100/user/u1&code=x')
    await expect(page.getByText('Account verification failed.')).toBeVisible()
    expect(backend.callsTo(/^POST/)).toHaveLength(0)
  })
})

test('signing out asks first, and can be tried again when the backend refuses', async ({ page, backend }) => {
  await signIn(page, 'candidate')
  await page.route(/auth\/logout/, (route) => route.fulfill({ status: 500, json: { errorName: 'Broken' } }), {
    times: 1,
  })
  await page.goto('/#/mega-menu')
  const signOut = page.getByRole('button', { name: 'Sign out' })
  await signOut.click()
  await answer(page, 'No')
  await signOut.click()
  await answer(page, 'Yes')
  await expect(page.getByText('Network error')).toBeVisible()
  // A refused logout must leave the session whole, or there would be nothing left to sign out of.
  expect(await stored(page)).toMatchObject({ role: '"candidate"' })
  // The question is still open after the failure, so Yes can be pressed again without going
  // through Sign out.
  await answer(page, 'Yes')
  await expect(page).toHaveURL(/#\/$/)
  // One call, not two: No sends nothing, and the first Yes was answered by the route before it
  // reached the backend.
  expect(backend.callsTo(/^POST auth\/logout/)).toHaveLength(1)
  const memory = await stored(page)
  expect(memory).not.toHaveProperty('role')
  expect(memory).not.toHaveProperty('idToken')
})

test('leaving an account takes its password', async ({ page, backend }) => {
  await signIn(page, 'candidate')
  await page.goto('/#/account-settings/confirm-password')
  await confirmPassword(page, 'wrong')
  await expect(page.getByRole('alert')).toContainText('not your password')
  // Without a second argument the helper has to fill in the password that fits, as the logout
  // below depends on it.
  await confirmPassword(page)
  await expect.poll(() => backend.callsTo(/^POST auth\/logout/)).toHaveLength(1)
  await expect(page).toHaveURL(/#\/$/)
})
