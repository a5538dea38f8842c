import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import type { OnboardingStepKey } from '#/onboarding/kit/stepKeys.ts'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'

export function OnboardingHome(props: OnboardingProps) {
  const { t } = useTranslation('onboardingGeneral')
  const navigate = useNavigate()
  const { minutes, currentStepKey, goBack } = props
  return (
    <StepPage
      ns={['onboardingGeneral']}
      flow={props}
      title={t('progress.becomeAShiftWorker')}
      subtitle={t('progress.completeTheSteps')}
      onClose={() => void navigate('/home')}
      buttonText={minutes ? `${minutes} minutes left` : 'Continue'}
      onNext={() => goBack(currentStepKey as OnboardingStepKey)}
    >
      {t('progress.pickupWhereYouLeftOff')}
    </StepPage>
  )
}
