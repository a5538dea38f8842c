/*
 * Checks Iowa's exemption step and the allowances step for those who are not exempt. Keys are
 * typed one by one where the field filters or cuts the input, since `fill` would set the whole
 * text at once.
 */
import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_IA',
    answer: async (page) => {
      await page.getByLabel('I claim exemption').click()
      const year = page.getByLabel('For which year')
      await year.pressSequentially('202')
      await page.getByText('Four digits').waitFor()
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      // Typing goes on after 202, so the 6 completes 2026 and the 7 is dropped as a fifth digit.
      await year.pressSequentially('67')
      await page.getByText('My husband or wife serves').click()
    },
    button: 'Next',
    data: {
      isIowaTaxConfirmed: 'EXEMPT',
      isIowaConfirmed: true,
      yearEffective: '2026',
      isIowaCheckboxConfirmed: true,
    },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_IA',
    name: 'the hidden year goes along',
    answer: async (page) => {
      await page.getByLabel('I claim exemption').click()
      await page.getByLabel('For which year').fill('20')
      // Unticking hides the year but keeps it, and the incomplete '20' no longer holds up the
      // button.
      await page.getByLabel('I claim exemption').click()
    },
    button: 'Next',
    data: { isIowaTaxConfirmed: '', isIowaConfirmed: false, yearEffective: '20', isIowaCheckboxConfirmed: false },
  },
  {
    step: 'STATE_TAX_FORMS_NOT_EXEMPT_IA',
    answer: async (page) => {
      // The hint stands once for each of the five allowance fields.
      await expect(page.getByText('0 to 99')).toHaveCount(5)
      await page.getByLabel('Personal allowances').pressSequentially('1')
      // The minus sign is dropped and the third digit cut off, which leaves 20. The total is then
      // 1 + 20 + 0 + 0 + 3 = 24.
      await page.getByLabel('Allowances for dependents').pressSequentially('-200')
      await page.getByLabel('Allowances for itemized').fill('0')
      await page.getByLabel('Allowances for adjustments').fill('0')
      await page.getByLabel('Allowances for child care').fill('3')
      await expect(page.getByLabel('Total allowances')).toHaveText('24')
      // Keys go in at the caret, so it first moves behind whatever the field holds.
      await page.getByLabel('Additional amount').press('End')
      await page.getByLabel('Additional amount').pressSequentially('1500')
    },
    button: 'Next',
    data: {
      personalAllowances: '1',
      allowancesForDependents: '20',
      allowancesForItemizedDeductions: '0',
      allowancesForAdjustments: '0',
      allowancesForChild: '3',
      totalAllowances: 24,
      additionalAmount: '$1,500',
    },
  },
])
