/*
 * Shows a waiting page with a way home and a way to the contact page. Closing and the button share
 * leave, which replaces the history entry so that the back button doesn't lead here again, while
 * the contact link adds an entry of its own.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Link, useLocation, useNavigate } from 'react-router'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { PicturePage } from '#/onboarding/kit/PicturePage.tsx'

/** Every step is done, and the company looks through the papers. */
export function OnboardingInProgress(props: OnboardingProps) {
  const { t } = useTranslation('onboarding')
  const navigate = useNavigate()
  // Travels to the contact page as backPath in the router state, which tells that page where the
  // user came from.
  const { pathname } = useLocation()
  const leave = () => void navigate('/home', { replace: true })
  return (
    <PicturePage
      ns={['onboarding']}
      flow={props}
      picture="processing"
      title={t('onboardingInProgress.700WeAreProcessing')}
      text={t('onboardingInProgress.700ThankYouFor')}
      onClose={leave}
      footer="button"
      buttonText={t('progress.done')}
      onNext={leave}
      otherWay={
        <Button component={Link} to="/contact-us" state={{ backPath: pathname }} size="large">
          {t('onboardingInProgress.700ContactUs')}
        </Button>
      }
    />
  )
}
