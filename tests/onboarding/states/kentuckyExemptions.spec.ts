/*
 * Checks two longer Kentucky forms: the military spouse's statement and the exemptions that go
 * with the filing status. In both, the button stays disabled until the required answers are there,
 * so the entries look at it halfway through. The filing status entries also trace how the total
 * adds up.
 */
import { expect, type Page } from '@playwright/test'
import { reply, testSteps } from '../../helpers/onboardingSteps.ts'

/**
 * Takes the page as an argument because each test has its own.
 */
const button = (page: Page) => page.getByRole('button', { name: 'Ready to e-sign' })

testSteps([
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_3_KY',
    answer: async (page) => {
      await page.getByLabel('Name of the service member').fill('Alex Castillo')
      const number = page.getByLabel('Social security number')
      await number.fill('12345678x')
      // `all` doesn't wait for elements to appear. The fields filled above prove that the form is
      // there, so the list of questions is complete.
      for (const question of await page.getByRole('group').all())
        await question.getByRole('button', { name: 'Yes' }).click()
      await page.getByText('Enter the nine digits').waitFor()
      await number.fill('123456789')
      // The number is valid now, but the state is still missing.
      await expect(button(page)).toBeDisabled()
      await page.getByLabel('The two letters of that state').fill('OH')
      await reply(page, 'Do you both live', 'No')
      // No is an answer, yet it doesn't meet the condition, so the button stays disabled until
      // Yes.
      await expect(button(page)).toBeDisabled()
      await reply(page, 'Do you both live')
    },
    button: 'Ready to e-sign',
    signs: true,
    data: {
      spouseServiceMember: true,
      notAMilitaryServiceMember: true,
      serviceSpouseMemberHasCurrentMilitaryAssignmentInKY: true,
      iAndSpouseLiveOnSameAddress: true,
      domicileIsAStateOtherThanKentucky: true,
      spouseDomicileSameAsMine: true,
      presentInKYToBeWithSpouse: true,
      militaryServiceMemberName: 'Alex Castillo',
      militaryServiceMemberSSN: '123456789',
      stateNameKY: 'OH',
    },
  },
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_KY',
    name: 'single',
    // The total is 1 for the claim, 4 for each of the two who are 65, 2 for the dependents and 1
    // for the guard: 12. The dependents' text goes out as typed, and its leading number counts.
    answer: async (page) => {
      await page.getByText('Single: I claim my exemption').click()
      await reply(page, 'Are you 65 or older?')
      await reply(page, 'Is your husband or wife 65 or older?')
      await reply(page, 'Are you legally blind?', 'No')
      // Three of the four questions are answered, and the last one is required too.
      await expect(button(page)).toBeDisabled()
      await reply(page, 'Is your husband or wife legally blind?', 'No')
      await page.getByLabel('How many dependents').fill('2 children')
      await page.getByLabel('I am a member').click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: {
      singleClaimExemption: 1,
      marriedClaimExemption: '',
      over65: 8,
      legallyBlind: '',
      dependentsClaim: '2 children',
      nationalGuardExemption: true,
      additionalWithholding: '',
      totalExemptions: 12,
    },
  },
  {
    step: 'STATE_TAX_FORMS_FILING_STATUS_KY',
    name: 'married, with an amount as it was typed',
    // 2 for the claim, 4 for age and 4 for blindness make 10. The additional amount is kept as
    // plain digits and doesn't count towards the total.
    answer: async (page) => {
      await page.getByText('Married: I claim one for each').click()
      await reply(page, 'Are you 65 or older?')
      await reply(page, 'Is your husband or wife 65 or older?', 'No')
      await reply(page, 'Are you legally blind?', 'No')
      await reply(page, 'Is your husband or wife legally blind?')
      await page.getByLabel('Additional amount').fill('1500')
    },
    button: 'Ready to e-sign',
    signs: true,
    data: {
      singleClaimExemption: '',
      marriedClaimExemption: 2,
      over65: 4,
      legallyBlind: 4,
      dependentsClaim: '',
      nationalGuardExemption: false,
      additionalWithholding: '1500',
      totalExemptions: 10,
    },
  },
])
