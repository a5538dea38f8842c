import { expect, type Page } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

const total = (page: Page) => page.getByRole('status', { name: 'Your allowances' })

testSteps([
  {
    step: 'STATE_TAX_FORMS_SPECIFIC_INPUTS_VT',
    name: 'untouched',
    button: 'Next',
    data: { exempt: false, exemptPdfFieldText: null },
  },
  {
    step: 'STATE_TAX_FORMS_SPECIFIC_INPUTS_VT',
    answer: async (page) => {
      await page.getByLabel('no one else can claim you').fill('1')
      await page.getByLabel('file jointly').fill('2')
      await page.getByLabel('you claim dependents').fill('1')
      await page.getByText('Must be at most 1').waitFor()
      await expect(total(page)).toHaveText('4')
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      // An emptied line no longer counts.
      await page.getByLabel('file jointly').fill('')
      await expect(total(page)).toHaveText('2')
      await page.getByLabel('Additional amount').pressSequentially('1200')
      await page.getByLabel('I claim exemption').click()
    },
    button: 'Next',
    data: {
      nooneCanClaimYouAsDependent: 1,
      filingJointlySpouseDoesntWork: '',
      claimNumberOfDependents: 1,
      totalNumberOfVTallowances: 2,
      additionalWithhold: '1200',
      exempt: true,
      exemptPdfFieldText: 'Exempt',
    },
  },
])
