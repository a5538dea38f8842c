/*
 * Asks whether the answers for the state are the same as the federal ones, and waits for a yes or
 * a no. On yes, data copies the federal answers into fields ending in W4, and buildsOn names the
 * federal fields that they come from. On no, the answer itself is all that is sent.
 */
import { heading } from '#/onboarding/kit/blocks.tsx'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { step } from '#/onboarding/kit/step.tsx'

/** What the federal form has asked, in the fields of the state's. What hasn't been asked is left out. */
const federalAnswers = ({ single, marriedFillingSeparately, ...federal }: UserData) => ({
  singleOrMarriedW4:
    single === undefined && marriedFillingSeparately === undefined
      ? undefined
      : Boolean(single || marriedFillingSeparately),
  marriedFilingJointlyW4: federal.marriedFillingJointly,
  headOfHouseholdW4: federal.headOfHousehold,
  deductionsUnderAgeW4: federal.deductionsUnderAge,
  deductionsOverAgeW4: federal.deductionsOverAge,
  deductionsTotalW4: federal.deductionsTotal,
  otherIncomeW4: federal.otherIncome,
  deductionsW4: federal.deductions,
  extraWithholdingW4: federal.stateAdditionalWithholdingsAmount,
})

/**
 * Has to match the fields that federalAnswers reads: one missing here would be copied without the
 * step building on it.
 */
const federalFields = [
  'single',
  'marriedFillingSeparately',
  'marriedFillingJointly',
  'headOfHousehold',
  'deductionsUnderAge',
  'deductionsOverAge',
  'deductionsTotal',
  'otherIncome',
  'deductions',
  'stateAdditionalWithholdingsAmount',
]

interface Answers {
  isDeductionsSameAsFederal?: boolean
}

export const STATE_TAX_FORMS_START = step<Answers>({
  ns: ['onboardingPayment', 'validation', 'onboardingCommon'],
  keys: 'onboardingPayment:start',
  subtitle: '.headerSubtitle',
  button: 'onboardingCommon:continue',
  start: { isDeductionsSameAsFederal: undefined },
  items: [heading('.title'), { yesNo: 'isDeductionsSameAsFederal', text: '.subTitle' }],
  // "No" is false, which is an answer too, so the test is for undefined.
  ready: ({ isDeductionsSameAsFederal }) => isDeductionsSameAsFederal !== undefined,
  buildsOn: ({ isDeductionsSameAsFederal }) => (isDeductionsSameAsFederal ? federalFields : []),
  // Spreading false adds no fields, so a "no" needs no branch of its own.
  data: ({ isDeductionsSameAsFederal }, { userData }) => ({
    isDeductionsSameAsFederal,
    ...(isDeductionsSameAsFederal && federalAnswers(userData)),
  }),
})

export const STATE_TAX_FORMS_START_W4 = STATE_TAX_FORMS_START
