/*
 * Walks through the account settings as a user would and compares the screens with the accounts,
 * mails and calls of the test backend. Most tests sign in with openAs straight at the screen in
 * question, act on it, and then poll backend.facts, since saves finish after the click that starts
 * them. Many hold back or abort one call through page.route to fix the order in which answers
 * arrive. In such tests the route must be in place before the action, and the held answer is let
 * go only once the competing step has been taken.
 */
import { expect, type Locator, type Page } from '@playwright/test'
import { commonPassword } from '../backend/facts/accounts.ts'
import { chooseTenant, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import {
  holdBack,
  answer,
  fillNewPassword,
  goBack,
  openAs,
  opened,
  press,
  proceed,
  signInByForm,
} from './helpers/steps.ts'

/**
 * The id sits on an element inside the entry, so this finds the link or button around it, which is
 * what takes the click and the focus.
 */
const entry = (page: Page, id: string) =>
  page.locator('a, button').filter({ has: page.locator(`#AccountSettings_${id}`) })

/**
 * Looks before each press, so a control that already has the focus costs none. After ten presses
 * it gives up without an error, and the test then fails at whatever it expects next.
 */
const tabTo = async (page: Page, control: Locator) => {
  const isThere = () => control.evaluate((element) => element === document.activeElement)
  for (let presses = 0; presses < 10 && !(await isThere()); presses++) await page.keyboard.press('Tab')
}

test('every entry of the menu leads to its screen and back', async ({ page }) => {
  await openAs(page, 'candidate', '/account', { tenantId: 116 })
  const names = page.locator('[id^="AccountSettings_"]')
  await expect(names).toHaveCount(13)
  // The ids are collected before the first click, because the entries leave the page with the
  // menu.
  const ids = await names.evaluateAll((found) => found.map(({ id }) => id.replace('AccountSettings_', '')))
  for (const id of ids.filter((one) => one !== 'delete-user')) {
    await entry(page, id).click()
    await expect(page, id).toHaveURL(/#\/account-settings\//)
    // Waits until the menu is gone. Otherwise the way back could begin before the screen has
    // replaced it.
    await expect(names).toHaveCount(0)
    await goBack(page)
    await expect(page, id).toHaveURL(/#\/account$/)
  }
})

test('notices of the tenant and passwords of the identity provider are outside pages', async ({ page }) => {
  await openAs(page, 'candidate', '/account', { tenantId: 101 })
  await entry(page, 'terms-and-conditions').click()
  // Polled, since the address is opened some time after the click.
  await expect.poll(() => opened(page)).toBe('https://www.example.com/en/terms-of-use')
  await entry(page, 'idpPassword').click()
  await expect(page.getByLabel('Email Address')).toHaveValue('candidate@example.com')
  await page.getByText('Go back').click()
  await expect(page).toHaveURL(/#\/account$/)
})

test('a new email address: each refusal stands at its field, and the link of the mail makes it count', async ({
  page,
  backend,
}) => {
  await openAs(page, 'candidate', '/account-settings/change-email/provide-existing')
  const present = page.getByLabel('Email address')
  await present.fill('someone@example.com')
  await present.blur()
  await expect(page.getByText("This isn't the address of your account")).toBeVisible()
  // The capital letter is deliberate: the check ignores case, yet the address goes to the backend
  // as it was typed, which the body below confirms.
  await present.fill('Candidate@example.com')
  await proceed(page)

  const address = page.getByLabel('New email address', { exact: true })
  const again = page.getByLabel('New email address, once more')
  for (const field of [address, again]) await field.fill('associate@example.com')
  await proceed(page)
  await expect(page.getByRole('alert')).toContainText('There is already an account')
  // A refusal by the backend also moves the focus to the field it concerns, here and at the
  // password.
  await expect(address).toBeFocused()
  for (const field of [address, again]) await field.fill('casey@example.com')
  await proceed(page)

  const password = page.getByLabel('Password', { exact: true })
  await password.fill('wrong')
  await proceed(page)
  await expect(page.getByRole('alert')).toBeVisible()
  await expect(password).toBeFocused()
  await password.fill(commonPassword)
  await proceed(page)
  await expect(page.getByText('Please check your mail')).toBeVisible()
  // The refused tries may have left calls as well, so the last one counts.
  expect(JSON.parse(backend.callsTo(/change-email/).at(-1)!.body!)).toEqual({
    email: 'Candidate@example.com',
    newEmail: 'casey@example.com',
    password: commonPassword,
  })
  await press(page, 'Done')
  await expect(page).toHaveURL(/#\/account$/)
  // Marks where the calls stand before the link is opened, so that only a fetch of the user caused
  // by the link can satisfy the check at the end.
  const before = backend.calls.length
  await page.goto(backend.facts.mails.at(-1)!.link)
  await expect.poll(() => backend.facts.accounts[0]!.user.email).toBe('casey@example.com')
  await expect.poll(() => backend.calls.slice(before).map(({ path }) => path)).toContain('tenant/100/user/u1')
})

test('a new password: the old one is proved first, and left behind nowhere', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account-settings/change-password/provide-existing')
  const present = page.getByLabel('Password', { exact: true })
  await present.fill('wrong')
  await proceed(page)
  await expect(page.getByRole('alert')).toContainText('That is not your password')
  await present.fill(commonPassword)
  await proceed(page)

  // The old password is offered as the new one, and has to be refused.
  await fillNewPassword(page, commonPassword)
  await proceed(page)
  await expect(page.getByRole('alert')).toBeVisible()
  await goBack(page)
  // Stepping back finds the old password still in its field, so it is being kept somewhere. The
  // check of history.state below makes sure that this isn't the browser's history, which would
  // outlast the form.
  await expect(present).toHaveValue(commonPassword)
  await proceed(page)
  await fillNewPassword(page, 'Another-2027')
  expect(await page.evaluate(() => JSON.stringify(history.state))).not.toContain(commonPassword)
  await proceed(page)
  await expect(page.getByText('confirm your new password')).toBeVisible()
  // The backend has already taken the new password when the screen asks for a confirmation; the
  // link in the mail comes on top of that.
  expect(backend.facts.accounts[0]!.password).toBe('Another-2027')
  expect(backend.facts.mails.at(-1)!.link).toContain('/verify/password')
  await press(page, 'To the start page')
  await expect(page).toHaveURL(/#\/(home)?$/)
})

test('an address that was confirmed on another phone counts for a new password', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account')
  await expect(entry(page, 'password')).toBeVisible()
  // By now the app has loaded the user, so it knows only the former address. The new password must
  // still go through.
  backend.facts.accounts[0]!.user.email = 'casey@example.com'
  await entry(page, 'password').click()
  await page.getByLabel('Password', { exact: true }).fill(commonPassword)
  await proceed(page)
  await fillNewPassword(page, 'Another-2027')
  await proceed(page)
  await expect(page.getByText('confirm your new password')).toBeVisible()
})

/**
 * Each later step with the first step of its flow, to which it must return when nothing has been
 * entered before.
 */
const skippedSteps = {
  '/change-email/provide-new': '/change-email/provide-existing',
  '/change-email/provide-existing-password': '/change-email/provide-existing',
  '/change-password/provide-new': '/change-password/provide-existing',
  '/deactivation-reason': '/deactivate-account',
  '/deactivation-complete': '/deactivate-account',
  '/data-history/done': '/data-history',
  '/delete-account-authentication': '/delete-account',
  '/delete-account-all-done': '/delete-account',
}
test('a step that is opened by a link begins at the first, and sends nothing', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account')
  await expect(entry(page, 'language')).toBeVisible()
  for (const [step, first] of Object.entries(skippedSteps)) {
    await page.goto(`/#/account-settings${step}`)
    // The end anchor matters: without it provide-existing would also match
    // provide-existing-password, and the test would pass without any redirect.
    await expect(page).toHaveURL(new RegExp(`${first}$`))
  }
  // Reading is allowed; only calls that change something count as sent.
  expect(backend.callsTo(/^(POST|PUT|PATCH|DELETE) /)).toEqual([])
})

test('a language is spoken as soon as it is picked, and the last of quick picks is kept', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account-settings/language')
  const answered = later<void>()
  await page.route(/userProfile$/, async (call) => {
    // Holds only the save of the first pick, before it reaches the backend. If the second save
    // overtook it, French would arrive last and win.
    if (call.request().postData()?.includes('fr-CA')) await answered.promise
    await call.fallback()
  })
  await page.getByLabel('Language').selectOption('fr-CA')
  // The label is already French, which shows that the screen doesn't wait for the save.
  await page.getByLabel('Langue').selectOption('en-US')
  await expect(page.getByRole('heading', { name: 'Your language' })).toBeVisible()
  answered.resolve()
  await expect.poll(() => backend.callsTo(/^PATCH .*userProfile$/)).toHaveLength(2)
  await expect.poll(() => backend.facts.accounts[0]!.profile.preferredLanguage).toBe('en-US')
  await page.getByLabel('Language').selectOption('fr-CA')
  await expect.poll(() => backend.facts.accounts[0]!.profile.preferredLanguage).toBe('fr-CA')
  await press(page, 'Continuer')
  await expect(page.getByText('Choisissez un nouveau mot de passe')).toBeVisible()
})

test('of two quick picks the last is kept, however slow the texts of the first are', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account-settings/language')
  const textsSent = later<void>()
  // Here the texts are slow and not the save. The screen stays English meanwhile, so the second
  // pick still finds the label Language.
  await page.route(/i18n\/fr-CA/, async (call) => {
    await textsSent.promise
    await call.fallback()
  })
  await page.getByLabel('Language').selectOption('fr-CA')
  await page.getByLabel('Language').selectOption('en-US')
  textsSent.resolve()
  const saves = () => backend.callsTo(/^PATCH .*userProfile$/)
  await expect.poll(saves).toHaveLength(2)
  expect(saves().at(-1)!.body).toContain('en-US')
  // The French texts have arrived by now but belong to a choice that was given up, so they must
  // not take over the screen.
  await expect(page.getByRole('heading', { name: 'Your language' })).toBeVisible()
})

test('a consent and a language that is still being saved leave one another alone', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account-settings/language')
  const answered = later<void>()
  await page.route(
    /userProfile$/,
    async (call) => {
      // Fetches first and waits afterwards: the backend has stored the language, and only its
      // answer is late. That answer carries a profile without the consent, which must not undo the
      // consent given in the meantime.
      const response = await call.fetch()
      await answered.promise
      await call.fulfill({ response })
    },
    { times: 1 },
  )
  await page.getByLabel('Language').selectOption('fr-CA')
  await page.goto('/#/account-settings/sms-preferences')
  const consent = page.getByRole('checkbox')
  await consent.click()
  // Found by its class, because its text depends on which language the screen is showing at this
  // moment.
  await page.locator('.fixed-button button').click()
  answered.resolve()
  const { profile } = backend.facts.accounts[0]!
  await expect.poll(() => profile).toMatchObject({ preferredLanguage: 'fr-CA', smsPreferences: true })
  await expect(consent).toBeChecked()
  // A disabled button means that the app sees nothing left to save, so its own copy agrees with
  // the stored consent.
  await expect(page.locator('.fixed-button button')).toBeDisabled()
})

test('a language that is picked while personal details are being saved stays', async ({ page, backend }) => {
  const { profile } = backend.facts.accounts[0]!
  await openAs(page, 'candidate', '/profile/personal-details')
  // Holds only the PUT of the personal details; the language is saved by PATCH and passes.
  const release = await holdBack(page, /userProfile$/, (method) => method === 'PUT')
  await page.getByLabel('First name').fill('Ada')
  // Set up before the press, or a quick request could be gone before anybody listens for it.
  // Leaving waits for it too, so that the save is really under way.
  const sent = page.waitForRequest((request) => request.method() === 'PUT')
  await press(page, 'Done')
  await sent
  await page.goto('/#/account-settings/language')
  await page.getByLabel('Language').selectOption('fr-CA')
  await expect(page.getByLabel('Langue')).toBeVisible()
  release()
  await expect.poll(() => profile).toMatchObject({ firstName: 'Ada', preferredLanguage: 'fr-CA' })
})

test('messages that the record lacks are off, until one switch moves them all', async ({ page, backend }) => {
  // Both ways of lacking a value are covered, null and undefined.
  const lacking = { suggestedJobsNotification: null, taxStatementNotification: undefined }
  Object.assign(backend.facts.notificationPreference, lacking)
  await openAs(page, 'candidate', '/account-settings/notifications')
  const all = page.getByLabel('Everything')
  await expect(page.getByLabel('My profile')).toBeChecked()
  // One message that is off is enough to turn the common switch off, even while others are on.
  await expect(all).not.toBeChecked()
  await all.click()
  await expect(page.getByLabel('Tax statements')).toBeChecked()
  await proceed(page)
  await expect
    .poll(() => backend.facts.notificationPreference)
    .toMatchObject({ suggestedJobsNotification: true, taxStatementNotification: true })
})

test('one switch moves all messages, and a failed save keeps the choices', async ({ page, backend }) => {
  Object.assign(backend.facts.notificationPreference, { id: 'p1' })
  await openAs(page, 'candidate', '/account-settings/notifications')
  const all = page.getByLabel('Everything')
  const taxes = page.getByLabel('Tax statements')
  await expect(all).not.toBeChecked()
  await taxes.click()
  // The common switch has no value of its own: it comes on once the last single message does. That
  // is also why allNotifications must not be in the body that is sent.
  await expect(all).toBeChecked()
  await all.click()
  await expect(taxes).not.toBeChecked()
  await expect(page.getByLabel('My profile')).not.toBeChecked()

  const failing = /notifications\/preferences/
  await page.route(failing, (request) => request.abort())
  await proceed(page)
  await expect(page.getByText("That didn't work")).toBeVisible()
  // The choices survive the failed save, so pressing again sends them without any new input.
  await expect(page.getByLabel('My profile')).not.toBeChecked()
  await page.unroute(failing)
  await proceed(page)
  await expect(page.getByText('Your settings have been saved')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
  const sent = JSON.parse(backend.callsTo(/^PUT .*preferences/).at(-1)!.body!) as Record<string, unknown>
  // The id of the existing record has to travel along with the switches.
  expect(sent).toMatchObject({ id: 'p1', profileNotification: false, taxStatementNotification: false })
  expect(sent).not.toHaveProperty('allNotifications')
})

// Both consents behave alike, so one body makes a test of each; field is the member of the profile
// that has to change.
for (const { path, name, button, field } of [
  { path: 'marketing-communication', name: 'Yes, write to me', button: 'Save changes', field: 'notifications' },
  { path: 'sms-preferences', name: 'Yes, send me', button: 'Save changes', field: 'smsPreferences' },
])
  test(`the consent at ${path} is saved when it has changed`, async ({ page, backend }) => {
    await openAs(page, 'candidate', `/account-settings/${path}`)
    const consent = page.getByRole('checkbox', { name })
    const save = page.getByRole('button', { name: button })
    await expect(consent).not.toBeChecked()
    await expect(save).toBeDisabled()
    await consent.click()
    await save.click()
    await expect(page.getByText('Your settings have been saved')).toBeVisible()
    await expect(save).toBeDisabled()
    await expect(consent).toBeChecked()
    const { profile } = backend.facts.accounts[0]!
    // The first name shows that saving one consent leaves the rest of the profile as it was.
    expect(profile).toMatchObject({ [field]: true, firstName: 'Casey' })
  })

test('a consent that has reached the backend is saved, also when the answer is lost', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account-settings/sms-preferences')
  await page.route(
    /userProfile$/,
    (request) => {
      // Stores the consent and then cuts the connection, as when only the answer is lost. It
      // happens once, so whatever the app calls afterwards gets through and can find the consent
      // in place.
      backend.facts.accounts[0]!.profile.smsPreferences = true
      return request.abort()
    },
    { times: 1 },
  )
  await page.getByRole('checkbox').click()
  await page.getByRole('button', { name: 'Save changes' }).click()
  await expect(page.getByText('Your settings have been saved')).toBeVisible()
  await expect(page.getByText('Network error')).toHaveCount(0)
})

test('personal data is asked for once, and a failure offers a way out', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/account-settings/data-history')
  const request = page.getByRole('button', { name: 'Send request' })
  await expect(request).toBeDisabled()
  await page.getByLabel('Send me a list').click()
  const failing = /userProfile$/
  await page.route(failing, (call) => call.abort())
  await request.click()
  // After the failure the screen is left by Done and opened afresh, and the choice has to be made
  // again.
  await expect(page.getByText("That didn't work")).toBeVisible()
  await page.unroute(failing)
  await press(page, 'Done')
  await entry(page, 'data-history').click()
  await page.getByLabel('Send me a list').click()
  await request.click()
  await expect(page.getByText('We have received your request')).toBeVisible()
  await expect(page).toHaveURL(/#\/account$/)
  await entry(page, 'data-history').click()
  await expect(page.getByText('We are on it')).toHaveCount(1)
  // Only the list was asked for, so its box has given way to a notice while the other request can
  // still be made.
  await expect(page.getByRole('checkbox')).toHaveCount(1)
  expect(backend.facts.accounts[0]!.profile).toMatchObject({ dataAccess: true, portability: false })
})

test('the privacy notice leads to the deletion, and gets its switch back as it was', async ({ page }) => {
  await openAs(page, 'candidate', '/account-settings/privacy-policy', { tenantId: 116 })
  await page.getByRole('checkbox').click()
  await expect(page.getByRole('alert')).toContainText('Without your agreement')
  await proceed(page)
  await expect(page.getByText('We are sorry to see you go')).toBeVisible()
  // The browser's own way back is tried here and the helper's further down; the switch must stay
  // off after both.
  await page.goBack()
  await expect(page.getByRole('checkbox')).not.toBeChecked()
  await proceed(page)
  await goBack(page)
  await expect(page.getByRole('checkbox')).not.toBeChecked()
})

test('whoever signs up reads the notices and returns to the form', async ({ page }) => {
  await chooseTenant(page, 116)
  await page.goto('/#/account/sign-up')
  await page.getByLabel('Email address', { exact: true }).fill('ada@example.com')
  // Accepts a link or a button, since the test is about where it leads and not about which element
  // it is.
  await page
    .getByRole('link', { name: 'terms of use' })
    .or(page.getByRole('button', { name: 'terms of use' }))
    .click()
  await expect(page.getByText('Information for candidates')).toBeVisible()
  await proceed(page)
  await expect(page.getByLabel('Email address', { exact: true })).toHaveValue('ada@example.com')
})

test('nobody steps back to a former user’s pages', async ({ page }) => {
  const place = () => page.evaluate(() => history.length)
  await openAs(page, 'candidate', '/account-settings/change-email/provide-existing')
  await page.getByRole('textbox').first().fill('candidate@example.com')
  await proceed(page)
  await expect(page).toHaveURL(/provide-new$/)
  // The length of the history while the candidate's page is its last entry, which gives that
  // page's place.
  const reached = await place()
  await page.goto('/#/mega-menu')
  await page.getByRole('button', { name: 'Sign out' }).click()
  await answer(page, 'Yes')
  await expect(page).toHaveURL(/#\/$/)
  await signInByForm(page, 'associate')
  await expect(page).toHaveURL(/#\/home$/)
  await page.evaluate(
    async (steps) => {
      const { promise, resolve } = Promise.withResolvers()
      // history.go returns at once, so the test listens for popstate before it steps and waits for
      // the event before it looks at the address.
      addEventListener('popstate', resolve, { once: true })
      history.go(steps)
      await promise
    },
    reached - (await place()),
  )
  // The associate is sent home instead of seeing the page that the candidate had left open.
  await expect(page).toHaveURL(/#\/home$/)
})

test('a late answer fetches nobody back who has gone elsewhere', async ({ page }) => {
  await openAs(page, 'candidate', '/account-settings/change-password/provide-existing')
  const answered = later<void>()
  await page.route(/confirm-password$/, async (request) => {
    await answered.promise
    await request.fallback()
  })
  await page.getByLabel('Password', { exact: true }).fill(commonPassword)
  await proceed(page)
  await goBack(page)
  await expect(entry(page, 'password')).toBeVisible()
  const reply = page.waitForResponse(/confirm-password$/)
  answered.resolve()
  await reply
  // That nothing happens can't be awaited, and the address is right from the start, so the check
  // would pass before the app had handled the answer. The pause gives a wrong redirect time to
  // show.
  await page.waitForTimeout(500)
  await expect(page).toHaveURL(/#\/account$/)
})

test('messages that cannot be loaded lead back, and the keyboard alone goes through the menu', async ({ page }) => {
  await openAs(page, 'candidate', '/account')
  await page.route(/notifications\/preferences/, (request) => request.abort())
  await page.evaluate(() => (location.hash = '/account-settings/notifications'))
  // The two checks belong in this order: the first proves that the screen was entered, the second
  // that the failed load led out of it again.
  await expect(page).toHaveURL(/settings\/notifications$/)
  await expect(page).toHaveURL(/#\/account$/)

  const password = entry(page, 'password')
  await tabTo(page, password)
  await page.keyboard.press('Enter')
  const field = page.getByLabel('Password', { exact: true })
  await expect(field).toBeVisible()
  // Works whether or not the screen puts the focus into the field by itself. The Enter after
  // typing then has to submit the form without its button.
  await tabTo(page, field)
  await page.keyboard.type(commonPassword)
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('New password', { exact: true })).toBeVisible()
})
