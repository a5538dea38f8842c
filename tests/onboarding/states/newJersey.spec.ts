import { expect, type Page } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

const letter = (page: Page) => page.getByRole('textbox', { name: 'Letter of the wage chart' })

const noStatus = { option1NJ: false, option2NJ: false, option3NJ: false, option4NJ: false, option5NJ: false }

testSteps([
  {
    step: 'STATE_TAX_FORMS_ALLOWANCES_NJ',
    name: 'a filing status',
    answer: async (page) => {
      await page.getByLabel('Head of household').click()
      await page.getByLabel('filing separately').click()
      await expect(letter(page)).toBeDisabled()
      await page.getByLabel('Number of allowances').fill('100')
      await page.getByLabel('Additional amount').pressSequentially('05')
      await page.getByText('Must be at most 99').waitFor()
      await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
      await page.getByLabel('Number of allowances').fill('2')
    },
    button: 'Continue',
    data: {
      ...noStatus,
      option3NJ: true,
      option6NJ: '',
      numberOfAllowancesNJ: 2,
      additionalWithholdingNJ: '5',
      claimExemptionNJ: '',
    },
  },
  {
    step: 'STATE_TAX_FORMS_ALLOWANCES_NJ',
    name: 'a letter, and exempt',
    answer: async (page) => {
      await letter(page).fill('f')
      await page.getByLabel('Number of allowances').fill('0')
      await page.getByText('Use a letter from A to E').waitFor()
      await letter(page).fill('b')
      await expect(letter(page)).toHaveValue('B')
      await expect(page.getByLabel('Single')).toBeDisabled()
      await page.getByLabel('Additional amount').pressSequentially('1500')
      await page.getByLabel('I claim exemption').click()
    },
    button: 'Continue',
    data: {
      ...noStatus,
      option6NJ: 'b',
      numberOfAllowancesNJ: 0,
      additionalWithholdingNJ: '1500',
      claimExemptionNJ: 'Exempt',
    },
  },
])
