/*
 * Covers the federal tax steps and the state steps that build on their answers. In the table given
 * prepares what the flow knows, answer fills in the form, and data is what has to come out. A
 * state step can take over federal answers or ask anew, so several entries use the same step and
 * differ in what is known beforehand. Amounts are numbers in some fields and text in others, and
 * the expected data keeps to that difference. The last test takes two steps in a row after
 * removing their settings.
 */
import { expect, type Page } from '@playwright/test'
import { test } from '../helpers/backend.ts'
import { given, goOn, open, setSteps, testSteps } from '../helpers/onboardingSteps.ts'

const children = (page: Page) => page.getByLabel('How many of them are children')
const others = (page: Page) => page.getByLabel('How many others')
/**
 * A form can ask more than one question with Yes; the one about dependents comes last, as in the
 * Arkansas entry.
 */
const yes = (page: Page) => page.getByRole('button', { name: 'Yes', exact: true }).last()

/**
 * Yes comes first because the counts belong to that answer; selectOption then waits for each list
 * to be there.
 */
const pickCounts = async (page: Page, one: string, other: string) => {
  await yes(page).click()
  await children(page).selectOption(one)
  await others(page).selectOption(other)
}

/**
 * What three children and two others come to: 3 × 2000 = 6000 and 2 × 500 = 1000, together 7000.
 */
const amounts = { deductionsUnderAge: 6000, deductionsOverAge: 1000, deductionsTotal: 7000 }
const statement = {
  yearEndTaxStatement: 'yes',
  lastFourDigitsOfSsn: '4010',
  isAgreeToConsent: true,
  isNotConsent: false,
}

testSteps([
  {
    step: 'PAYMENT_YEAR_END_TAX',
    answer: (page) => page.getByText('Yes, electronically').click(),
    button: 'Continue',
    data: statement,
  },
  {
    step: 'PAYMENT_YEAR_END_TAX',
    name: 'a word of the state’s own, and no number known',
    // The state is set in the profile of the account h1, not in the flow. Without a known number
    // the last four digits have to be an empty text.
    given: ({ accounts, onboardingFlows: [flow] }) => {
      accounts.find(({ id }) => id === 'h1')!.profile.state = 'HI'
      delete flow!.known.ssn
    },
    startsAnew: true,
    // The word chosen goes into yearEndTaxStatement as it is, and isAgreeToConsent stays false for
    // this one.
    answer: (page) => page.getByText('I opt in', { exact: true }).click(),
    button: 'Continue',
    data: { ...statement, yearEndTaxStatement: 'optIn', lastFourDigitsOfSsn: '', isAgreeToConsent: false },
  },
  { step: 'PAYMENT_TERMS', button: 'Ready to e-sign', signs: true, data: null },
  {
    step: 'PAYMENT_WOTC',
    answer: async (page) => {
      await expect(page.getByRole('button', { name: 'Open the survey to continue' })).toBeDisabled()
      // Waiting for the popup starts before the click, as an event that comes before anybody
      // listens is lost. The button is closed until the link has been followed.
      const survey = page.waitForEvent('popup')
      await page.getByRole('link', { name: 'survey.example.com' }).click()
      await (await survey).close()
    },
    button: 'Continue',
    data: { isSurveyVisited: true },
  },
  {
    step: 'PAYMENT_FILING_STATUS',
    // One choice is spread over four flags, of which one is true, and a letter.
    answer: (page) => page.getByText('Married, filing separately').click(),
    button: 'Continue',
    data: {
      single: false,
      marriedFillingSeparately: true,
      marriedFillingJointly: false,
      headOfHousehold: false,
      federalTaxFilingStatus: 'M',
    },
  },
  { step: 'PAYMENT_DEPENDENTS', name: 'none', button: 'Continue', data: { isConfirmedIncomeLimit: false } },
  {
    step: 'PAYMENT_DEPENDENTS',
    name: 'worked out',
    answer: async (page) => {
      await pickCounts(page, '3', '2')
      // A second tap on the answer changes nothing.
      await yes(page).click()
    },
    button: 'Continue',
    data: { isConfirmedIncomeLimit: true, underAge: 3, overAge: 2, autoCalculate: true, ...amounts },
  },
  {
    step: 'PAYMENT_DEPENDENTS',
    name: 'typed',
    answer: async (page) => {
      await pickCounts(page, '1', '1')
      // Once the amounts aren't worked out automatically, all three are typed, and the total has
      // to be right: 1971.94 + 4816.42 = 6788.36. Until then the hint shows, and the button is
      // closed and has another name.
      await page.getByLabel('Work them out for me').click()
      await page.getByLabel('For the children').fill('1971.94')
      await page.getByLabel('For the others').fill('4816.42')
      await page.getByText('the sum of the two').waitFor()
      await expect(page.getByRole('button', { name: 'Complete the form' })).toBeDisabled()
      await page.getByLabel('Total').fill('6788.36')
    },
    button: 'Continue',
    data: {
      isConfirmedIncomeLimit: true,
      underAge: 1,
      overAge: 1,
      autoCalculate: false,
      deductionsUnderAge: 1971.94,
      deductionsOverAge: 4816.42,
      deductionsTotal: 6788.36,
    },
  },
  {
    step: 'PAYMENT_OTHER_ADJUSTMENTS',
    answer: async (page) => {
      const income = page.getByLabel('Other income')
      // A word instead of a number keeps the form on this step and brings up the hint. The two
      // fields that nobody touches are expected as 0.
      await income.fill('much')
      await goOn(page, 'Ready to e-sign')
      await page.getByText('Use digits only').waitFor()
      await income.fill('1250')
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { deductions: 0, otherIncome: 1250, stateAdditionalWithholdingsAmount: 0 },
  },
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS',
    name: 'as on the federal form',
    given: given('NY', { isDeductionsSameAsFederal: true, marriedFillingJointly: true }),
    button: 'Continue',
    data: { stateFilingStatus: 'marriedFilingJointly', claim1: '', claim2: 'M', claim3: '' },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS',
    name: 'as on the federal form, with children alone',
    given: given('AL', {
      isDeductionsSameAsFederal: true,
      isConfirmedIncomeLimit: true,
      underAge: 2,
      overAge: 0,
      deductionsUnderAge: 4000,
      deductionsOverAge: 0,
      deductionsTotal: 4000,
    }),
    button: 'Continue',
    data: expect.objectContaining({ claim4: '2', underAge: 2, overAge: 0, deductionsTotal: 4000 }) as object,
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS',
    name: 'as on the federal form',
    given: given('AL', {
      isDeductionsSameAsFederal: true,
      isConfirmedIncomeLimit: true,
      underAge: 2,
      overAge: 1,
      deductionsUnderAge: 4000,
      deductionsOverAge: 500,
      deductionsTotal: 4500,
    }),
    // A total taken over from the federal form is shown without a comma; one that is worked out
    // here has one, as in "$2,234.50" below. claim4 is the sum of both counts, 2 + 1 = 3, as text.
    answer: (page) => expect(page.getByLabel('Total')).toHaveValue('$4500'),
    button: 'Continue',
    data: {
      claim4: '3',
      isConfirmedIncomeLimitStateTax: true,
      autoCalculate: true,
      underAge: 2,
      overAge: 1,
      deductionsUnderAge: 4000,
      deductionsOverAge: 500,
      deductionsTotal: 4500,
      stateExemptions: 4500,
      deductionsUnderAgeW4: 4000,
      deductionsOverAgeW4: 500,
      deductionsTotalW4: 4500,
    },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS',
    name: 'as on the federal form, with cents',
    given: given('AL', {
      isDeductionsSameAsFederal: true,
      isConfirmedIncomeLimit: true,
      underAge: 1,
      overAge: 1,
      deductionsUnderAge: 1234.5,
      deductionsOverAge: 500,
      deductionsTotal: 1734.5,
    }),
    answer: async (page) => {
      await expect(page.getByLabel('Total')).toHaveValue('$1734.50')
      // Changing the others works out their amount anew, 2 × 500 = 1000, and leaves the children's
      // 1234.5 as it was taken over, although one child would otherwise come to 2000. The total is
      // therefore 2234.5.
      await others(page).selectOption('2')
      await expect(page.getByLabel('Total')).toHaveValue('$2,234.50')
    },
    button: 'Continue',
    data: expect.objectContaining({ deductionsUnderAge: 1234.5, deductionsTotal: 2234.5 }) as object,
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTSW4',
    name: 'none',
    given: given('CO', { isDeductionsSameAsFederal: false }),
    button: 'Continue',
    data: { isConfirmedIncomeLimitStateTax: false },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_AR',
    given: given('AR', { claim1: '', claim2: 'M', claim3: '', numberOfExemptionsAR2: '2' }),
    answer: async (page) => {
      // The first Yes belongs to the question about income, and pickCounts presses the last one.
      // Dependents are 3 + 2 = 5, and with the 2 exemptions already known stateExemptions becomes
      // 7, both as text.
      await page.getByRole('button', { name: 'Yes' }).first().click()
      await pickCounts(page, '3', '2')
    },
    button: 'Continue',
    data: {
      isConfirmedIncomeLimit: true,
      incomeValue: 'Yes',
      incomeValueYes: true,
      incomeValueNo: false,
      numberOfDependents: '5',
      stateExemptions: '7',
      underAge: 3,
      overAge: 2,
      autoCalculate: true,
      ...amounts,
    },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_AR',
    name: 'none',
    // Stems from the form of another state.
    given: given('AR', { claim1: 'S' }),
    button: 'Continue',
    data: { isConfirmedIncomeLimit: false, incomeValue: 'No', totalExemptions: 0 },
  },
  {
    step: 'STATE_TAX_FORMS_ADJUSTMENTS',
    name: 'untouched and typed amounts',
    given: given('NY', {
      isDeductionsSameAsFederal: true,
      otherIncome: 5000,
      // Stems from an earlier visit of this very step.
      deductions: '300',
      claim2: '',
      claim3: 'MS',
      claim4: '2',
    }),
    answer: async (page) => {
      // A known amount is shown with a dollar sign whether it is the number 5000 or the text
      // "300", and goes out in the type it came in. The typed 1234 is also expected as claim5,
      // while claim6 joins claim3 and claim4 to "MS-2".
      await expect(page.getByLabel('Other income')).toHaveValue('$5000')
      await expect(page.getByLabel('Deductions')).toHaveValue('$300')
      await page.getByLabel('Extra amount').pressSequentially('1234')
    },
    button: 'Continue',
    data: {
      otherIncome: 5000,
      deductions: '300',
      extraWithholding: '1234',
      claim5: '1234',
      claim6: 'MS-2',
      otherIncomeW4: 5000,
      deductionsW4: '300',
      extraWithholdingW4: '1234',
    },
  },
  {
    step: 'STATE_TAX_FORMS_OTHER_ADJUSTMENTSW4',
    name: 'nothing',
    given: given('CO'),
    button: 'Continue',
    data: {
      otherIncome: '',
      deductions: '',
      extraWithholding: '',
      claim5: '0',
      claim6: '',
      otherIncomeW4: '',
      deductionsW4: '',
      extraWithholdingW4: '',
    },
  },
])

test('a tenant without these settings still asks for dependents and for other amounts', async ({ page, backend }) => {
  setSteps(backend.facts, 'PAYMENT_DEPENDENTS', 'PAYMENT_OTHER_ADJUSTMENTS')
  const { configuration } = backend.facts
  // filter builds a new list, which has to be in place before the page is opened. Each setting
  // with Dependents or Adjustments in its name is left out.
  backend.facts.configuration = configuration.filter(({ feature }) => !/Dependents|Adjustments/.test(feature))
  await open(page, '/onboarding/payment-dependents')
  await pickCounts(page, '10', '0')
  // Ten children at 2000 each: the amounts are worked out even without the setting.
  await expect(page.getByLabel('Total')).toHaveValue('$20,000')
  await goOn(page, 'Continue')
  await expect(page.getByLabel('Other income')).toBeVisible()
  // Counts the field for other income too, so two more have to be there besides it.
  await expect(page.getByRole('textbox')).toHaveCount(3)
})
