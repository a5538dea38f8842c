import { expect } from '@playwright/test'
import { reply, testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_VA',
    answer: async (page) => {
      const [yourself, spouse] = [page.getByLabel('Enter 1 to claim'), page.getByLabel('Enter 1 if you are married')]
      await yourself.fill('2')
      await page.getByText('0 or 1', { exact: true }).waitFor()
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      await yourself.fill('1')
      await spouse.fill('1')
      await page.getByLabel('How many dependents').fill('2')
      await reply(page, 'Will you be 65')
      await reply(page, 'Is your husband or wife legally blind?')
      await expect(page.getByRole('status', { name: 'Total exemptions' })).toHaveText('6')
    },
    button: 'Next',
    data: {
      claimYourself: '1',
      spouseCertificate: '1',
      numberOfDependants: '2',
      overAge: 1,
      spouseOverAge: 0,
      legallyBlind: 0,
      spouseLegallyBlind: 1,
      countPersonalExemption: 4,
      countExemptionForBlindessAndAge: 2,
      countTotalExemptions: 6,
    },
  },
  {
    step: 'STATE_TAX_FORMS_ADDITIONAL_WITHHOLDING_VA',
    answer: async (page) => {
      await page.getByLabel('Additional amount').fill('25')
      await page.getByLabel('I am subject').click()
      await page.getByLabel('I am not subject').click()
    },
    button: 'Next',
    signs: true,
    data: { subjectToVirginia: false, notSubjectToVirginia: true, additionalWitholding: '25' },
  },
])
