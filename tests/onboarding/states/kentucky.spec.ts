/*
 * Checks Kentucky's exemption status, the statements that follow from it and the way back. The
 * reason chosen decides the next step, which is why some entries also expect `next`. The last test
 * walks through several pages instead, because going back and choosing anew takes more than one
 * step.
 */
import { expect } from '@playwright/test'
import { test } from '../../helpers/backend.ts'
import { goOn, open, setSteps, testSteps } from '../../helpers/onboardingSteps.ts'

/**
 * Nothing chosen. A reason sets its number and, for 2, the matching flag as well.
 */
const noReason = {
  examption_reason: 0,
  examptionStateKY: '',
  examptionReason1: false,
  examptionReason2: false,
  examptionReason3: false,
  examptionReason4: false,
}

testSteps([
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_KY',
    name: 'untouched',
    button: 'Continue',
    data: noReason,
    next: 'STATE_TAX_FORMS_FILING_STATUS_KY',
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_KY',
    name: 'a tap into the field chooses its card',
    answer: async (page) => {
      const state = page.getByLabel('State of your legal home')
      // The click alone selects the card, and the still empty state then blocks the button.
      await state.click()
      await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
      // A second click must not deselect the card again.
      await state.click()
      await state.fill('OH')
    },
    button: 'Continue',
    data: { ...noReason, examption_reason: 2, examptionStateKY: 'OH', examptionReason2: true },
    next: 'STATE_TAX_FORMS_EXEMPTION_2_KY',
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_KY',
    name: 'not exempt after all',
    answer: async (page) => {
      await page.getByLabel('State of your legal home').fill('OH')
      // Reason 5 has no flag of its own. The state typed before still goes along, but the path
      // leads to the filing status and not to a statement.
      await page.getByText('I am not exempt').click()
    },
    button: 'Continue',
    data: { ...noReason, examption_reason: 5, examptionStateKY: 'OH' },
    next: 'STATE_TAX_FORMS_FILING_STATUS_KY',
  },
  { step: 'STATE_TAX_FORMS_EXEMPTION_1_KY', button: 'Ready to e-sign', signs: true, data: null },
  { step: 'STATE_TAX_FORMS_EXEMPTION_2_KY', button: 'Ready to e-sign', signs: true, data: null },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_4_KY',
    answer: async (page) => {
      await page.getByText('Indiana').click()
      // One state at a time: Michigan replaces Indiana, and its second click doesn't clear it.
      await page.getByText('Michigan').dblclick()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: {
      exemptionILky: false,
      exemptionINky: false,
      exemptionMIky: true,
      exemptionOHky: false,
      exemptionVAky: false,
      exemptionWVky: false,
      exemptionWIky: false,
    },
  },
])

test('a statement leads back to the exemption status, which may then be another one', async ({ page, backend }) => {
  // The stored step has to be in place before the page opens.
  setSteps(backend.facts, 'STATE_TAX_FORMS_EXEMPTION_KY')
  await open(page, '/onboarding/state-tax-forms-exemption-ky')
  await page.getByText('I expect to owe no').click()
  await goOn(page, 'Continue')
  // Waiting for the heading makes sure that Back is pressed on the statement, not on the page
  // before it.
  await page.getByRole('heading', { name: 'No tax to pay' }).waitFor()
  await page.getByRole('button', { name: 'Back' }).click()
  await page.getByText('I live in a state that has an agreement').click()
  await goOn(page, 'Continue')
  await page.getByRole('heading', { name: 'Home in another state' }).waitFor()
})
