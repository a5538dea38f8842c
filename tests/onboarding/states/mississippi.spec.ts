/*
 * Checks Mississippi's filing status step and the step for age, blindness and exemption. The first
 * adds an amount for the status to 1500 for each dependent; the second adds 1500 for each box
 * ticked to the stored total. Amounts go out as strings in various spellings, while the first
 * step's total is a number.
 */
import { expect } from '@playwright/test'
import { given, testSteps } from '../../helpers/onboardingSteps.ts'

const noStatus = {
  isSingle: false,
  isSingleAmmount: '',
  spouseNotEmployed: false,
  spouseNotEmployedAmount: '',
  spouseEmployed: false,
  spouseEmployedAmmount: '',
  headOfFamily: '',
  headOfFamilyAmmount: '',
}

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILLING_STATUS_MS',
    name: 'married, one earns',
    answer: async (page) => {
      await page.getByText('only one of you works').click()
      // 12,000 for the status and 2 x 1500 for the dependents make 15,000.
      await page.getByLabel('How many dependents').fill('2')
    },
    button: 'Next',
    data: {
      ...noStatus,
      spouseNotEmployed: true,
      spouseNotEmployedAmount: '12 000',
      dependents: '3000',
      totalNumberOfExemptions: 15_000,
    },
  },
  {
    step: 'STATE_TAX_FORMS_FILLING_STATUS_MS',
    name: 'married, both earn',
    answer: async (page) => {
      await page.getByText('both of you work').click()
      await page.getByLabel('How many dependents').fill('0')
      // When both work, the user's own part is required.
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      // The space and the letter are dropped, which leaves 4000.
      await page.getByLabel('Your own part').pressSequentially('4 0a00')
    },
    button: 'Next',
    data: {
      ...noStatus,
      spouseEmployed: true,
      spouseEmployedAmmount: '$4,000',
      dependents: '0',
      totalNumberOfExemptions: 4000,
    },
  },
  {
    step: 'STATE_TAX_FORMS_FILLING_STATUS_MS',
    name: 'the hidden amount goes along, but doesn’t count',
    answer: async (page) => {
      await page.getByText('both of you work').click()
      await page.getByLabel('Your own part').fill('4000')
      // The 4000 is hidden now and still goes out, but the total is 9500 + 1500 = 11,000.
      await page.getByText('Head of a family').click()
      await page.getByLabel('How many dependents').fill('1')
    },
    button: 'Next',
    data: {
      ...noStatus,
      spouseEmployedAmmount: '$4,000',
      headOfFamily: '9,500',
      headOfFamilyAmmount: '9,500',
      dependents: '1500',
      totalNumberOfExemptions: 11_000,
    },
  },
  {
    step: 'STATE_TAX_FORMS_STEP_2_MS',
    given: given('MS', { totalNumberOfExemptions: 6000 }),
    answer: async (page) => {
      // Both groups offer the same labels, so each click is limited to its group; a locator that
      // matches two elements would make Playwright fail.
      await page.getByRole('group', { name: 'Who is 65 or older?' }).getByLabel('Wife').click()
      await page.getByRole('group', { name: 'Who is blind?' }).getByLabel('Husband').click()
      // Not part of the total, which is 6000 + 2 x 1500 = 9000.
      await page.getByLabel('Additional amount').fill('1000')
      await page.getByLabel('I claim exemption').click()
    },
    button: 'Next',
    data: {
      age65Husband: false,
      age65Wife: true,
      age65Single: false,
      blindHusband: true,
      blindWife: false,
      blindSingle: false,
      ageAndBlindnessTotal: '3000',
      totalAmount: '9000',
      additionalAmount: '$1,000',
      exempt: 'Exempt',
    },
  },
])
