/*
 * Checks that the choices of the Arizona step exclude each other, whatever order they are made in.
 * Each entry spreads nothing, where all is off, and overrides just what its last choice leaves
 * behind, so a remnant of an earlier choice fails the comparison.
 */
import { expect } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

const nothing = {
  OPTION_1: false,
  OPTION_2: false,
  OPTION_3: false,
  OPTION_4: false,
  OPTION_5: false,
  OPTION_6: false,
  OPTION_7: false,
  OPTION_8: false,
  isCheckbox1: false,
  isCheckbox2: false,
  extraWithheldAmount: '',
}

const extra = 'An extra amount from each paycheck'

testSteps([
  { step: 'STATE_TAX_FORMS_ARIZONA', name: 'untouched', button: 'Ready to e-sign', signs: true, data: nothing },
  {
    step: 'STATE_TAX_FORMS_ARIZONA',
    name: 'an amount',
    answer: async (page) => {
      // Asking for an extra amount takes this back, so isCheckbox2 ends as false. The typed 25
      // gets a dollar sign.
      await page.getByText('Keep nothing').click()
      await page.getByText(extra).click()
      await page.getByRole('textbox', { name: extra }).fill('25')
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { ...nothing, OPTION_8: true, isCheckbox1: true, extraWithheldAmount: '$25' },
  },
  {
    step: 'STATE_TAX_FORMS_ARIZONA',
    name: 'a share forgets the amount',
    answer: async (page) => {
      const isKept = page.getByRole('checkbox', { name: 'Keep a part of my pay' })
      await expect(isKept).not.toBeChecked()
      await page.getByText(extra).click()
      await page.getByRole('textbox', { name: extra }).fill('25')
      // The share switches OPTION_8 off, empties the amount and ticks the box above it by itself.
      await page.getByText('1.8%').click()
      await expect(isKept).toBeChecked()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { ...nothing, OPTION_3: true, isCheckbox1: true },
  },
  {
    step: 'STATE_TAX_FORMS_ARIZONA',
    name: 'nothing after all',
    answer: async (page) => {
      await page.getByText('3.6%').click()
      // Clears the share along with isCheckbox1, leaving isCheckbox2 alone.
      await page.getByText('Keep nothing').click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { ...nothing, isCheckbox2: true },
  },
])
