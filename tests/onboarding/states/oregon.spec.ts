import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILLING_STATUS_OR',
    answer: async (page) => {
      await page.getByText('Married', { exact: true }).click()
      await expect(page.getByText('One of these')).toBeHidden()
      const allowances = page.getByLabel('How many allowances')
      await allowances.fill('100')
      await page.getByText('0 to 99').waitFor()
      await allowances.fill('12.9')
    },
    button: 'Next',
    data: { isSingle: false, isMarried: true, isMarriedAtHigherRate: false, allowances: '12' },
  },
  {
    step: 'STATE_TAX_FORMS_WITHOLDING_EXEMPTION_OR',
    answer: async (page) => {
      await page.getByLabel('Additional amount').pressSequentially('1 x250')
      const code = page.getByLabel('Code of your exemption')
      for (const unknown of ['I', 'a']) {
        await code.fill(unknown)
        await page.getByText('Use one of the codes below').waitFor()
        await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      }
      await code.fill('J')
    },
    button: 'Next',
    data: { additionalAmount: '$1,250', exemption: 'J', exempt: 'Exempt' },
  },
  {
    step: 'STATE_TAX_FORMS_WITHOLDING_EXEMPTION_OR',
    name: 'untouched',
    button: 'Next',
    data: { additionalAmount: '', exemption: '', exempt: 'Exempt' },
  },
])
