/*
 * Checks Maine's allowances, where the number claimed is the difference of two fields. The numbers
 * go wrong in turn before they fit, and they are handed over as numbers, not strings.
 */
import { expect, type Page } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

const claimed = (page: Page) => page.getByRole('status', { name: 'Allowances that you claim' })

testSteps([
  {
    step: 'STATE_TAX_FORMS_SPECIFIC_INPUTS_ME',
    answer: async (page) => {
      const [entitled, unused] = [page.getByLabel('entitled to'), page.getByLabel('not want to use')]
      await unused.fill('6')
      // No difference is shown while the first number is missing.
      await expect(claimed(page)).toHaveText('')
      await entitled.fill('100')
      await page.getByText('I live in Maine').click()
      await page.getByText('Must be at most 99').waitFor()
      // 5 is within the range but below the 6 unused, so the complaint moves to the second field.
      // With 2 unused, 5 - 2 = 3 are claimed.
      await entitled.fill('5')
      await page.getByText('Must not be more than the number above').waitFor()
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      await unused.fill('2')
      await expect(claimed(page)).toHaveText('3')
    },
    button: 'Next',
    data: {
      numberOfAllowances1: 5,
      numberOfAllowances2: 2,
      maxNumberOfAllowances: 3,
      checkBoxGroup1: 'resident_employee',
    },
  },
])
