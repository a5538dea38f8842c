/*
 * Drives a browser through the ways an account comes to an end: rest for a while or for good,
 * deletion with or without a password, deletion from elsewhere, and unsubscribing. openAs brings a
 * named user to a page, proceed and press walk through the steps, and the outcome is read from the
 * screen, the backend's records and calls, and what the browser has stored. Routes that stall or
 * fail a request have to be in place before the click that sends it. expectGuest reloads the page,
 * so the tests that use it do so last.
 */
import { expect, type Page } from '@playwright/test'
import { commonPassword } from '../backend/facts/accounts.ts'
import { test } from './helpers/backend.ts'
import {
  answer,
  confirmPassword,
  follow,
  goBack,
  holdBack,
  openAs,
  press,
  proceed,
  route,
  stored,
} from './helpers/steps.ts'
import { later } from './helpers/later.ts'
import dayjs from 'dayjs'
import { expectLegible } from './helpers/legible.ts'

/** Nobody is signed in, now and after a restart, and no later sign-in tells of an end that is known. */
const expectGuest = async (page: Page) => {
  const signIn = page.getByRole('link', { name: 'Sign in' }).or(page.getByRole('button', { name: 'Sign in' }))
  await expect(signIn).toBeVisible()
  // Storage is read once, without polling, so these keys must already be gone when the sign-in
  // control appears.
  const left = await stored(page)
  for (const key of ['role', 'idToken', 'refreshTokenState', 'emailAddress', 'touchIdEnabled', 'attemptedPath'])
    expect(left, key).not.toHaveProperty(key)
  // The reload drops whatever the app holds in memory, so it has to come up as a guest from
  // storage alone.
  await page.reload()
  await expect(signIn).toBeVisible()
  expect(route(page)).toMatch(/^\/?$/)
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

test('an account rests until a day, and its user is a guest at once, whatever the log-out answers', async ({
  page,
  backend,
}) => {
  await openAs(page, 'candidate', '/account-settings/deactivate-account')
  // This handler neither answers, aborts nor passes the request on, so the log-out stays pending
  // and the app must not wait for it.
  await page.route(/auth\/logout/, () => undefined)
  await proceed(page)
  await page.getByLabel('Your reason').fill('A long journey')
  await goBack(page)
  // The test has clicked no choice yet, so this one is the default, and stepping back must not
  // lose it.
  await expect(page.getByLabel("Don't contact me until a certain day")).toBeChecked()
  await proceed(page)
  await page.getByLabel('Your reason').fill('A long journey')
  // The second click may send nothing: exactly one POST is expected below.
  await page.getByRole('button', { name: 'Submit' }).dblclick()
  await expect(page.getByText('Your account is deactivated.')).toBeVisible()
  await expectLegible(page)
  expect(backend.callsTo(/^POST .*deactivation$/)).toHaveLength(1)
  const { deactivation } = backend.facts.accounts[0]!
  expect(deactivation).toMatchObject({ reason: 'A long journey', temporary: true })
  // Until the end of the day that is offered first: tomorrow.
  expect(deactivation!.endDate).toBe(dayjs().add(1, 'day').endOf('day').toISOString())
  // The way back from the farewell would lead into the settings of an account that rests, so a
  // guest's page has to come instead.
  await page.goBack()
  await expectGuest(page)
})

test('an account can rest for good, also after a day was chosen', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account-settings/deactivate-account')
  await proceed(page)
  // The first pass takes the preselected day along. That day must not linger once the other choice
  // is made: the record has to end with endDate null.
  await goBack(page)
  await page.getByLabel("Don't contact me any more").click()
  await proceed(page)
  await page.getByLabel('Your reason').fill('Enough')
  await press(page, 'Submit')
  await expect(page.getByText('Your account is deactivated.')).toBeVisible()
  expect(backend.facts.accounts[0]!.deactivation).toMatchObject({ endDate: null, temporary: false })
})

test('whoever steps back finds the last choice of an earlier step', async ({ page }) => {
  // A locator is looked up afresh at each use, so the same one serves before and after the step
  // back.
  const forGood = page.getByLabel("Don't contact me any more")
  await openAs(page, 'candidate', '/account-settings/deactivate-account')
  await forGood.click()
  await proceed(page)
  await expect(page.getByLabel('Your reason')).toBeVisible()
  await page.goBack()
  await expect(forGood).toBeChecked()

  await follow(page, '/account-settings/delete-account')
  const reason = page.getByRole('textbox')
  await reason.fill('Enough')
  await proceed(page)
  await expect(page.getByLabel('Password', { exact: true })).toBeVisible()
  await page.goBack()
  await expect(reason).toHaveValue('Enough')
})

test('whoever leaves the page while the account is being deactivated is told, and a guest', async ({ page }) => {
  await openAs(page, 'candidate', '/account-settings/deactivate-account')
  // A promise that the test resolves by hand: the deactivation waits in the route until
  // answered.resolve() and then goes on to the backend, so the user can leave the page in between.
  const answered = later<void>()
  await page.route(/deactivation$/, async (request) => {
    await answered.promise
    await request.fallback()
  })
  await proceed(page)
  await page.getByLabel('Your reason').fill('Enough')
  await press(page, 'Submit')
  await expect(page.getByText('Deactivating your account')).toBeVisible()
  await page.goBack()
  await expect(page.getByText('How long would you like a break?')).toBeVisible()
  // The feature configuration is held until release(), so the message, the start page and the
  // removal of attemptedPath have to come without waiting for it.
  const release = await holdBack(page, /featureConfiguration$/)
  answered.resolve()
  await expect(page.getByText('Your account is deactivated.')).toBeVisible()
  await expect(page).toHaveURL(/#\/$/)
  await expect.poll(() => stored(page)).not.toHaveProperty('attemptedPath')
  release()
  await expectGuest(page)
})

test('a failed deactivation says so, and leaves the user signed in', async ({ page }) => {
  await openAs(page, 'candidate', '/account-settings/deactivate-account')
  // An abort is a network failure rather than an error status, so the app gets no reply to read a
  // reason from.
  await page.route(/deactivation$/, (request) => request.abort())
  await proceed(page)
  await page.getByLabel('Your reason').fill('Enough')
  await press(page, 'Submit')
  await expect(page.getByText("That didn't work")).toBeVisible()
  await press(page, 'Done')
  expect(await stored(page)).toHaveProperty('role')
})

test('an account is deleted with its password, once, and the last page stays', async ({ page, backend }) => {
  // Collecting starts before the first page opens, so a password logged at any step would be found
  // at the end.
  const logged: string[] = []
  page.on('console', (message) => logged.push(message.text()))
  await openAs(page, 'candidate', '/account-settings/delete-account')
  await page.getByLabel('Your reason').fill('I found something else')
  await proceed(page)
  const password = page.getByLabel('Password', { exact: true })
  await password.fill('Wrong-1999')
  await press(page, 'Delete account')
  await expect(page.getByRole('button', { name: 'OK' })).toBeVisible()
  await expectLegible(page)
  await press(page, 'OK')
  // Closing the error puts the cursor back into the password field, ready for another try.
  await expect(password).toBeFocused()
  await password.fill(commonPassword)
  await page.getByRole('button', { name: 'Delete account' }).dblclick()
  await expect(page.getByText('Your account has been deleted')).toBeVisible()
  await expectLegible(page)
  const deletions = backend.callsTo(/^DELETE /)
  // One refused attempt and one accepted make two bodies. A second request from the double click
  // would add a third and fail the comparison.
  expect(deletions.map(({ body }) => (JSON.parse(body!) as { passwordPlain: string }).passwordPlain)).toEqual([
    'Wrong-1999',
    commonPassword,
  ])
  expect(backend.facts.accounts.some(({ id }) => id === 'u1')).toBe(false)
  expect(logged.join()).not.toMatch(/Wrong-1999|Welcome-2026/)
  await page.goBack()
  await expectGuest(page)
})

test('the menu deletes an account after one question, and the app starts anew in its tenant', async ({
  page,
  backend,
}) => {
  await openAs(page, 'candidate', '/account', { tenantId: 116 })
  const entry = page.getByRole('button', { name: /Delete account/ })
  await entry.click()
  await press(page, 'Cancel')
  await entry.click()
  // Only the first deletion is aborted; the second Yes gets through to the backend.
  await page.route(/user\/u1$/, (request) => request.abort(), { times: 1 })
  await answer(page, 'Yes')
  // After the failure the question stays open, and its button has to be usable again before the
  // next answer.
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Yes' })).toBeEnabled()
  await answer(page, 'Yes')
  await expect(page.getByText('Your account has been deleted.')).toBeVisible()
  expect(backend.facts.accounts.some(({ id }) => id === 'u1')).toBe(false)
  // The account goes but the tenant stays chosen. The ids are compared as strings because browser
  // storage holds text.
  expect(await stored(page)).toMatchObject({ tenantId: '116', selectedTenantId: '116' })
  await expectGuest(page)
})

// Pairs of a title and the action that makes the app talk to the backend again. "as const" keeps
// them as pairs, so act is typed as a function and not as a string or a function.
for (const [moment, act] of [
  ['while its user saves something', (page: Page) => press(page, 'Done')],
  ['while the app is closed', (page: Page) => page.reload()],
] as const)
  test(`an account that is deleted elsewhere ${moment} ends on the start page, which says so`, async ({ page }) => {
    await openAs(page, 'candidate', '/profile/personal-details')
    await page.getByLabel('Street and number').fill('8 Rue Saint-Paul')
    const refusal = { status: 401, json: { errorName: 'AccountDeleted' } }
    // The refusal starts only after the page has loaded and been edited, so it is the action below
    // that meets it.
    await page.route(/rwmBackend\/.*u1/, (request) => request.fulfill(refusal))
    await act(page)
    await expect(page.getByRole('dialog')).toContainText('This account has been deleted')
    expect(route(page)).toBe('/')
    // The message has to be dismissed first, as expectGuest accepts no open dialog.
    await press(page, 'OK')
    await expectGuest(page)
  })

test('a candidate unsubscribes with the password, and can try again when that fails', async ({ page }) => {
  await openAs(page, 'candidate', '/account-settings/unsubscribe-account')
  const link = page.getByRole('link', { name: 'unsubscribe here' })
  await link.click()
  await press(page, 'No, stay')
  await link.click()
  await press(page, 'Yes, unsubscribe')
  // The first log-out fails and later ones pass, so the user gets out by proceeding from the page
  // that reports the sign-out.
  await page.route(/auth\/logout/, (request) => request.abort(), { times: 1 })
  await confirmPassword(page)
  await expect(page.getByText('Signing you out')).toBeVisible()
  await proceed(page)
  await expectGuest(page)
})

test('an associate who wants to unsubscribe is asked to talk first', async ({ page }) => {
  // The same address offered a candidate the way out in the test above; a linked associate gets a
  // contact there instead.
  await openAs(page, 'linked', '/account-settings/unsubscribe-account')
  await expect(page.getByText('Lin Okafor')).toBeVisible()
  await press(page, 'contact us')
  await expect(page).toHaveURL(/#\/contact-us/)
})
