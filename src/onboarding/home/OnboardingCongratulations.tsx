/*
 * Ends the flow with a picture page that congratulates by first name. The button goes to /home and
 * replaces the history entry, so the back button doesn't return here; closing uses the flow's
 * goBack instead.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { PicturePage } from '#/onboarding/kit/PicturePage.tsx'

/** The end of the onboarding. */
export function OnboardingCongratulations(props: OnboardingProps) {
  const { t } = useTranslation(['onboardingPayment', 'onboardingGeneral'])
  const navigate = useNavigate()
  const { userData, goBack } = props
  // Takes what stands before the first blank: 'Robin Castillo' gives 'Robin'. A missing legal name
  // splits into one empty text, and the title then ends without a name.
  const [firstName = ''] = (userData.legalName ?? '').split(' ')
  return (
    <PicturePage
      ns={['onboardingPayment', 'onboardingGeneral']}
      flow={props}
      picture="congratulations"
      title={t('onboardingCompleted.821Congratulations') + firstName}
      text={t('onboardingCompleted.821YouAreNow')}
      onClose={() => goBack()}
      footer="button"
      buttonText={t('onboardingGeneral:progress.done')}
      onNext={() => void navigate('/home', { replace: true })}
    >
      <AppTypography variant="body2" component="p" sx={{ textAlign: 'center', lineHeight: 1.5 }}>
        {t('onboardingCompleted.821YouAreNowAble')}
      </AppTypography>
    </PicturePage>
  )
}
