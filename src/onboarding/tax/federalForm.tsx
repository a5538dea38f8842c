/*
 * Declares the federal form's steps for dependents and for other adjustments. The rows and checks
 * come from the shared dependents and adjustments code, and the data functions here turn the typed
 * amounts into what is sent.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'
import { type Adjustments, adjustments, noAdjustments } from '#/onboarding/tax/configured.ts'
import {
  countsData,
  type Dependents,
  dependentsItems,
  isComplete,
  isOpen,
  noDependents,
} from '#/onboarding/tax/dependents.ts'

const ns = ['onboardingPayment', 'validation', 'onboardingCommon']

const helpLinks = [link('.link', { icon: 'page' }), link('.documentName', { address: '.documentLink', icon: 'form' })]

export const PAYMENT_DEPENDENTS = step<Dependents>({
  ns,
  keys: 'onboardingPayment:dependents',
  button: (answers, { t }) =>
    t(`onboardingPayment:dependents.${isOpen(answers) && !isComplete(answers) ? 'buttonText2' : 'buttonText1'}`),
  start: noDependents,
  items: (answers, context) => [
    heading('.subtitle'),
    ...dependentsItems(answers, context, { names: ['.toggleButtonNo', '.toggleButtonYes'], links: helpLinks }),
  ],
  // With the form closed there is nothing to fill in. Once open, it needs both counts and amounts
  // that add up: two under age and one over age work out to 4000 and 500, so the total has to be
  // 4500.
  ready: (answers) => !isOpen(answers) || isComplete(answers),
  // Spreading false adds nothing, so a closed form sends the flag alone and no counts left at
  // zero.
  data: (answers) => ({
    isConfirmedIncomeLimit: isOpen(answers),
    ...(isOpen(answers) && countsData(answers)),
  }),
})

export const PAYMENT_OTHER_ADJUSTMENTS = step<Adjustments>({
  ns,
  keys: 'onboardingPayment:otherAdjustments',
  button: () => 'Ready to e-sign',
  footer: 'button',
  start: noAdjustments,
  items: (_, context) => [
    heading('.subtitle'),
    '.optional',
    ...adjustments(context),
    { help: '.needHelpCalculating', links: helpLinks },
  ],
  ready: true,
  sign: 'onboardingCommon:iHaveReceivedReadAgree',
  data: ({ deductions, otherIncome, extraWithholding }) => ({
    deductions: worth(deductions),
    otherIncome: worth(otherIncome),
    stateAdditionalWithholdingsAmount: worth(extraWithholding),
  }),
})
