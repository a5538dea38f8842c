/*
 * Follows a profile request that was started elsewhere and shows its progress beside the notice to
 * confirm the address. The promise arrives as a prop, so skipping leaves the screen without
 * cancelling the request. A failure leads back to the start page.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { PromiseRequestScreen } from '#/components/results/PromiseRequestScreen.tsx'
import { forgetCreation } from '#/features/sign-in/personal-details/createAccount.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The account exists: this tells what comes of its profile, and asks to confirm the address. */
export function AccountCreated({ profileRequest }: { profileRequest: Promise<unknown> }) {
  const { t } = useTranslation(['account-creation', 'common'])
  const navigate = useNavigate()
  // A ref, read only when the request fails: whoever has skipped by then isn't navigated a second
  // time.
  const isShown = useIsShown()
  useOnce(forgetCreation)
  const { buttonVariant, buttonColor } = useBrandTheme().designSystem.organisms.promiseRequestScreen
  // Title and success text are the same, so the notice to confirm the address reads alike while
  // the request runs and after it succeeds.
  return (
    <PromiseRequestScreen
      promise={profileRequest}
      title={t('accountCreatedConfirmEmail')}
      successText={t('accountCreatedConfirmEmail')}
      errorText={t('accountCreatedError')}
      subtitle={t('accountCreatedConfirmEmailDescription')}
      onError={() => void (isShown.current && navigate('/', { replace: true }))}
    >
      <Button
        component={Link}
        to="/"
        replace
        size="large"
        className="feature-wait__skip-button"
        variant={buttonVariant as 'contained'}
        color={buttonColor as 'secondary'}
        endIcon={<ArrowForwardIcon />}
      >
        {t('common:skip')}
      </Button>
    </PromiseRequestScreen>
  )
}
