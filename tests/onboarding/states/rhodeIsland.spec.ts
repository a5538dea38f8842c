import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

const today = new Date()
const month = today.toLocaleDateString('en-US', { month: 'short' })

testSteps([
  {
    step: 'STATE_TAX_FORMS_ALOWANCES_RI',
    name: 'one allowance',
    answer: async (page) => {
      await page.getByLabel('How many other people').fill('')
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      await page.getByText('No one else can claim me').click()
      await page.getByText('What I earn stays below').click()
    },
    button: 'Next',
    data: {
      noOneElseCanClaimMeAsADependent: '1',
      iCanClaimMySpouseAsADependent: '0',
      isConfirmedIncomeLimit: false,
      numberOfDependents: '',
      numberOfAdditionalAllowances: '0',
      numberOfTotalAllowances: 1,
    },
  },
  {
    step: 'STATE_TAX_FORMS_ALOWANCES_RI',
    name: 'more than there is room for',
    answer: async (page) => {
      await page.getByText('I can claim my husband or wife').click()
      await page.getByLabel('How many other people').fill('7')
      await expect(page.getByLabel('Your allowances in all')).toHaveText('$8')
      await page.getByLabel('How many additional').fill('5')
      await expect(page.getByLabel('Your allowances in all')).toHaveText('$10')
    },
    button: 'Next',
    data: {
      noOneElseCanClaimMeAsADependent: '0',
      iCanClaimMySpouseAsADependent: '1',
      isConfirmedIncomeLimit: true,
      numberOfDependents: '7',
      numberOfAdditionalAllowances: '5',
      numberOfTotalAllowances: 10,
    },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_STATUS_RI',
    answer: async (page) => {
      await page.getByText('Last year I owed').click()
      await page.getByText('This year I expect').click()
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      await page.getByText('We both have our legal home').click()
    },
    button: 'Next',
    data: {
      isLastYear: true,
      isThisYear: true,
      isMovedToRhodeIsland: false,
      isDomicile: true,
      exempt: 'EXEMPT',
      todayDate: `${today.getDate()} ${month} ${today.getFullYear()}`,
    },
  },
])
