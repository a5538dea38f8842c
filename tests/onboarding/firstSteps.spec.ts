/*
 * Covers the first steps of the onboarding and the hand-over to the outside service that verifies
 * the right to work. A table for testSteps holds the plain steps with the data they send. The
 * tests after it set up the backend's facts, open the app and follow the new hire out to the
 * service and back: in the browser, in a window above the app on a phone, while a completion is
 * still on its way, and without a usable link.
 */
import { expect } from '@playwright/test'
import { test } from '../helpers/backend.ts'
import { onPhone, signInAs } from '../helpers/phone.ts'
import { holdBack, route } from '../helpers/steps.ts'
import { given, goOn, open, setSteps, testSteps } from '../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'GET_STARTED_INTRO',
    button: 'I am ready',
    data: {
      employerName: 'Halvex Staffing Inc.',
      employerEIN: '00-1234567',
      employerAddress: '100 Harvest Avenue',
      employerCity: 'Atlanta',
      employerState: 'GA',
      employerZipCode: '30303',
    },
  },
  {
    step: 'GET_STARTED_OFFER',
    answer: (page) => page.getByRole('button', { name: 'Read more' }).click(),
    button: 'Continue',
    data: null,
  },
  {
    step: 'GET_STARTED_SIGNATURE',
    answer: async (page) => {
      // The two spaces are deliberate. The legal name keeps them, while the initials come out as
      // 'RDC': the gap adds no letter, and the small 'de' gives a capital.
      await page.getByLabel('Full legal name').fill('Robin  de Castillo')
      // The font expected in the data is the one reached after three changes, so it depends on the
      // order in which the styles are offered.
      for (const _ of [1, 2, 3]) await page.getByRole('button', { name: 'Change the style' }).click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { legalName: 'Robin  de Castillo', initials: 'RDC', fontFamily: 'BradleyHandITCTTBold' },
  },
  {
    step: 'I9_FORMS_DETAILS',
    answer: (page) => page.getByRole('button', { name: 'Next' }).click(),
    button: 'Continue',
    data: null,
  },
  { step: 'I9_AUTHORIZED_REPRESENTATIVE', name: 'nobody', button: 'Next', data: { authorizedRepEmail: '' } },
  {
    step: 'I9_AUTHORIZED_REPRESENTATIVE',
    name: 'somebody',
    answer: async (page) => {
      const address = page.getByLabel('Email address of your representative')
      await address.fill('neighbour at example.com')
      // Leaving the field brings up the message about the address. The valid one is filled in
      // afterwards, and it alone is sent.
      await address.blur()
      await expect(page.getByText('Enter a valid email address')).toBeVisible()
      await address.fill('neighbour@example.com')
    },
    button: 'Next',
    data: { authorizedRepEmail: 'neighbour@example.com' },
  },
  {
    step: 'I9_AUTHORIZED_REPRESENTATIVE',
    name: 'whoever was named before',
    given: given('SC', { authorizedRepEmail: 'neighbour@example.com' }),
    button: 'Next',
    data: { authorizedRepEmail: 'neighbour@example.com' },
  },
  { step: 'I9_ARBITRATION_AGREEMENT', button: 'Ready to e-sign', signs: true, data: null },
  {
    step: 'PAYMENT_I9_CONFIRMED',
    // Written into what the flow knows, not into the data of a step. The completion is then
    // expected to carry it along.
    given: ({ onboardingFlows: [flow] }) => Object.assign(flow!.known, { i9OnFile: true }),
    button: 'Continue',
    data: { i9OnFile: true, email: 'newhire@example.com', eVerifyStatus: 'Review of case data required.' },
  },
])

test('a result of the I-9 that could not be recorded brings the page back', async ({ page, backend }) => {
  setSteps(backend.facts, 'PAYMENT_I9_CONFIRMED')
  Object.assign(backend.facts.onboardingFlows[0]!.known, { i9OnFile: true })
  // Answers the completion with a failure in the browser itself, and has to be in place before the
  // button is pressed.
  await page.route(/complete-step/, (call) => call.fulfill({ status: 500, json: { errorName: 'InternalError' } }))
  await open(page, '/onboarding/payment-i9-confirmed')
  await goOn(page, 'Continue')
  await page.getByRole('alert').waitFor()
  // Polled, because the app may already have moved on when the failure arrives and then has to
  // return to this step.
  await expect.poll(() => route(page)).toBe('/onboarding/payment-i9-confirmed')
  await expect(page.getByRole('heading', { name: 'We are looking through' })).toBeVisible()
})

const handOff = '/onboarding/i9-forms-us-verify'

test('the verification service gets the new hire with their data, and leads them back to the next step', async ({
  page,
  backend,
}) => {
  // The details come first, the hand-over second and the arbitration agreement last, so the test
  // can see both where the new hire leaves the app and where they come back in.
  setSteps(backend.facts, 'I9_FORMS_DETAILS', 'I9_FORMS_USVERIFY', 'I9_ARBITRATION_AGREEMENT')
  await open(page, '/onboarding')
  await page.getByRole('button', { name: /minutes left/ }).click()
  await goOn(page, 'Continue')
  await page.waitForURL(/usverify-post/)
  const given = new URL(page.url()).searchParams
  // Compares the whole list in its order, so a parameter that is added, dropped or moved fails
  // here.
  expect([...given.keys()]).toEqual(['mobile_app', 'forward_to', 'employee_phone', 'authorized_rep_email_address'])
  expect(given.get('employee_phone')).toBe('8035550110')

  // Whoever goes back isn't sent there again at once.
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'Your right to work' })).toBeVisible()
  // Forward leads to the service again, whose form is then submitted to return to the app. There
  // the next step is the agreement, not the hand-over once more.
  await page.goForward()
  await page.getByRole('button', { name: 'Submit' }).click()
  await page.getByRole('button', { name: '2 minutes left' }).click()
  await expect(page.getByRole('heading', { name: 'Settling disputes' })).toBeVisible()
})

test('the service gets the representative as corrected, also while that is still being sent', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, 'I9_AUTHORIZED_REPRESENTATIVE', 'I9_FORMS_USVERIFY')
  const [step] = backend.facts.onboardingFlows[0]!.steps
  // The step starts out as done with a former address, so the service would get that one if the
  // correction were overlooked.
  Object.assign(step!, { isDone: true, data: { authorizedRepEmail: 'former@example.com' } })
  // Keeps the completion waiting until the returned function is called, which gives the test time
  // to go on before the backend knows the new address.
  const answer = await holdBack(page, /complete-step/)
  await open(page, '/onboarding/i9-authorized-representative')
  await page.getByLabel('Email address of your representative').fill('neighbour@example.com')
  await goOn(page, 'Next')
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: '2 minutes left' }).click()
  // While the completion is held back, the app stays on its own hand-over page and doesn't leave
  // for the service yet.
  await expect(page).toHaveURL(`/#${handOff}`)
  answer()
  await page.waitForURL(/usverify-post/)
  // Read from the address that the service was opened with: it has to be the corrected one, not
  // the former.
  expect(new URL(page.url()).searchParams.get('authorized_rep_email_address')).toBe('neighbour@example.com')
})

test('on a phone the service opens above the app, and each way out of it leads to what is due then', async ({
  page,
  backend,
}) => {
  // Set up before the app is opened, so that it finds itself on a phone from the start.
  const phone = await onPhone(page, 'android')
  const [flow] = backend.facts.onboardingFlows
  setSteps(backend.facts, 'I9_FORMS_USVERIFY', 'I9_ARBITRATION_AGREEMENT')
  await signInAs(page, 'newhire')
  await page.getByRole('link', { name: 'Continue' }).click()
  // Matches any number of minutes, as the button is used again after the number may have changed.
  const goOnFromHome = page.getByRole('button', { name: /minutes left/ })
  await goOnFromHome.click()
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.openWebView')).toHaveLength(1)
  // The window is opened first and shown once its page has loaded, so the test has to report the
  // loading before it can expect the show call.
  await phone.emit('CapgoInAppBrowser.browserPageLoaded', { id: 'window-1' })
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.show')).not.toEqual([])
  await phone.pressBackInWindow()
  // The back key leaves the step undone, so the same time remains as before.
  await expect(page.getByRole('button', { name: '3 minutes left' })).toBeVisible()

  await goOnFromHome.click()
  // The calls add up over the whole test: two means that the window was opened a second time.
  await expect.poll(() => phone.callsTo('CapgoInAppBrowser.openWebView')).toHaveLength(2)
  // Marks the step as done directly in the backend's facts, as if the service had reported it
  // while the window was open.
  flow!.steps[0]!.isDone = true
  const url = `${new URL(page.url()).origin}/onboarding`
  // The way back is recognised although the address carries a query after the path.
  await phone.emit('CapgoInAppBrowser.urlChangeEvent', { id: 'window-1', url: `${url}?from=service` })
  await expect(page.getByRole('button', { name: '2 minutes left' })).toBeVisible()
  // One call for both visits: the app closes the window itself on the way back by address, and
  // didn't have to after the back key.
  expect(await phone.callsTo('CapgoInAppBrowser.close')).toHaveLength(1)
  expect(route(page)).toBe('/onboarding')
})

test('without a link that the web can open, the new hire is told whom to ask', async ({ page, backend }) => {
  setSteps(backend.facts, 'I9_FORMS_USVERIFY')
  // What a step has sent lies over what the backend knows.
  backend.facts.onboardingFlows[0]!.steps[0]!.data = { linkToForm: 'javascript:alert(1)' }
  await open(page, handOff)
  await expect(page.getByRole('heading', { name: 'Please contact administrator' })).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect.poll(() => route(page)).toBe('/onboarding')
})

test('the new hire is handed over when the link to their form comes with a later answer', async ({ page, backend }) => {
  setSteps(backend.facts, 'I9_FORMS_USVERIFY')
  const [step] = backend.facts.onboardingFlows[0]!.steps
  // A null under this key still lies over the link that the backend knows, so there is nothing to
  // open. Setting the whole data to null further down takes the cover away, and the known link
  // counts again.
  step!.data = { linkToForm: null }
  await open(page, handOff)
  await page.getByRole('heading', { name: 'Please contact administrator' }).waitFor()
  step!.data = null
  // Tells the app that its visibility has changed, as when someone returns to the tab. That makes
  // it ask the backend again, and the hand-over follows without a click.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })))
  await page.waitForURL(/usverify-post/)
})
