/*
 * Checks the data that Georgia's onboarding steps hand over for filing status, dependents,
 * adjustments and exemption. An entry names a step, the button that ends it and the expected data;
 * `answer` fills in the form first, and `given` supplies what earlier steps would have stored. The
 * constants hold the all-zero or all-false case, so an entry spreads them first and then overrides
 * what its answers change.
 */
import { expect, type Page } from '@playwright/test'
import { given, reply, testSteps } from '../../helpers/onboardingSteps.ts'

/**
 * The chosen status differs from '0' in the expected data, '2' for `marriedOne` and '1' for
 * `house`. The adjustments entries pass the same shape to `given`, where it decides the standard
 * deduction: `single` '1' gives 4600, `marriedOne` '2' gives 6000.
 */
const statuses = { single: '0', marriedBoth: '0', marriedOne: '0', marriedSeparetly: '0', house: '0' }

/**
 * Returns a function because the page exists only once a test runs, while the table is built on
 * loading.
 */
const fill = (label: string, text: string) => (page: Page) => page.getByLabel(label).fill(text)

const noBoxes = { isOver65YearsOldGA: false, isBlindGA: false, isSpouseOver65GA: false, isSpouseBlindGA: false }

const noAmounts = { otherIncome: 0, deductions: 0, stateAdditionalWithholdingsAmount: 0 }

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_GA',
    name: 'one earns for two',
    answer: async (page) => {
      await page.getByText('Married, one earns').click()
      // The choice holds while the list is closed.
      await page.getByText('Show me the filing statuses').click()
    },
    button: 'Complete the form',
    data: { ...statuses, marriedOne: '2', stateFilingStatus: 'C' },
  },
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_GA',
    name: 'another choice',
    answer: async (page) => {
      // An exact match keeps longer texts that contain the word, in whatever case, from matching
      // too.
      await page.getByText('Single', { exact: true }).click()
      // The second choice replaces the first, so `single` is back at '0'.
      await page.getByText('Head of household').click()
    },
    button: 'Complete the form',
    data: { ...statuses, house: '1', stateFilingStatus: 'E' },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_EXTENDED',
    answer: async (page) => {
      await page.getByRole('button', { name: 'Yes' }).click()
      // Yes without a number is incomplete, so the step must not go on yet.
      await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
      await page.getByLabel('How many people').fill('3')
    },
    button: 'Continue',
    data: { stateExemptions: '3' },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_EXTENDED',
    name: 'none after all',
    answer: async (page) => {
      await page.getByRole('button', { name: 'Yes' }).click()
      await page.getByLabel('How many people').fill('3')
      // No empties the count typed before, so '' goes out and not '3'.
      await page.getByRole('button', { name: 'No' }).click()
    },
    button: 'Continue',
    data: { stateExemptions: '' },
  },
  {
    step: 'STATE_TAX_FORMS_ADJUSTMENTS_GA',
    name: 'single',
    given: given('GA', { ...statuses, single: '1' }),
    answer: fill('Deductions', '1000'),
    button: 'Next',
    data: {
      ...noBoxes,
      ...noAmounts,
      numberOfBoxesChecked: 0,
      standardDeduction: '4600',
      deductions: 1000,
      lineC: '3600',
      lineD: '0',
      lineE: '7200',
      line1: '0',
    },
  },
  {
    step: 'STATE_TAX_FORMS_ADJUSTMENTS_GA',
    name: 'one earns for two, and deducts more than that, to the cent',
    given: given('GA', { ...statuses, marriedOne: '2', deductionsTotal: 2500 }),
    // Two ticked boxes give 2600 in `line1`. The deductions exceed the standard 6000, so `lineC`
    // stops at '0' instead of turning negative; in the single case it is 4600 - 1000 = 3600.
    // `lineD` takes the 2500 from `given`.
    answer: async (page) => {
      await reply(page, 'Are you 65')
      await reply(page, 'Is your husband or wife blind')
      await page.getByLabel('Deductions').fill('9000.13')
    },
    button: 'Next',
    data: {
      ...noBoxes,
      ...noAmounts,
      isOver65YearsOldGA: true,
      isSpouseBlindGA: true,
      numberOfBoxesChecked: 2,
      standardDeduction: '6000',
      deductions: 9000.13,
      lineC: '0',
      lineD: '2500',
      lineE: '1599.74',
      line1: '2600',
    },
  },
  {
    step: 'STATE_TAX_FORMS_ADJUSTMENTS_GA',
    name: 'no state filing status, but a federal one',
    given: given('GA', { single: true }),
    button: 'Next',
    data: {
      ...noBoxes,
      ...noAmounts,
      numberOfBoxesChecked: 0,
      standardDeduction: '',
      lineC: '0',
      lineD: '0',
      lineE: '0',
      line1: '0',
    },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_GA',
    answer: async (page) => {
      await page.getByText('I am not subject').click()
      // Typed in small letters, expected in capitals.
      await page.getByLabel('Your state of residence').pressSequentially('al')
      // One state is not enough: both must be filled in.
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      await page.getByLabel('Your husband’s or wife’s').pressSequentially('fl')
    },
    button: 'Next',
    data: {
      isIClaimExemptionsGA: false,
      isNotSubjectToWithholdingGA: true,
      stateOfRecidenceGA: 'AL',
      spousesStateOfRecidenceGA: 'FL',
    },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_GA',
    name: 'subject to it after all',
    answer: async (page) => {
      await page.getByText('I am not subject').click()
      await page.getByLabel('Your state of residence').fill('al')
      // The second click takes the choice back, which also clears the state and turns
      // `isIClaimExemptionsGA` to true.
      await page.getByText('I am not subject').click()
    },
    button: 'Next',
    data: {
      isIClaimExemptionsGA: true,
      isNotSubjectToWithholdingGA: false,
      stateOfRecidenceGA: '',
      spousesStateOfRecidenceGA: '',
    },
  },
])
