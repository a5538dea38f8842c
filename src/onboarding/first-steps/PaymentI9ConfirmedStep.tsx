/*
 * Shows a picture page saying that the papers are being processed. Its button first reports the
 * I-9 to the flow if userData has it on file, and opens the congratulations route in either case.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { PicturePage } from '#/onboarding/kit/PicturePage.tsx'

/** Records what has become of the I-9, once the backend has it on file. */
function PaymentI9ConfirmedStep(props: OnboardingProps) {
  const { t } = useTranslation('onboardingGeneral')
  const navigate = useNavigate()
  const { userData, changeToNextStep, goBack } = props
  const goOn = () => {
    // Only a literal true counts; while the flag is missing or false, nothing is handed to
    // changeToNextStep.
    if (userData.i9OnFile === true) {
      changeToNextStep({ i9OnFile: true, email: userData.email, eVerifyStatus: 'Review of case data required.' })
    }
    void navigate('/onboarding/congratulations')
  }
  return (
    <PicturePage
      ns={['onboardingGeneral']}
      flow={props}
      picture="processing"
      title={t('onboardingInProgress.700WeAreProcessing')}
      text={t('onboardingInProgress.700ThankYouFor')}
      onClose={() => goBack()}
      footer="button"
      buttonText="Continue"
      onNext={goOn}
    />
  )
}

export { PaymentI9ConfirmedStep as PAYMENT_I9_CONFIRMED }
