/*
 * Checks what Hawaii's filing status and adjustments steps hand over. The adjustments step runs
 * twice, because untouched fields yield the number 0 while typed ones yield strings such as '3'.
 */
import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_HI',
    // One status is chosen, and the other four are still expected as false.
    answer: (page) => page.getByText('Certified disabled person').click(),
    button: 'Complete the form',
    data: {
      singleHI: false,
      marriedHI: false,
      marriedWithholdHI: false,
      certifiedDisabledPersonHI: true,
      nonresidentMilitarySpouseHI: false,
    },
  },
  {
    step: 'STATE_TAX_FORMS_ADJUSTMENTS_HI',
    name: 'untouched',
    button: 'Continue',
    data: { totalNumberOfAllowances: 0, additionalAmount: 0 },
  },
  {
    step: 'STATE_TAX_FORMS_ADJUSTMENTS_HI',
    answer: async (page) => {
      const count = page.getByLabel('Total number of allowances')
      await count.fill('three')
      await page.getByLabel('Additional amount').fill('1500')
      await page.getByText('Use digits only').waitFor()
      // The valid amount of 1500 doesn't make up for the word in the count.
      await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
      await count.fill('3')
    },
    button: 'Continue',
    data: { totalNumberOfAllowances: '3', additionalAmount: '1500' },
  },
])
