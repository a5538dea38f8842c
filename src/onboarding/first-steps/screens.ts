/*
 * Builds the table of this folder's screens as the module's default export. screensByName gets one
 * entry per step, so a new step needs both an import and an entry here. The keys are written out
 * and some differ in wording from the screen's name, as I9_FORMS_USVERIFY does from
 * I9UsVerifyStep, so neither can be derived from the other.
 */
import { GetStartedIntroStep } from '#/onboarding/first-steps/GetStartedIntroStep.tsx'
import { GetStartedOfferStep } from '#/onboarding/first-steps/GetStartedOfferStep.tsx'
import { GetStartedSignatureStep } from '#/onboarding/first-steps/GetStartedSignatureStep.tsx'
import { I9ArbitrationAgreementStep } from '#/onboarding/first-steps/I9ArbitrationAgreementStep.tsx'
import { I9AuthorizedRepresentativeStep } from '#/onboarding/first-steps/I9AuthorizedRepresentativeStep.tsx'
import { I9DetailsStep } from '#/onboarding/first-steps/I9DetailsStep.tsx'
import { I9UsVerifyStep } from '#/onboarding/first-steps/I9UsVerifyStep.tsx'
import { PaymentI9ConfirmedStep } from '#/onboarding/first-steps/PaymentI9ConfirmedStep.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({
  GET_STARTED_INTRO: GetStartedIntroStep,
  GET_STARTED_OFFER: GetStartedOfferStep,
  GET_STARTED_SIGNATURE: GetStartedSignatureStep,
  I9_FORMS_DETAILS: I9DetailsStep,
  I9_AUTHORIZED_REPRESENTATIVE: I9AuthorizedRepresentativeStep,
  I9_FORMS_USVERIFY: I9UsVerifyStep,
  I9_ARBITRATION_AGREEMENT: I9ArbitrationAgreementStep,
  PAYMENT_I9_CONFIRMED: PaymentI9ConfirmedStep,
})
