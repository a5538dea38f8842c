/*
 * Checks Minnesota's filing status, allowances or exemption, and other adjustments. Allowances and
 * exemption exclude each other, and the data takes its shape from the side chosen last. The
 * adjustments step starts from the count stored earlier, which the user may overwrite.
 */
import { expect } from '@playwright/test'
import { given, testSteps } from '../../helpers/onboardingSteps.ts'

/**
 * The exemption side with nothing claimed. The allowances entry doesn't spread it, because its
 * data has other keys.
 */
const notExempt = {
  minnesotaExemption: false,
  claimExempt: false,
  notClaimExempt: false,
  militaryServiceMember: false,
  americanIndian: false,
  memberOfMinnesotaGuard: false,
  militaryPension: false,
  stateOfDomicile: '',
}

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_MN',
    answer: async (page) => {
      await page.getByText('Married', { exact: true }).click()
      // The choice made above must survive this click on the list's switch.
      await page.getByLabel('Show the statuses').click()
    },
    button: 'Complete the form',
    data: { single: false, married: true, marriedSingleRate: false },
  },
  {
    step: 'STATE_TAX_FORMS_ALLOWANCES_AND_EXEMPTION_MN',
    name: 'allowances',
    answer: async (page) => {
      await page.getByLabel('I claim exemption').click()
      await page.getByLabel('I claim allowances').click()
      await page.getByLabel('if nobody else can claim you').fill('1')
      await page.getByLabel('if you are single').fill('1')
      await page.getByLabel('if you are married').fill('0')
      await page.getByLabel('How many dependents').fill('3')
      await page.getByLabel('head of household').fill('1')
      // The 2 is refused and the earlier 1 doesn't come back, so the field ends up empty. The
      // total is 1 + 1 + 0 + 3 = 5.
      await page.getByLabel('head of household').fill('2')
      await expect(page.getByLabel('Total allowances')).toHaveText('5')
    },
    button: 'Next',
    data: {
      minnesotaAllowances: true,
      dependantClaim: '1',
      singleOneJob: '1',
      marriedWorking: '0',
      numberOfDependant: '3',
      headOfHouseholdMN: '',
      countAllowancesMN: 5,
    },
  },
  {
    step: 'STATE_TAX_FORMS_ALLOWANCES_AND_EXEMPTION_MN',
    name: 'exempt as a military spouse',
    answer: async (page) => {
      await page.getByLabel('I claim allowances').click()
      await page.getByLabel('if you are single').fill('1')
      // Switching sides leaves the allowance typed above out of the data.
      await page.getByLabel('I claim exemption').click()
      await page.getByText('My husband or wife serves').click()
      // The field holds two letters, so the S is cut off.
      await page.getByLabel('The two letters').pressSequentially('WIS')
    },
    button: 'Next',
    data: { ...notExempt, minnesotaExemption: true, militaryServiceMember: true, stateOfDomicile: 'WI' },
  },
  {
    step: 'STATE_TAX_FORMS_ALLOWANCES_AND_EXEMPTION_MN',
    name: 'a hidden reason goes along, an earlier one’s state doesn’t',
    answer: async (page) => {
      await page.getByLabel('I claim exemption').click()
      await page.getByText('My husband or wife serves').click()
      await page.getByLabel('The two letters').fill('WI')
      // Another reason empties the state that belonged to the first one.
      await page.getByText('I receive a military pension').click()
      // Unticking hides the reasons but keeps the last one, so `militaryPension` stays true while
      // `minnesotaExemption` is false.
      await page.getByLabel('I claim exemption').click()
    },
    button: 'Next',
    data: { ...notExempt, militaryPension: true },
  },
  {
    step: 'STATE_TAX_FORMS_OTHER_ADJUSTMENTS_MN',
    name: 'with the allowances counted before',
    given: given('MN', { countAllowancesMN: 4 }),
    // The stored count goes through untouched and remains the number 4.
    answer: (page) => page.getByLabel('Additional amount').fill('1200'),
    button: 'Ready to e-sign',
    signs: true,
    data: { minnesotaAllowancesNumber: 4, additionalWitholding: '$1,200' },
  },
  {
    step: 'STATE_TAX_FORMS_OTHER_ADJUSTMENTS_MN',
    name: 'with another count',
    given: given('MN', { countAllowancesMN: 4 }),
    // A typed count wins over the stored one and arrives as a string.
    answer: (page) => page.getByLabel('Total number').fill('12'),
    button: 'Ready to e-sign',
    signs: true,
    data: { minnesotaAllowancesNumber: '12', additionalWitholding: '' },
  },
])
