import { expect } from '@playwright/test'
import { given, testSteps } from '../../helpers/onboardingSteps.ts'

const residence = {
  isResidentOfSomeState: false,
  selectedStateStateTaxFormWV: '',
  isDeductionsSameAsFederalStateTaxFormWV: 'No',
  exemptionName: 'Robin Castillo',
  exemptionSsn: '900-00-4010',
  exemptionAddress: '12 Orchard Lane',
  exemptionCity: 'Columbia',
  exemptionState: 'SC',
  exemptionZipCode: '29201',
  exemptionPreferredName: 'Robin C.',
}

const exemptions = {
  numberOfSpecificExemption: '',
  isLowerIncomeConfirmed: true,
  nonExemptionName: 'Robin Castillo',
  nonExemptionSsn: '900-00-4010',
  nonExemptionAddress: '12 Orchard Lane',
  nonExemptionCity: 'Columbia',
  nonExemptionState: 'SC',
  nonExemptionZipCode: '29201',
  nonExemptionPreferredName: 'Robin C.',
  exemptionName: '',
  exemptionSsn: '',
  exemptionAddress: '',
  exemptionCity: '',
  exemptionState: '',
  exemptionZipCode: '',
  exemptionPreferredName: '',
}

const legalName = 'Robin C.'

testSteps([
  {
    step: 'STATE_TAX_FORMS_START_WV',
    given: given('WV', { legalName }),
    answer: (page) => page.getByRole('button', { name: 'Yes' }).click(),
    button: 'Next',
    data: { ...residence, isDeductionsSameAsFederalStateTaxFormWV: 'Yes' },
  },
  {
    step: 'STATE_TAX_FORMS_START_WV',
    name: 'lives elsewhere',
    given: given('WV', { legalName }),
    answer: async (page) => {
      await page.getByText('I am exempt because').click()
      await page.getByRole('textbox', { name: 'State' }).pressSequentially('kyx')
      await expect(page.getByText('Your deductions')).toBeHidden()
    },
    button: 'Next',
    data: { ...residence, isResidentOfSomeState: true, selectedStateStateTaxFormWV: 'KY' },
  },
  {
    step: 'STATE_TAX_FORMS_SPECIFIC_INPUTS_WV',
    name: 'married',
    given: given('WV', { legalName, claim1: '', claim2: '1' }),
    answer: async (page) => {
      await page.getByText('Two, for both of us').click()
      await page.getByLabel('How many exemptions').fill('1')
    },
    button: 'Next',
    data: { ...exemptions, numberOfSpecificExemption: '2', numberOfExemptions: '1', totalNumberOfExemptions: '3' },
  },
  {
    step: 'STATE_TAX_FORMS_SPECIFIC_INPUTS_WV',
    name: 'single',
    given: given('WV', { legalName, claim1: '1', claim2: '' }),
    answer: (page) => page.getByLabel('How many exemptions').fill('2'),
    button: 'Next',
    data: { ...exemptions, numberOfExemptions: '2', totalNumberOfExemptions: '3' },
  },
  {
    step: 'STATE_TAX_FORMS_SPECIFIC_INPUTS_WV',
    name: 'no exemption for oneself',
    given: given('WV', { legalName, claim1: '0', claim2: '' }),
    answer: async (page) => {
      await expect(page.getByText('None')).toBeHidden()
      await page.getByLabel('How many exemptions').fill('')
    },
    button: 'Next',
    data: { ...exemptions, numberOfExemptions: '', totalNumberOfExemptions: '' },
  },
])
