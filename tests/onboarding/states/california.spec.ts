/*
 * Fills in the California allowances once and compares the data, in which the filing status comes
 * from what the flow already knows.
 */
import { given, testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_ALOWANCES_CA',
    given: given('CA', { single: true, headOfHousehold: false, marriedFillingSeparately: false }),
    answer: async (page) => {
      await page.getByLabel('Number of allowances').fill('2')
      // Typed key by key, 2500 becomes "$2,500".
      await page.getByLabel('Additional amount').pressSequentially('2500')
      await page.getByLabel('I owed no tax').click()
      // Replaces the choice before it, so claimExemption ends as false.
      await page.getByLabel('I meet the conditions').click()
    },
    button: 'Next',
    data: {
      regularWithholding: '',
      estimatedDeductions: '',
      claimingAllowances: '2',
      additionalAmount: '$2,500',
      claimExemption: false,
      meetConditions: true,
      single: true,
      headOfHousehold: false,
    },
  },
])
