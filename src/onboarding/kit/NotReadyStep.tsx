import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'

/** Stands in for a step that this version of the app has no screen for. */
export function NotReadyStep(props: OnboardingProps) {
  const { t } = useTranslation('common')
  return (
    <StepPage ns={['common']} flow={props} look="plain" footer={false} onClose={() => props.goBack()}>
      <AppTypography variant="h4" component="p" sx={{ padding: '3rem 0', textAlign: 'center' }}>
        {t('notReady')}
      </AppTypography>
    </StepPage>
  )
}
