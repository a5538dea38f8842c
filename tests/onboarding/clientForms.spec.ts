import { testSteps } from './testSteps.ts'

const today = new Date()
const month = today.toLocaleString('en-US', { month: 'long' })

testSteps([
  { step: 'CLIENT_FORMS_MCKESSON_BEELINE_1', button: 'Continue', data: null },
  {
    step: 'CLIENT_FORMS_MCKESSON_ACKNOWLEDGEMENT_3',
    button: 'Continue',
    signs: true,
    data: { month, year: String(today.getFullYear()), day: String(today.getDate()) },
  },
  {
    step: 'CLIENT_FORMS_MCKESSON_HIRERIGHT_4',
    answer: async (page) => {
      await page.getByLabel('Driver’s licence number').fill('D 1')
      await page.getByLabel('Issuing state').pressSequentially('ohi')
      await page.getByText('Send me a copy').click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { driversLicence: 'D 1', issuingState: 'OH', isReceivingCopy: true, isNotReceivingCopy: false },
  },
  { step: 'CLIENT_FORMS_MCKESSON_OHIO_5', button: 'Ready to e-sign', signs: true, data: null },
])
