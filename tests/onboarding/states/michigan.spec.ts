/*
 * Checks Michigan's form untouched and with a change of mind about the exemption. `untouched`
 * serves as the expected data of the first entry and as the base of the second.
 */
import { testSteps } from '../../helpers/onboardingSteps.ts'

const untouched = {
  numberOfDependents: '',
  additionalAmount: '',
  expectLiabilityTax: false,
  renaissanceZone: false,
  wagesExempt: false,
  wagesExample: '',
  locationRenaissanceZone: '',
}

testSteps([
  { step: 'STATE_TAX_FORMS_MI', name: 'untouched', button: 'Next', data: untouched },
  {
    step: 'STATE_TAX_FORMS_MI',
    name: 'another reason',
    answer: async (page) => {
      await page.getByLabel('How many exemptions').fill('2')
      await page.getByLabel('Additional amount').pressSequentially('2500')
      await page.getByText('My wages are exempt').click()
      await page.getByLabel('Why are they exempt?').fill('They are small')
      // The new reason replaces the old one and drops its explanation, so `wagesExample` is
      // expected empty again.
      await page.getByText('renaissance zone').click()
      await page.getByLabel('Where does the zone lie?').fill('Flint')
    },
    button: 'Next',
    data: {
      ...untouched,
      numberOfDependents: '2',
      additionalAmount: '$2,500',
      renaissanceZone: true,
      locationRenaissanceZone: 'Flint',
    },
  },
])
