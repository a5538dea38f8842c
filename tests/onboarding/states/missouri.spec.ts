import type { Page } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

const claim = async (page: Page) => {
  await page.getByLabel('Additional amount').fill('0')
  await page.getByLabel('Reduced amount').pressSequentially('-1x000')
  await page.getByLabel('I claim exemption').click()
  await page.getByText('I am on active duty').click()
}

const withReason = {
  additionalWitholding: '$0',
  reducedWitholding: '$1,000',
  option1: false,
  option2: true,
  option3: false,
}

testSteps([
  {
    step: 'STATE_TAX_FORMS_FILLING_STATUS_MO',
    answer: (page) => page.getByText('Married, and only one of you works').click(),
    button: 'Next',
    data: { isOption1: false, isMarried: true, isHeadOfHousehold: false },
  },
  {
    step: 'STATE_TAX_FORMS_STEP_2_MO',
    answer: claim,
    button: 'Next',
    data: { ...withReason, exempt: 'EXEMPT' },
  },
  {
    step: 'STATE_TAX_FORMS_STEP_2_MO',
    name: 'the hidden reason goes along, but claims nothing',
    answer: async (page) => {
      await claim(page)
      await page.getByLabel('I claim exemption').click()
    },
    button: 'Next',
    data: { ...withReason, exempt: '' },
  },
])
