/*
 * Checks Indiana's exemption counts and additional withholdings. Both exemption entries type the
 * same counts through `count` and differ in the questions answered, which shows what the questions
 * add to the total.
 */
import type { Page } from '@playwright/test'
import { reply, testSteps } from '../../helpers/onboardingSteps.ts'

/**
 * Its signature fits `answer`, so an entry can pass it directly or call it before further replies.
 * The counts add up to 1 + 1 + 2 = 4.
 */
const count = async (page: Page) => {
  await page.getByLabel('Exemption for yourself').fill('1')
  await page.getByLabel('Exemption for your husband or wife').fill('1')
  await page.getByLabel('Exemptions for your dependents').fill('2')
}

const counts = { claimExemption: '1', marriedClaimExemption: '1', exemptionDependets: '2' }

testSteps([
  {
    step: 'STATE_TAX_FORMS_WITHOLDING_EXEMPTIONS_IN',
    name: 'no question touched',
    answer: count,
    button: 'Next',
    data: {
      ...counts,
      overAge: 'No',
      blind: 'No',
      spouseOverAge: 'No',
      spouseBlind: 'No',
      boxesChecked: 0,
      totalDependets: 4,
    },
  },
  {
    step: 'STATE_TAX_FORMS_WITHOLDING_EXEMPTIONS_IN',
    name: 'two are old',
    answer: async (page) => {
      await count(page)
      await reply(page, 'Are you 65 or older?')
      await reply(page, 'Is your husband or wife 65 or older?')
      // Asked again on purpose: the repeated Yes must neither switch back to No nor count twice.
      // Two boxes on top of 4 give 6.
      await reply(page, 'Is your husband or wife 65 or older?')
    },
    button: 'Next',
    data: {
      ...counts,
      overAge: 'Yes',
      blind: 'No',
      spouseOverAge: 'Yes',
      spouseBlind: 'No',
      boxesChecked: 2,
      totalDependets: 6,
    },
  },
  {
    step: 'STATE_TAX_FORMS_ADDITIONAL_WITHOLDINGS_IN',
    // The amount gains a dollar sign, and the untouched fields go out as ''.
    answer: (page) => page.getByLabel('Additional county tax').fill('25'),
    button: 'Next',
    signs: true,
    data: { additionalExemptionDependets: '', additionalWitholdingAmount: '', additionalCountyWithholding: '$25' },
  },
])
