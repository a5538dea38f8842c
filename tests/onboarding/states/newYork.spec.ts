import { expect } from '@playwright/test'
import { given, reply, testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_QUESTIONS_NY',
    answer: async (page) => {
      await reply(page, 'Do you live in New York City?', 'No')
      await reply(page, 'Do you live in Yonkers?')
      await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
      await reply(page, 'Do you plan to itemize', 'No')
    },
    button: 'Continue',
    data: {
      isResidentOfNYC: false,
      isNotResidentOfNYC: true,
      isResidentOfYonkers: true,
      isNotResidentOfYonkers: false,
      isPlanToItemizeDeductions: false,
      isNotPlanToItemizeDeductions: true,
    },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_NY',
    name: 'lives in the city',
    given: given('NY', { isResidentOfNYC: true }),
    answer: async (page) => {
      await page.getByLabel('for New York State and Yonkers').fill('2')
      await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
      await page.getByLabel('for New York City').fill('0')
    },
    button: 'Continue',
    data: { stateExemptions: 2, numberOfAllowancesForNYC: 0 },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_NY',
    name: 'lives elsewhere',
    given: given('NY', { isResidentOfNYC: false }),
    answer: (page) => page.getByRole('textbox').fill('1'),
    button: 'Continue',
    data: { stateExemptions: 1, numberOfAllowancesForNYC: null },
  },
  {
    step: 'STATE_TAX_FORMS_ADJUSTMENTS_NY',
    answer: async (page) => {
      await page.getByLabel('New York State').fill('12.5')
      await page.getByLabel('New York City').fill('0')
      await page.getByLabel('Yonkers').focus()
      await page.getByLabel('New York City').focus()
      await page.getByText('This field is required').waitFor()
      await page.getByLabel('Yonkers').fill('7')
    },
    button: 'Next',
    data: { stateAdditionalWithholdingsAmount: 12.5, newYorkCityAmount: 0, yonkersAmount: 7 },
  },
])
