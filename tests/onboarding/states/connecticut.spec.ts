/*
 * Covers two Connecticut steps: a filing status that is asked for in two stages and ends in a
 * single code, and a form for further amounts and the legal home.
 */
import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_CT',
    name: 'after a way back',
    answer: async (page) => {
      // The locator is looked up anew at each use, so it serves both stages.
      const next = page.getByRole('button', { name: 'Next' })
      // The second tap doesn't reach the options that lie there now.
      await page.getByText('Married, filing jointly').dblclick()
      await page.getByText('Which of these is true').waitFor()
      await expect(next).toBeDisabled()
      await page.getByText('Only one of us works').click()
      await page.getByRole('button', { name: 'Go back' }).click()
      // The first answer is still checked after going back, but doesn't open the button without an
      // answer in the second stage.
      await expect(next).toBeDisabled()
      await expect(page.getByLabel('Married, filing jointly')).toBeChecked()
      await page.getByLabel('Single').click()
      await expect(next).toBeDisabled()
      await page.getByText('this is my only job').dblclick()
    },
    button: 'Next',
    data: { witholdingCode: 'F' },
  },
  {
    step: 'STATE_TAX_FORMS_OTHER_ADJUSTMENTS_CT',
    answer: async (page) => {
      const additional = page.getByLabel('Additional amount')
      // Puts the caret behind whatever the field already holds. Of "1 5x00" the digits alone
      // count, which gives "1500".
      await additional.press('End')
      await additional.pressSequentially('1 5x00')
      await page.getByRole('checkbox').click()
      await page.getByRole('textbox', { name: 'My legal home' }).fill('New York')
    },
    button: 'Next',
    data: {
      additionalWithholding: '1500',
      reducedWithholding: '0',
      isClaimingMSRA: true,
      legalRecidence: 'New York',
    },
  },
])
