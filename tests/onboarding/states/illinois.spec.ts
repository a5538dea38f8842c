/*
 * Checks Illinois's allowances and deductions steps, whose forms count for the user. In the first,
 * two ticked boxes and 2 dependents make 4 personal allowances. The second starts from a stored
 * `numberOfTotalAllowances` and expects it back unchanged.
 */
import { given, testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_ALOWANCES_IL',
    answer: async (page) => {
      await page.getByLabel('No one else can claim me').click()
      await page.getByLabel('I can claim my husband').click()
      await page.getByLabel('Number of other dependents').fill('2')
    },
    button: 'Next',
    data: {
      isNoOneElseCanClaim: true,
      isICanClaim: true,
      numberOfDependents: '2',
      numberOfTotalAllowances: '0',
      numberOfBasicPersonalAllowance: '0',
      countPersonalAllowances: '4',
    },
  },
  {
    step: 'STATE_TAX_FORMS_DEDUCTIONS_IL',
    given: given('IL', { numberOfTotalAllowances: '2500' }),
    answer: async (page) => {
      // A double click must leave Yes chosen: the second click doesn't undo the first.
      await page.getByRole('group', { name: 'Are you 65 or older?' }).getByRole('button', { name: 'Yes' }).dblclick()
      await page.getByLabel('Deductions that you expect').fill('1500')
      // With one box checked, 1500 offers three allowances but 1499 just two, so the 3 picked here
      // comes out as 2.
      await page.getByLabel('How many of them').selectOption('3')
      // The list ends at what the answers entitle to.
      await page.getByLabel('Deductions that you expect').fill('1499')
    },
    button: 'Next',
    data: {
      isOver65: true,
      isLegallyBlind: false,
      isSpouseOver65: false,
      isSpouseLegallyBlind: false,
      numberOfDeductions: '0',
      selectValueDeductions: 2,
      numberOfChecked: 1,
      countEntitledAdditionalAllowances: '2',
      numberOfTotalAllowances: '2500',
      stepSeven: '3',
      numberOfAdditionalAllowances: '4',
    },
  },
])
