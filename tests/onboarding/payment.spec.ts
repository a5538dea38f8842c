/*
 * Covers the steps that settle how somebody is paid, from the choice of the way to the form that
 * belongs to it. testSteps runs the plain cases, each with its input and the data expected from
 * it. The longer tests put their steps into backend.facts before they open the page, then hold
 * back, fail or count calls. Most of them are about the name of the bank, which is looked up by
 * the routing number or typed by hand, and has to fit the number that stands in the field.
 */
import { expect, type Page } from '@playwright/test'
import { test } from '../helpers/backend.ts'
import { later } from '../helpers/later.ts'
import { holdBack } from '../helpers/steps.ts'
import { given, goOn, open, setSteps, sign, testSteps } from '../helpers/onboardingSteps.ts'

const fillAccount = async (page: Page, routingNumber: string) => {
  // Without exact, this label would also match "Account number once more", and Playwright refuses
  // to fill when a locator finds two fields.
  await page.getByLabel('Account number', { exact: true }).fill('0012345')
  await page.getByLabel('Account number once more').fill('0012345')
  await page.getByLabel('Routing number', { exact: true }).fill(routingNumber)
}

/**
 * The keys say Filling here but Filing in marriedFilingJointlyW4 below, so one can't stand in for
 * the other.
 */
const federal = { single: false, marriedFillingSeparately: true, marriedFillingJointly: false, headOfHousehold: false }

testSteps([
  { step: 'PAYMENT_INTRO', button: 'Continue', data: null },
  {
    step: 'PAYMENT_METHOD_DEPOSIT',
    answer: async (page) => {
      // Spaces between and after the digits have to be gone from the data, which holds the number
      // as a whole and once more digit by digit, from routingNumber1 to routingNumber9.
      await fillAccount(page, '123 456 789 ')
      await page.getByRole('button', { name: 'Savings' }).click()
      // The name arrives by a lookup and is part of the expected data, so it is awaited before
      // going on.
      await expect(page.getByLabel('Name of the bank')).toHaveValue('First Harbor Bank')
    },
    button: 'Continue to signature',
    signs: true,
    data: {
      routingNumber: '123456789',
      ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9].map((digit) => [`routingNumber${digit}`, String(digit)])),
      accountNumber: '0012345',
      confirmAccountNumber: '0012345',
      financialInstitution: 'First Harbor Bank',
      accountType: 'Savings',
      checking: false,
      savings: true,
      directDeposit: true,
      initials: 'RC',
    },
  },
  {
    step: 'PAYMENT_METHOD_NETWORK',
    button: 'Continue to signature',
    signs: true,
    data: { moneyNetworkService: true, initialsMN: 'RC' },
  },
  {
    step: 'PAYMENT_METHOD_NETWORK',
    name: 'a person whose names are null',
    given: given('SC', { firstName: null, lastName: null }),
    button: 'Continue to signature',
    signs: true,
    data: { moneyNetworkService: true, initialsMN: '' },
  },
  {
    step: 'PAYMENT_METHOD_PAPERCHECK',
    // "N1" has the right length but isn't two letters, so leaving the field brings up the hint.
    // "ny " is then taken as "NY", trimmed and in capitals. Street and city are expected without
    // being typed, so the form has to bring them along.
    answer: async (page) => {
      const state = page.getByLabel('State')
      await state.fill('N1')
      await state.blur()
      await page.getByText('Use the two letters of the state').waitFor()
      await state.fill('ny ')
    },
    button: 'Send my checks here',
    data: { addressLine1: '12 Orchard Lane', city: 'Columbia', state: 'NY' },
  },
  {
    step: 'STATE_TAX_FORMS_START',
    name: 'other answers than the federal ones',
    // The later answer replaces the earlier one.
    answer: async (page) => {
      await page.getByRole('button', { name: 'Yes' }).click()
      await page.getByRole('button', { name: 'No' }).click()
    },
    button: 'Continue',
    data: { isDeductionsSameAsFederal: false },
  },
  {
    step: 'STATE_TAX_FORMS_START_W4',
    name: 'the federal answers',
    // Writes into the known answers of the flow itself. Married filing separately comes out as
    // singleOrMarriedW4, and an income of 0 has to stay 0 rather than be taken for a missing one.
    given: ({ onboardingFlows: [flow] }) => Object.assign(flow!.known, federal, { otherIncome: 0 }),
    answer: (page) => page.getByRole('button', { name: 'Yes' }).click(),
    button: 'Continue',
    data: {
      isDeductionsSameAsFederal: true,
      singleOrMarriedW4: true,
      marriedFilingJointlyW4: false,
      headOfHouseholdW4: false,
      otherIncomeW4: 0,
    },
  },
])

test('the way of payment decides which form follows, and can be chosen anew from there', async ({ page, backend }) => {
  setSteps(backend.facts, 'PAYMENT_METHOD')
  backend.facts.onboardingFlows[0]!.known.state = 'NY'
  await open(page, '/onboarding/payment-method')
  // The second click must not send the answer again: the list at the end holds the pay card once.
  await page.getByRole('button', { name: 'Pay card' }).dblclick()
  await expect(page.getByRole('heading', { name: 'Your pay card' })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  await page.getByRole('button', { name: 'Paper check' }).click()
  await expect(page.getByRole('heading', { name: 'Your paper check' })).toBeVisible()
  // The bodies are JSON text and are parsed first. The order counts, and choosing anew is a call
  // of its own.
  expect(backend.callsTo(/complete-step/).map(({ body }) => (JSON.parse(body!) as { data: unknown }).data)).toEqual([
    { paymentMethod: 'MONEY_NETWORK' },
    { paymentMethod: 'PAPER_CHECK' },
  ])
})

test('an address for the checks leads on once it is taken, also while the onboarding can’t be read', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, 'PAYMENT_METHOD_PAPERCHECK', 'PAYMENT_METHOD_NETWORK')
  await open(page, '/onboarding/payment-method-papercheck')
  await page.getByLabel('City').waitFor()
  // The flow has to be read once for the page to open, so reading it fails only from here on. The
  // $ leaves addresses with a longer path alone, among them any complete-step call below the flow.
  await page.route(/onboarding-flow$/, (call) => call.abort())
  await page.getByRole('button', { name: 'Send my checks here' }).click()
  await expect(page.getByRole('heading', { name: 'Your pay card' })).toBeVisible()
  // The failed reading must not make the address go out a second time.
  expect(backend.callsTo(/complete-step/)).toHaveLength(1)
})

test('a bank is looked up once for each number, and again after an outage, which closes nothing', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, 'PAYMENT_METHOD_DEPOSIT')
  // Holds the last nine characters of each requested address, which are the routing number.
  const asked: string[] = []
  const late = later<void>()
  // The route looks at this for each request, so a new value takes effect from the next lookup on.
  let status = 200
  await page.route(/routing-numbers/, async (call) => {
    asked.push(call.request().url().slice(-9))
    if (status !== 200) return call.fulfill({ status, json: {} })
    // Holds back the first lookup alone; later ones pass it by and can be answered sooner.
    if (asked.length === 1) await late.promise
    await call.fallback()
  })
  await open(page, '/onboarding/payment-method-deposit')
  const [routing, bank] = [page.getByLabel('Routing number', { exact: true }), page.getByLabel('Name of the bank')]
  const next = page.getByRole('button', { name: 'Continue to signature' })

  await fillAccount(page, '123456789')
  // The second number is typed while the first is still unanswered. Its name has to be there
  // before the first answer is let go, so the two arrive in reverse order.
  await routing.fill('100200300')
  await expect(bank).toHaveValue('Prairie Savings')
  late.resolve()
  await expect(next).toBeEnabled()

  // Nobody has said that there is no such bank: its name can be typed.
  status = 500
  // The name found for the previous number has to go, even though this lookup fails.
  await routing.fill('555000111')
  await expect(bank).toHaveValue('')
  await expect(next).toBeDisabled()
  await bank.fill('Lakeside')
  await expect(next).toBeEnabled()
  await expect(page.getByText('find a bank')).toBeHidden()
  // Six more keys must not mean six more lookups: 555000111 is asked for twice in all, once more
  // after the outage and then no more while typing goes on.
  await bank.pressSequentially(' Union')
  expect(asked).toEqual(['123456789', '100200300', '555000111', '555000111'])

  // Now somebody does.
  status = 404
  // Leaving the field asks again. A 404 is a real answer, unlike the 500 before, so it closes the
  // button although a name has been typed.
  await bank.blur()
  await expect(page.getByText('find a bank')).toBeVisible()
  await expect(page.getByRole('alert')).toBeHidden()
  await expect(next).toBeDisabled()

  status = 500
  await routing.fill('123456789')
  // With the name empty, leaving the number field has to look it up once more, so the name turns
  // up after the outage without the number being typed again.
  await bank.fill('')
  status = 200
  await routing.focus()
  await routing.blur()
  await expect(bank).toHaveValue('First Harbor Bank')

  // Whoever closes the sheet keeps what they have typed.
  await goOn(page, 'Continue to signature')
  // Nothing is filled in again after this, so the signature at the end shows that the values are
  // still there.
  await page.keyboard.press('Escape')
  await goOn(page, 'Continue to signature')
  await sign(page)
  await expect(page).toHaveURL(/congratulations$/)
})

test('a name that was looked up goes with its number, and a typed one stays', async ({ page, backend }) => {
  setSteps(backend.facts, 'PAYMENT_METHOD_DEPOSIT')
  await open(page, '/onboarding/payment-method-deposit')
  // An answer of 200 without a name: nothing can be filled in, but a typed name is accepted.
  await page.route(/111000025$/, (call) => call.fulfill({ json: {} }))
  const [routing, bank] = [page.getByLabel('Routing number', { exact: true }), page.getByLabel('Name of the bank')]
  const next = page.getByRole('button', { name: 'Continue to signature' })
  await fillAccount(page, '123456789')
  await expect(bank).toHaveValue('First Harbor Bank')
  await routing.fill('111000025')
  await expect(bank).toHaveValue('')
  await expect(next).toBeDisabled()
  await bank.fill('My bank')
  // The number is incomplete for a moment and then whole again, and the typed name has to outlast
  // both.
  await routing.fill('11100002')
  await routing.fill('111000025')
  await expect(next).toBeEnabled()
  await expect(bank).toHaveValue('My bank')

  // Whoever types it again over a found one keeps it, whatever they look at next.
  await routing.fill('123456789')
  // A number whose bank is found replaces even a typed name.
  await expect(bank).toHaveValue('First Harbor Bank')
  await bank.fill('My bank')
  // The name field isn't empty this time, so leaving the number field must not bring the found
  // name back.
  await routing.focus()
  await routing.blur()
  await goOn(page, 'Continue to signature')
  await expect(bank).toHaveValue('My bank')
})

test('the name of the bank is the typed one or the found one, never both, and nobody signs while it is looked up', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, 'PAYMENT_METHOD_DEPOSIT')
  // Each entry is a function that lets one held answer go: the first for 100200300, the second for
  // 123456789.
  const answers = [await holdBack(page, /100200300$/), await holdBack(page, /123456789$/)]
  await open(page, '/onboarding/payment-method-deposit')
  const [routing, bank] = [page.getByLabel('Routing number', { exact: true }), page.getByLabel('Name of the bank')]
  const next = page.getByRole('button', { name: 'Continue to signature' })

  // Whoever is about to type the name types over the one that is found.
  await fillAccount(page, '100200300')
  await bank.focus()
  answers[0]!()
  await expect(bank).toHaveValue('Prairie Savings')
  // The typed letters take the place of "Prairie Savings" instead of being added to it.
  await bank.pressSequentially('First H')
  await expect(next).toBeEnabled()

  await routing.fill('123456789')
  await expect(next).toBeDisabled()
  // Filling the number took the focus away. End puts the caret behind "First H", so that "ar" is
  // appended.
  await bank.press('End')
  await bank.pressSequentially('ar')
  // The answer comes in the midst of typing and must not touch the name: "First H", "ar" and "bor"
  // have to add up to "First Harbor".
  answers[1]!()
  await expect(next).toBeEnabled()
  await bank.pressSequentially('bor')
  await expect(bank).toHaveValue('First Harbor')
})
