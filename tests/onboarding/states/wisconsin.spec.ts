import { testSteps } from '../../helpers/onboardingSteps.ts'

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILLING_STATUS_WT',
    answer: (page) => page.getByText('Married', { exact: true }).click(),
    button: 'Next',
    data: { isSingle: false, isMarried: true, isMarriedAtHigherRate: false },
  },
  {
    step: 'STATE_TAX_FORMS_ALLOWANCES_WT',
    answer: async (page) => {
      await page.getByLabel('Exemption for yourself').pressSequentially('a21')
      await page.getByLabel('Exemption for your husband or wife').pressSequentially('-1')
      await page.getByLabel('Exemptions for your dependents').pressSequentially('03')
      await page.getByLabel('Additional amount').pressSequentially('1x200.')
      await page.getByLabel('I claim exemption').click()
    },
    button: 'Next',
    data: {
      exemptionYourself: '1',
      exemptionSpouse: '1',
      exemptionDependets: '3',
      additionalAmount: '$1,200',
      totalDependets: 5,
      toggleValue: 'Exempt',
    },
  },
])
