/*
 * Checks Louisiana's form in three states: untouched, filled in and emptied again. The first and
 * last differ, since untouched gives 0 and null where emptied fields give ''.
 */
import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  { step: 'STATE_TAX_FORMS_LA', name: 'untouched', button: 'Next', data: { blockB: 0, selectStatus: null } },
  {
    step: 'STATE_TAX_FORMS_LA',
    answer: async (page) => {
      const blockA = page.getByLabel('Block A')
      await blockA.fill('3')
      await page.getByLabel('Block B').fill('three')
      await page.getByText('Use one of the values in the list').waitFor()
      // Corrects block A alone, so the word in block B is what still disables the button. The 2
      // also yields the status `married`.
      await blockA.fill('2')
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
      await page.getByText('Use digits only').waitFor()
      await page.getByLabel('Block B').fill('3')
      await page.getByLabel('Additional amount').pressSequentially('1250')
      // The field shows the dollar sign and comma, but the data carries the bare digits.
      await expect(page.getByLabel('Additional amount')).toHaveValue('$1,250')
    },
    button: 'Next',
    data: { blockA: '2', blockB: '3', additionalWithholding: '1250', selectStatus: 'married' },
  },
  {
    step: 'STATE_TAX_FORMS_LA',
    name: 'emptied again',
    answer: async (page) => {
      for (const field of await page.getByRole('textbox').all()) {
        await field.fill('1')
        await field.fill('')
      }
    },
    button: 'Next',
    data: { blockA: '', blockB: '', additionalWithholding: '', selectStatus: '' },
  },
])
