import { I9ArbitrationAgreementStep } from '#/onboarding/first-steps/I9ArbitrationAgreementStep.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({
  I9_ARBITRATION_AGREEMENT: I9ArbitrationAgreementStep,
})
