import { testSteps } from '../../helpers/onboardingSteps.ts'

const nothing = {
  isConfirmedLastYearQualified: false,
  isConfirmedThisYearQualified: false,
  onlyOneCheckboxAtTheTime: '',
  isConfirmedMilitaryResidency: false,
  militaryResidencyState: '',
  declareResident: false,
  pdfCheckBoxPA1: false,
  pdfCheckBoxPA2: false,
  pdfCheckBoxPA3: false,
  pdfCheckBoxPA4: false,
  pdfCheckBoxPA5: false,
  pdfCheckBoxPA6: false,
}

testSteps([
  {
    step: 'STATE_TAX_FORMS_START_PA',
    answer: async (page) => {
      await page.getByText('Last year I owed').click()
      await page.getByText('Maryland').click()
      await page.getByText('My legal home is in another state').click()
      await page.getByLabel('State of your legal home').fill('Ohio')
      // The state stays when its question is closed.
      await page.getByText('My legal home is in another state').click()
    },
    button: 'Next',
    data: {
      ...nothing,
      isConfirmedLastYearQualified: true,
      onlyOneCheckboxAtTheTime: 'maryland',
      militaryResidencyState: 'Ohio',
      declareResident: true,
      pdfCheckBoxPA2: true,
    },
  },
  {
    step: 'STATE_TAX_FORMS_START_PA',
    name: 'a state taken back',
    answer: (page) => page.getByText('West Virginia').dblclick(),
    button: 'Next',
    data: nothing,
  },
])
