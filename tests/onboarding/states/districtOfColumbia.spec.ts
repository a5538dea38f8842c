/*
 * Covers the allowances, the additional allowances and the exemption of the District of Columbia.
 * The first two are mostly arithmetic, while the third is about which answers outlast a change of
 * mind. noAllowances and noExemption describe an untouched form, and entries override what their
 * answers change.
 */
import { expect } from '@playwright/test'
import { given, reply, testSteps } from '../../helpers/onboardingSteps.ts'

/**
 * Totals and typed counts are text, whereas the answers to single questions are the numbers 0 or
 * 1.
 */
const noAllowances = {
  numberOfTotalAllowances: '0',
  numberOfBasicPersonalAllowance: '0',
  countPersonalAllowances: '0',
  yourself: 0,
  headOfHousehold: 0,
  overAge: 0,
  blind: 0,
  numberOfDependents: '0',
  filingJointly: 0,
  partnerOverAge: 0,
  partnerBlind: 0,
}

const noExemption = {
  isIClaimExemptions: false,
  nameOfDomicile: '',
  fullTimeStudentYes: false,
  fullTimeStudentNo: false,
  domicileStateYes: false,
  domicileStateNo: false,
}

testSteps([
  {
    step: 'STATE_TAX_FORMS_ALOWANCES_DC',
    name: 'the partner doesn’t count',
    answer: async (page) => {
      await page.getByLabel('Do you claim an allowance for yourself?').click()
      await page.getByLabel('Are you legally blind?').click()
      await page.getByLabel('Number of your dependents').fill('2')
      // Filing together is recorded as 1 but adds nothing to the total: yourself 1, blind 1 and
      // two dependents make 4.
      await page.getByLabel('Do you file together').click()
    },
    button: 'Next',
    data: {
      ...noAllowances,
      numberOfTotalAllowances: '4',
      yourself: 1,
      blind: 1,
      numberOfDependents: '2',
      filingJointly: 1,
    },
  },
  {
    step: 'STATE_TAX_FORMS_ADITIONAL_ALOWANCES_DC',
    name: 'shared among three',
    given: given('DC', { numberOfTotalAllowances: '3' }),
    // The difference is 12000 − 5000 = 7000. multiply is 7000 × 1675 = 11,725,000, and divide is
    // 7000 / 3, expected without its fraction as 2333.
    answer: async (page) => {
      await page.getByLabel('Standard deduction').fill('5000')
      await page.getByLabel('Deductions that you expect').fill('12000')
    },
    button: 'Next',
    data: { filingSeparatly: '12000', deduction: '5000', subtractedValue: 7000, multiply: 11_725_000, divide: 2333 },
  },
  {
    step: 'STATE_TAX_FORMS_ADITIONAL_ALOWANCES_DC',
    name: 'nothing to share it among',
    given: given('DC', { numberOfTotalAllowances: '0' }),
    // The other field is left alone and counts as 0, so the difference is −1000 and isn't raised
    // to zero. With no allowances to divide by, the quotient is expected as null, which is also
    // how JSON writes an infinite number.
    answer: (page) => page.getByLabel('Standard deduction').fill('1000'),
    button: 'Next',
    data: { filingSeparatly: '0', deduction: '1000', subtractedValue: -1000, multiply: -1_675_000, divide: null },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_DC',
    answer: async (page) => {
      await page.getByLabel('I claim exemption').click()
      await reply(page, 'Is your legal home')
      const state = page.getByLabel('The two letters of that state')
      await state.pressSequentially('va')
      // No drops the letters typed so far, so a second Yes finds the field empty.
      await reply(page, 'Is your legal home', 'No')
      await reply(page, 'Is your legal home')
      await expect(state).toHaveValue('')
      // The third letter is cut off and the rest put in capitals, which gives "MD".
      await state.pressSequentially('mdx')
      await reply(page, 'Are you a full-time student?', 'No')
    },
    button: 'Next',
    data: {
      ...noExemption,
      isIClaimExemptions: true,
      nameOfDomicile: 'MD',
      domicileStateYes: true,
      fullTimeStudentNo: true,
    },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_DC',
    name: 'not claimed after all',
    answer: async (page) => {
      await page.getByLabel('I claim exemption').click()
      await reply(page, 'Is your legal home')
      await page.getByLabel('The two letters of that state').fill('md')
      // Taking back the claim resets the answer about the legal home to false, while the letters
      // of the state stay in the data.
      await page.getByLabel('I claim exemption').click()
    },
    button: 'Next',
    data: { ...noExemption, nameOfDomicile: 'MD' },
  },
])
