import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_ADJUSTMENTS_NC',
    answer: async (page) => {
      await page.getByLabel('How much more').pressSequentially('1250')
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      await page.getByLabel('How many allowances').fill('2')
      await page.getByText('How do I find the number?').click()
      const worksheet = page.getByRole('link', { name: 'View Worksheet PDF' })
      await expect(worksheet).toHaveAttribute('href', /^http:\/\/forms\./)
    },
    button: 'Next',
    data: { stateAdditionalWithholdingsAmount: { totalNumberOfAllowances: '2', extraWithholding: '$1,250' } },
  },
])
