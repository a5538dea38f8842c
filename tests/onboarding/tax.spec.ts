import { testSteps } from './testSteps.ts'

const southCarolina = {
  claimExemption: true,
  refund: false,
  stateOfResidence: false,
  notExempt: false,
  stateOfDomicile: '',
  numberOfAllowances: '',
  additionalAmount: '',
}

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
    step: 'STATE_TAX_FORMS_EXEMPTION_SC',
    name: 'untouched',
    button: 'Complete the form',
    signs: true,
    data: southCarolina,
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_SC',
    name: 'lives elsewhere',
    answer: async (page) => {
      await page.getByText('I got back all').click()
      await page.getByText('I live in another state').click()
      await page.getByPlaceholder('State where you live').fill('GA')
    },
    button: 'Complete the form',
    signs: true,
    data: { ...southCarolina, stateOfResidence: true, stateOfDomicile: 'GA' },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_SC',
    name: 'claims allowances',
    answer: async (page) => {
      await page.getByText('I am not exempt').click()
      await page.getByRole('button', { name: 'Continue' }).click()
      await page.getByLabel('How many allowances do you claim?').fill('2')
      await page.getByLabel('Do you want more to be kept').pressSequentially('1500')
    },
    button: 'Complete the form',
    signs: true,
    data: { ...southCarolina, notExempt: true, numberOfAllowances: '2', additionalAmount: '$1,500' },
  },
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
    given: ({ onboardingFlows: [flow] }) => Object.assign(flow!.known, { numberOfTotalAllowances: '2500' }),
    answer: async (page) => {
      await page.getByRole('group', { name: 'Are you 65 or older?' }).getByRole('button', { name: 'Yes' }).dblclick()
      await page.getByLabel('Deductions that you expect').fill('1500')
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
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_MD',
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
      await count.pressSequentially('1x500')
      // The caret stays where the user types.
      await count.press('ArrowLeft')
      await count.press('Backspace')
      await count.press('7')
    },
    button: 'Next',
    data: { additionalWitholding: '$0', totalNumberOfExemptions: '$1,570' },
  },
])
