/*
 * Runs the disclosures and the employment papers through testSteps, with the data expected for
 * each way of answering them. Some steps appear twice under different names, because what was
 * chosen or read, and in which order, changes the data. Two tests of their own follow for what the
 * table can't express: a dialog that comes between the button and the signature, and a film whose
 * viewing depends on the clock.
 */
import { expect, type Page } from '@playwright/test'
import { test } from '../helpers/backend.ts'
import { expectLegible } from '../helpers/legible.ts'
import { goOn, open, sign, testSteps } from '../helpers/onboardingSteps.ts'

const today = new Date()
/**
 * Day, short month and year with single spaces and no leading zero, so the seventh of March begins
 * '7 Mar'.
 */
const date = [today.getDate(), today.toLocaleString('en-US', { month: 'short' }), today.getFullYear()].join(' ')
const company = 'Halvex'

/** Opens a document of the hub, looks at it and returns. */
const readAtHub = async (page: Page, card: string, way = 'Done') => {
  await page.getByRole('button', { name: card }).click()
  // The button shows that the document is open. Without the wait, the check of legibility could
  // look at the hub instead.
  await page.getByRole('button', { name: 'Done' }).waitFor()
  await expectLegible(page)
  // A document can be left by either button, and the entries below use both, since the way out
  // must not matter for what counts as read.
  await page.getByRole('button', { name: way }).click()
}

const minnesota = (page: Page) => page.getByText('I live or work in Minnesota')

testSteps([
  { step: 'DISCLOSURE_INTRO', button: 'Continue', data: null },
  { step: 'DISCLOSURE_CONSUMER', button: 'I have read this', data: null },
  { step: 'DISCLOSURE_CONSUMER_2', button: 'Continue', data: null },
  { step: 'DISCLOSURE_CALIFORNIA', button: 'Ready to e-sign', signs: true, data: {} },
  {
    step: 'DISCLOSURE_CALIFORNIA',
    name: 'a copy, asked for on the first form, and a look at the second',
    // The copy is asked for on the first form, then the second is opened and closed. The data must
    // still say true, so the choice has to outlast the change of forms.
    answer: async (page) => {
      await page.getByRole('button', { name: 'Disclosure about reports' }).click()
      await page.getByText('I want a copy').click()
      await expectLegible(page)
      await page.getByRole('button', { name: 'Back to the forms' }).click()
      await page.getByRole('button', { name: 'Permission for the background check' }).click()
      await expectLegible(page)
      await page.getByRole('button', { name: 'Back to the forms' }).click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { iWantToReceiveCopyCADisclosure: true },
  },
  { step: 'DISCLOSURE_AUTHORIZATION', button: 'Ready to e-sign', signs: true, data: { bgAuthState: null } },
  {
    step: 'DISCLOSURE_AUTHORIZATION',
    name: 'asks for one copy',
    // The later choice replaces the earlier one: the data holds 'OK' alone. Without any choice, as
    // in the entry before, it is null.
    answer: async (page) => {
      await minnesota(page).click()
      await page.getByText('I live or work in Oklahoma').click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { bgAuthState: 'OK' },
  },
  { step: 'DISCLOSURE_FCRA', button: 'I have read this', data: null },
  { step: 'DISCLOSURE_DRUG', button: 'Ready to e-sign', signs: true, data: null },
  { step: 'PAPERWORK_INTRO', button: 'Continue', data: null },
  {
    step: 'PAPERWORK_EMPLOYMENT',
    name: 'the policy was read before another document',
    // The policy is opened first and three other documents after it, so isCovidPolicyRead is
    // expected to be false. The next entry ends with the policy and expects true.
    answer: async (page) => {
      await readAtHub(page, 'Covid-19 policy')
      await readAtHub(page, 'Employee acknowledgment')
      await readAtHub(page, 'Film: respect at work')
      await readAtHub(page, 'Benefits', 'Back')
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { isCovidPolicyRead: false, date, company },
  },
  {
    step: 'PAPERWORK_EMPLOYMENT',
    name: 'the policy was read last',
    answer: (page) => readAtHub(page, 'Covid-19 policy', 'Back'),
    button: 'Ready to e-sign',
    signs: true,
    data: { isCovidPolicyRead: true, date, company },
  },
  { step: 'PAPERWORK_CONTACT', button: 'Ready to e-sign', signs: true, data: null },
])

test('who lives in Minnesota sees the request for a copy once more before signing', async ({ page, backend }) => {
  // Set before the page is opened, so that the app loads the account with this state.
  backend.facts.accounts.find(({ id }) => id === 'h1')!.profile.state = 'MN'
  await open(page, '/onboarding/disclosure-authorization')
  await minnesota(page).click()
  await goOn(page, 'Ready to e-sign')
  const dialog = page.getByRole('dialog')
  // Exactly one box is ticked, although nothing has been clicked in the dialog yet: the choice
  // made on the page is carried over.
  await expect(dialog.getByRole('checkbox', { checked: true })).toHaveCount(1)
  // A look ahead and back again before going on. The choice has to survive it, as the body sent
  // below must contain 'MN'.
  await dialog.getByRole('button', { name: 'Next' }).click()
  await dialog.getByRole('button', { name: 'Back' }).click()
  await dialog.getByRole('button', { name: 'Continue' }).click()
  await sign(page)
  // The call goes out some time after the signature. Until then there is no first call and the
  // value is undefined, so the check is repeated.
  await expect.poll(() => backend.callsTo(/complete-step/)[0]?.body).toContain('{"bgAuthState":"MN"}')
})

test('a film counts as viewed after five seconds, each time anew', async ({ page }) => {
  // Has to come before the page is opened, so that the page's timers run on the clock that the
  // test moves.
  await page.clock.install()
  await open(page, '/onboarding/paperwork-employment')
  // The second round finds 'Not yet viewed' again, which shows that the first viewing isn't
  // remembered.
  for (let visit = 0; visit < 2; visit++) {
    await page.getByRole('button', { name: 'Film: safety at work' }).click()
    await expect(page.getByRole('status')).toHaveText('Not yet viewed')
    // Moves the page's clock on by 5000 milliseconds at once, so the test doesn't spend the five
    // seconds waiting.
    await page.clock.fastForward(5000)
    await expect(page.getByRole('status')).toHaveText('Viewed')
    await page.getByRole('button', { name: 'Done' }).click()
  }
})
