/*
 * Checks Kansas's single step, once with allowances counted and once with an exemption claimed.
 * For the exemption, the expected data is `exampt` alone, without the status chosen before.
 */
import { expect } from '@playwright/test'
import { reply, testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_STEP_KA',
    answer: async (page) => {
      await page.getByText('Joint', { exact: true }).click()
      await page.getByLabel('Enter 1 if no one else').fill('01')
      await page.getByLabel('Enter 1 if you are married').fill('0')
      await page.getByLabel('How many dependents').fill('2')
      // Two fields take 0 or 1, but just the one with 01 may complain: the leading zero is refused
      // although its value is 1.
      await expect(page.getByText('0 or 1', { exact: true })).toHaveCount(1)
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      await page.getByLabel('Enter 1 if no one else').fill('1')
      // 1 + 0 + 2, updated without leaving the step.
      await expect(page.getByRole('status', { name: 'Sum:' })).toHaveText('3')
    },
    button: 'Next',
    data: {
      isJoint: true,
      isSingle: false,
      claimAsDependent: '1',
      spouseDoesntWork: '0',
      taxReturn: '2',
      totalAmount: 3,
      additionalAmount: '0',
      exampt: '',
    },
  },
  {
    step: 'STATE_TAX_FORMS_STEP_KA',
    name: 'exempt',
    answer: async (page) => {
      await page.getByText('Single', { exact: true }).click()
      await reply(page, 'Do you claim exemption')
    },
    button: 'Next',
    data: { exampt: 'Exampt' },
  },
])
