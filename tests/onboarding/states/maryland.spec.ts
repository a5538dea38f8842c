/*
 * Checks Maryland's filing status, exemption and dependents steps. The exemption entries start
 * from `maryland`, the case with nothing claimed, and show that its lines exclude each other while
 * the two boxes under the first line don't.
 */
import { testSteps } from '../../helpers/onboardingSteps.ts'

const maryland = {
  checkboxValue3: '',
  isABoxChecked: false,
  isBBoxChecked: false,
  yearEffective: '',
  appliedStateC: false,
  appliedStateV: false,
  appliedStateWV: false,
  checkboxValue4: '',
  checkboxValue5: '',
  checkboxValue6: '',
  checkboxValue7: '',
  checkboxValue8: '',
  stateLegalRecident: '',
}

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_MD',
    // Matched exactly, so that a longer label beginning with the same word isn't hit.
    answer: (page) => page.getByText('Married', { exact: true }).click(),
    button: 'Next',
    data: { isSingle: false, isMarried: true, isMarriedAtSingleRate: false },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_MD',
    name: 'both boxes and a year',
    answer: async (page) => {
      await page.getByText('I claim exemption because').click()
      await page.getByText('Last year I owed').click()
      await page.getByText('This year I expect').click()
      await page.getByLabel('year effective').fill('2026')
    },
    button: 'Next',
    data: { ...maryland, checkboxValue3: 'EXEMPT', isABoxChecked: true, isBBoxChecked: true, yearEffective: '2026' },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_MD',
    name: 'another line forgets the first',
    answer: async (page) => {
      await page.getByText('I claim exemption because').click()
      await page.getByText('Last year I owed').click()
      // Choosing another line clears the first along with the box ticked under it.
      await page.getByText('I live in a Pennsylvania town').click()
    },
    button: 'Next',
    data: { ...maryland, checkboxValue5: 'EXEMPT' },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_MD',
    answer: async (page) => {
      const count = page.getByLabel('Total number of exemptions')
      await count.press('End')
      // The letter is dropped, which leaves 1500.
      await count.pressSequentially('1x500')
      // The caret stays where the user types.
      await count.press('ArrowLeft')
      // Deletes the tens digit of 1,500, and the 7 takes its place: 1,570. Had the caret jumped to
      // the end on reformatting, the result would be 1,507.
      await count.press('Backspace')
      await count.press('7')
    },
    button: 'Next',
    data: { additionalWitholding: '$0', totalNumberOfExemptions: '$1,570' },
  },
])
