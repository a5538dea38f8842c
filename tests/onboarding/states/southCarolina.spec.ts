import { testSteps } from '../../helpers/onboardingSteps.ts'

const southCarolina = {
  claimExemption: true,
  refund: false,
  stateOfResidence: false,
  notExempt: false,
  stateOfDomicile: '',
  numberOfAllowances: '',
  additionalAmount: '',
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
    step: 'STATE_TAX_FORMS_EXEMPTION_SC',
    name: 'goes back from the allowances and is exempt after all',
    answer: async (page) => {
      await page.getByText('I am not exempt').click()
      await page.getByRole('button', { name: 'Continue' }).click()
      await page.getByLabel('How many allowances do you claim?').fill('2')
      await page.getByLabel('Do you want more to be kept').fill('1500')
      await page.goBack()
      await page.getByText('I got back all').click()
    },
    button: 'Complete the form',
    signs: true,
    data: { ...southCarolina, refund: true },
  },
])
