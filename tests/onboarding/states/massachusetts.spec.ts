/*
 * Checks Massachusetts's exemptions and other adjustments. The exemption fields filter what is
 * typed, so keys are sent one by one and the expected values differ from the input.
 */
import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_MA',
    name: 'untouched',
    button: 'Continue',
    data: { personalExemption: '', spouseExemption: '', qualifiedDependents: '', countAllowancesMN: 0 },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_MA',
    answer: async (page) => {
      const own = page.getByLabel('Exemption for yourself')
      await own.pressSequentially('2')
      // The 2 isn't accepted, so the field still counts as empty and the 1 typed later stands
      // alone.
      await page.getByText('Cannot be emtpy').waitFor()
      await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
      await own.pressSequentially('1')
      // Of 14 the 4 remains, and the 12 typed next becomes 10. With the 1 above, the total is 15.
      await page.getByLabel('Exemption for your husband or wife').pressSequentially('14')
      await page.getByLabel('Exemptions for your dependents').pressSequentially('12')
      await expect(page.getByLabel('Total exemptions')).toHaveText('15')
    },
    button: 'Continue',
    data: { personalExemption: '1', spouseExemption: '4', qualifiedDependents: '10', countAllowancesMN: 15 },
  },
  {
    step: 'STATE_TAX_FORMS_OTHER_ADJUSTMENTS_MA',
    answer: async (page) => {
      await page.getByLabel('Additional amount').fill('1200')
      await page.getByText('My husband or wife is blind').click()
      // The boxes exclude each other: this one clears the spouse's.
      await page.getByText('I am blind').click()
    },
    button: 'Continue',
    signs: true,
    data: {
      additionalWitholding: '$1,200',
      headOfHousehold: false,
      blind: true,
      spouseBlind: false,
      fullTimeStudent: false,
    },
  },
])
