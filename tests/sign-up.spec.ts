/*
 * Plays the sign-up in a browser, from the account form through the details and their pickers to
 * the new account, while a backend fixture answers and records calls. The tenant decides the form:
 * 116 gets the standard one, which asks verify-email; the default tenant gets one with eligibility
 * questions, which asks verify-nam-email and sends known addresses to the sign-in. A test changes
 * facts and lays routes before the step that depends on them, acts, releases what it held, then
 * compares fields and recorded calls. Much of this is about timing: late answers, early leavers
 * and saves that must happen once.
 */
import { expect, type Page } from '@playwright/test'
import type { Facts } from '../backend/facts/facts.ts'
import { chooseTenant, signIn, test } from './helpers/backend.ts'
import { expectLegible } from './helpers/legible.ts'
import { breakDown, follow, holdBack, holdSaves, press } from './helpers/steps.ts'

/**
 * Both addresses and both passwords get equal values, so the rules on repetition are met. The
 * exact labels are needed because "Email address" is also the beginning of "Email address, once
 * more". Going on to the second field takes the focus from the first, which is what sets off the
 * check of the address.
 */
const fillAccount = async (page: Page, email: string) => {
  await page.getByLabel('Email address', { exact: true }).fill(email)
  await page.getByLabel('Email address, once more').fill(email)
  await page.getByLabel('Password', { exact: true }).fill('Fresh-start-1')
  await page.getByLabel('Password, once more').fill('Fresh-start-1')
  await page.getByLabel('Terms of use').click()
}

/** Goes on to the details by the standard form. */
const openDetails = async (page: Page) => {
  await chooseTenant(page, 116)
  await page.goto('/#/account/sign-up')
  await fillAccount(page, 'new@example.com')
  // Returns without waiting for the details to be drawn. The callers' next locators wait for that
  // themselves; a bare count() or URL read right after this would be too early.
  await page.getByRole('button', { name: 'Continue to your details' }).click()
}

test('the standard form tells of a taken address, and goes on to the details', async ({ page, backend }) => {
  await chooseTenant(page, 116)
  await page.goto('/#/account/sign-up')
  await fillAccount(page, 'candidate@example.com')
  const next = page.getByRole('button', { name: 'Continue to your details' })
  await expect(page.getByText('There is already an account with this email address')).toBeVisible()
  await expect(next).toBeDisabled()
  // Correcting both fields has to free the button again; the click below waits until it is
  // enabled.
  await page.getByLabel('Email address', { exact: true }).fill('new@example.com')
  await page.getByLabel('Email address, once more').fill('new@example.com')
  await next.click()
  await expect(page).toHaveURL(/personal-details/)
  // The recorded paths are still URL-encoded, so the part after "email=" reads
  // candidate%40example.com. Filtering for it leaves the checks of the corrected address out and
  // shows that the taken one was asked about once, although the focus moved through several
  // fields.
  const asked = backend.callsTo(/verify-email/).map(({ path }) => path.split('email=')[1])
  expect(asked.filter((address) => address === 'candidate%40example.com')).toHaveLength(1)
})

test('the eligibility form sends a known address to the sign-in', async ({ page }) => {
  await chooseTenant(page)
  await page.goto('/#/account/sign-up')
  await page.getByLabel('Email address', { exact: true }).fill('candidate@example.com')
  // Leaving the address field is enough to start the check; nothing is submitted here.
  await page.getByLabel('Email address, once more').focus()
  await expect(page).toHaveURL(/#\/login$/)
  await expect(page.getByText('Good news!')).toBeVisible()
  await expect(page.getByLabel('Email address')).toHaveValue('candidate@example.com')
})

test('whoever returns from the sign-in to the sign-up finds what they have typed', async ({ page }) => {
  await chooseTenant(page)
  await page.goto('/#/account/sign-up')
  const [address, again] = [
    page.getByLabel('Email address', { exact: true }),
    page.getByLabel('Email address, once more'),
  ]
  // The repetition is filled first, because leaving the address field with a known address leads
  // away from the form. The two values differ in their ending, .org and .com, so a field restored
  // from the other one's value would be noticed.
  await again.fill('candidate@example.org')
  await address.fill('candidate@example.com')
  await again.focus()
  await expect(page.getByText('Good news!')).toBeVisible()
  await page.goBack()
  await expect(address).toHaveValue('candidate@example.com')
  await expect(again).toHaveValue('candidate@example.org')
})

test('a known address leads to the sign-in also when its check takes longer than the form', async ({ page }) => {
  await chooseTenant(page)
  // The hold has to be in place before the address is typed, or the answer would arrive while the
  // form is still being filled.
  const release = await holdBack(page, /verify-nam-email/)
  await page.goto('/#/account/sign-up')
  await fillAccount(page, 'candidate@example.com')
  await page.getByLabel('Yes, I am').click()
  await page.getByLabel('Yes', { exact: true }).click()
  await page.getByRole('button', { name: 'What this means' }).click()
  await expect(page).toHaveURL(/sms-preferences/)
  // The answer is let go while another page is shown, so no form is there to act on it. Pressing
  // the button after the return must still lead to the sign-in.
  release()
  await page.goBack()
  await page.getByRole('button', { name: 'Continue to your details' }).click()
  await expect(page.getByText('Good news!')).toBeVisible()
  await expect(page.getByLabel('Email address')).toHaveValue('candidate@example.com')
})

test('a known address that was corrected before its check has ended leads nowhere', async ({ page, backend }) => {
  await chooseTenant(page)
  const release = await holdBack(page, /verify-nam-email/)
  await page.goto('/#/account/sign-up')
  const address = page.getByLabel('Email address', { exact: true })
  await address.fill('candidate@example.com')
  await page.getByLabel('Email address, once more').focus()
  // The first check is under way for the known address by now, and held, so its answer will speak
  // of a value that the field no longer has.
  await address.fill('new@example.com')
  release()
  await expect.poll(() => backend.callsTo(/verify-nam-email/)).toHaveLength(1)
  // Fill put the focus back into the address field, so leaving it again asks about the corrected
  // address. That makes the second call; the field still being there with the new value shows that
  // the late answer to the first did not lead away.
  await page.getByLabel('Email address, once more').focus()
  await expect.poll(() => backend.callsTo(/verify-nam-email/)).toHaveLength(2)
  await expect(address).toHaveValue('new@example.com')
})

test('an account is made with its details, and waits for its confirmation', async ({ page, backend }) => {
  await chooseTenant(page)
  await page.goto('/#/account/sign-up')
  await fillAccount(page, 'New@example.com')
  await page.getByLabel('Email address, once more').fill('new@Example.com')
  await page.getByLabel('Yes, I am').click()
  await page.getByLabel('Yes', { exact: true }).click()
  await page.getByRole('button', { name: 'Continue to your details' }).click()

  // The space at the end is there to be trimmed: after the visit to the country picker the field
  // holds "Robin", and the account's name has a single space between its parts.
  await page.getByLabel('First name').fill('Robin ')
  await expectLegible(page)
  await page.getByLabel('Last name').fill('Łukasz')
  // The calling code is typed before a country is known. Once Canada is picked, +1 shows in the
  // code field, the rest is displayed as 416-555-0142, and the backend is sent the bare digits
  // 4165550142.
  await page.getByLabel('Phone number').fill('+1 416 555 0142')
  await page.getByLabel('Country').click()
  await page.getByPlaceholder('Search').fill('can')
  await page.getByRole('button', { name: 'Canada' }).click()
  await expect(page.getByLabel('Code')).toHaveValue(/\+1/)
  await expect(page.getByLabel('First name')).toHaveValue('Robin')
  await page.getByLabel('City').click()
  await page.getByPlaceholder('Search').fill('tor')
  await page.getByRole('button', { name: 'Toronto' }).click()
  await expect(page.getByLabel('Phone number')).toHaveValue('416-555-0142')
  await page.getByLabel(/Industries/).click()
  await page.getByPlaceholder(/industry/).fill('care')
  await page.getByRole('button', { name: /care/i }).first().click()
  await page.getByRole('button', { name: 'Done' }).click()
  await page.getByLabel('Branch').click()
  await page.getByLabel('Enter an address').click()
  await page.getByLabel('Enter an address').fill('québec')
  await page.getByRole('button', { name: 'Search' }).click()
  await page.getByRole('button', { name: 'Halvex Québec' }).click()
  await page.getByRole('button', { name: 'Make this my branch' }).click()
  await expect(page.getByLabel('Branch')).toHaveValue('G1R 4P3, Québec, 12 rue du Port')
  // The double click stands for an impatient user: the destructuring below must find one creation
  // and an empty rest.
  await page.getByRole('button', { name: 'Create account' }).dblclick()
  await expect(page.getByText('Open its link to confirm your address')).toBeVisible()

  const [creation, ...others] = backend.callsTo(/^POST tenant\/100\/user$/)
  expect(others).toEqual([])
  expect(JSON.parse(creation!.body!)).toMatchObject({
    email: 'New@example.com',
    name: 'Robin Łukasz',
    country: 'Canada',
    city: 'Toronto',
    phone: '4165550142',
    industries: [expect.any(String)],
    branch: { id: 'b8' },
    smsPreferences: false,
  })
  // The next one to sign up on this phone finds nothing of Robin.
  await page.goto('/#/account/sign-up')
  await expect(page.getByLabel('Email address', { exact: true })).toHaveValue('')
  await expect(page.getByLabel('Password', { exact: true })).toHaveValue('')
  // The details cannot be opened on their own: without an account form filled in before, the page
  // leads back to it.
  await page.goto('/#/account/personal-details')
  await expect(page).toHaveURL(/sign-up$/)

  // The newest mail belongs to this sign-up. Opening its link is what confirms the account, which
  // is checked on the newest account in the backend's facts.
  const confirmation = backend.facts.mails.at(-1)!
  await page.goto(confirmation.link)
  await expect(page).toHaveURL(/#\/$/)
  expect(backend.facts.accounts.at(-1)).toMatchObject({ isEmailConfirmed: true })
})

test("the phone's back button keeps what was typed", async ({ page }) => {
  await chooseTenant(page, 116)
  await page.goto('/')
  // The form is reached by buttons from the start page, so the history holds the steps a user
  // would have made.
  await page.getByRole('button', { name: 'Start' }).click()
  await page.getByRole('button', { name: 'Create account' }).click()
  await fillAccount(page, 'new@example.com')
  await page.getByRole('button', { name: 'Continue to your details' }).click()
  await expect(page).toHaveURL(/personal-details/)
  await page.goBack()
  await expect(page.getByLabel('Email address', { exact: true })).toHaveValue('new@example.com')
})

test("an address that couldn't be checked is asked about again", async ({ page, backend }) => {
  await chooseTenant(page, 116)
  // Aborts the first check alone. That request does not reach the backend, so the one call counted
  // at the end is the repeated check, and it is the one that enables the button.
  await page.route(/verify-email/, (route) => route.abort(), { times: 1 })
  await page.goto('/#/account/sign-up')
  await fillAccount(page, 'new@example.com')
  await expect(page.getByRole('button', { name: 'Continue to your details' })).toBeEnabled()
  expect(backend.callsTo(/verify-email/)).toHaveLength(1)
})

test('a city is found also by who taps before the cities have come', async ({ page }) => {
  const release = await holdBack(page, /\/city/)
  await openDetails(page)
  await page.getByLabel('City').click()
  await expect(page).toHaveURL(/location-picker/)
  // Released only when the picker is open, so the list has to fill while it is on screen; the
  // search below then works on cities that came after the tap.
  release()
  await page.getByPlaceholder('Search').fill('tor')
  await page.getByRole('button', { name: 'Toronto' }).click()
  await expect(page.getByLabel('City')).toHaveValue('Toronto')
})

test('a picked country stays with whoever goes back at once', async ({ page }) => {
  await openDetails(page)
  await page.getByLabel('Country').click()
  await page.getByPlaceholder('Search').fill('can')
  // Laid after the picker has its countries, so it catches a later request for them. The user goes
  // back while that is open, and neither the choice nor the calling code derived from it may
  // depend on its answer.
  const release = await holdBack(page, /\/country$/)
  await page.getByRole('button', { name: 'Canada' }).click()
  // Waits until the picker has closed; otherwise going back would leave the picker instead of the
  // details.
  await expect(page).toHaveURL(/personal-details$/)
  await page.goBack()
  release()
  await page.getByRole('button', { name: 'Continue to your details' }).click()
  await expect(page.getByLabel('Country')).toHaveValue('Canada')
  await expect(page.getByLabel('Code')).toHaveValue(/\+1/)
})

test('a phone number keeps its calling code, whatever country is looked at', async ({ page }) => {
  await openDetails(page)
  const phone = page.getByLabel('Phone number')
  await phone.fill('+48 512 345 678')
  // The rounds build on each other. With Poland the code +48 belongs to the country, so the field
  // shows 512345678. With Canada it does not, so it returns to the number: +48512345678 rather
  // than a Canadian number made of Polish digits.
  for (const [country, shown] of [
    ['Poland', '512345678'],
    ['Canada', '+48512345678'],
  ] as const) {
    await page.getByLabel('Country').click()
    await page.getByPlaceholder('Search').fill(country)
    await page.getByRole('button', { name: country }).click()
    await expect(phone).toHaveValue(shown)
  }
})

test('answers stay and rules speak when another language comes into the form', async ({ page }) => {
  await chooseTenant(page)
  await page.goto('/')
  // French is chosen below, but its texts are held, so the form is filled in English and changes
  // language with the answers already in it.
  const release = await holdBack(page, /i18n\/fr-CA/)
  await page.getByRole('button', { name: 'Eng' }).click()
  await page.getByRole('menuitem', { name: 'Français' }).click()
  await page.getByRole('button', { name: 'Create account' }).click()
  await fillAccount(page, 'new@example.com')
  await page.getByLabel('Email address, once more').fill('old@example.com')
  await page.getByLabel('Yes, I am').click()
  await page.getByLabel('Yes', { exact: true }).click()
  await expect(page.getByText("The email addresses don't match")).toBeVisible()
  release()
  // The message already on screen must change its language as well, without the field being
  // touched again.
  await expect(page.getByText('Les adresses courriel ne correspondent pas')).toBeVisible()
  await page.getByLabel('Adresse courriel, une seconde fois').fill('new@example.com')
  // The eligibility questions were answered in English and are not answered again, so the button
  // works only if those answers outlived the change.
  await page.getByRole('button', { name: 'Continuer vers vos renseignements' }).click()
  await expect(page).toHaveURL(/personal-details/)
})

/**
 * Waits for the picker to be on screen before going back, so that the step back closes the picker
 * and not the form.
 */
const lookAtCountries = async (page: Page) => {
  await page.getByLabel('Country').click()
  await expect(page.getByPlaceholder('Search')).toBeVisible()
  await page.goBack()
}

/** The fewest details that open a picker. */
const askForCountryAlone = ({ configuration }: Facts) => {
  const creation = configuration.find(({ feature }) => feature === 'accountCreation')!
  // Replaces the whole configuration, so it has to run before the page is opened and reads it.
  // With the country as the single field, the account can be created without filling anything in.
  creation.config = { personalDetails: { formFields: [{ name: 'countryId', label: 'Country' }] } }
}

// Each row is a way to leave while the save is held: one step back, a round trip through the
// country picker, or cancelling.
for (const [place, leave] of [
  ['back at the sign-up', (page: Page) => page.goBack()],
  ['at the next look at the form', lookAtCountries],
  ['at home', (page: Page) => press(page, 'Cancel')],
] as const)
  test(`whoever leaves while the account is made is told of it ${place}, and makes no second one`, async ({
    page,
    backend,
  }) => {
    askForCountryAlone(backend.facts)
    await openDetails(page)
    const release = await holdSaves(page, /\/user$/)
    await page.getByRole('button', { name: 'Create account' }).click()
    await leave(page)
    // Matches enabled buttons alone, under the names of both forms and of the start page. As long
    // as the save is open, none of them may offer a way to a second account.
    await expect(page.getByRole('button', { name: /your details|Create account/, disabled: false })).toHaveCount(0)
    release()
    // Whoever is still leaving is told by the page, too.
    await expect(page.getByText('Your account is ready').first()).toBeVisible()
    expect(backend.callsTo(/^POST .*\/user$/)).toHaveLength(1)
  })

test('an outage costs a new account none of its details', async ({ page, backend }) => {
  askForCountryAlone(backend.facts)
  await openDetails(page)
  // Fails the first save of the profile. The route answers it before the backend sees it, so the
  // single PUT counted below is the repetition.
  await page.route(/userProfile$/, (route) => route.fulfill({ status: 503 }), { times: 1 })
  await page.getByRole('button', { name: 'Create account' }).click()
  await expect(page.getByText('Open its link to confirm your address')).toBeVisible()
  // count() does not wait; it is meaningful because the message above shows that the creation has
  // ended.
  expect(await page.getByText('Network error').count()).toBe(0)
  expect(backend.callsTo(/^PUT .*userProfile/)).toHaveLength(1)
})

test('an account that is made on a phone locked for somebody else gets its details', async ({ page, backend }) => {
  askForCountryAlone(backend.facts)
  await signIn(page, 'associate', { tenantId: 116 })
  // Set by an init script, so that the lock is in the storage before the app's own code runs on
  // each load.
  await page.addInitScript(() => localStorage.setItem('touchIdEnabled', 'true'))
  await openDetails(page)
  await page.getByLabel('Country').click()
  await page.getByPlaceholder('Search').fill('can')
  await page.getByRole('button', { name: 'Canada' }).click()
  await page.getByRole('button', { name: 'Create account' }).click()
  await expect(page.getByText('Open its link to confirm your address')).toBeVisible()
  // The newest account is the one just made, not the associate's, whose session is still on the
  // phone: the country must have gone to the right one.
  expect(backend.facts.accounts.at(-1)).toMatchObject({ profile: { country: 'Canada' } })
})

test('whoever went back finds the sign-up as it was when the account could not be made', async ({ page, backend }) => {
  askForCountryAlone(backend.facts)
  await openDetails(page)
  await breakDown(page, /\/user$/)
  const release = await holdSaves(page, /\/user$/)
  await page.getByRole('button', { name: 'Create account' }).click()
  await page.goBack()
  await expect(page.getByRole('progressbar')).toBeVisible()
  // The failure is kept open until the user is back on the sign-up, so the progress bar has to
  // give way to the filled form and the error together.
  release()
  await expect(page.getByLabel('Email address', { exact: true })).toHaveValue('new@example.com')
  await expect(page.getByText('Network error')).toBeVisible()
})

test('whoever has looked at the branches of the sign-up only browses those of the contact page', async ({ page }) => {
  // The branches are a list then.
  await page.route(/maps\.js/, (request) => request.abort())
  await openDetails(page)
  await page.getByLabel('Branch').click()
  // Makes sure the branches were opened for the sign-up before leaving, as this test is about
  // whether that purpose sticks to them.
  await expect(page).toHaveURL(/signup\/branches/)
  await follow(page, '/contact-us/branch')
  await page.getByRole('button', { name: 'Find your branch' }).click()
  await page.getByLabel('Enter an address').click()
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Halvex Ottawa' }).click()
  // The article has to be there first: a count of zero would also be met by a page that has not
  // been drawn yet.
  await expect(page.getByRole('article')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Make this my branch' })).toHaveCount(0)
})
