/*
 * Offers a guest two ways on from the jobs area, creating an account or logging in, and a way to
 * close the screen. Signing up is a plain navigation, while logging in is left to signInGuest,
 * which gets navigate to move on with.
 */
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { signInGuest } from '#/auth/signInGuest.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { EmptyListIcon } from '#/components/icons/fixedIcons.tsx'
import { SignedOutScreen } from '#/components/results/SignedOutScreen.tsx'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

/** The jobs area of somebody who isn't signed in. */
export function JobGuestPrompt() {
  const { t } = useTranslation('application')
  const navigate = useNavigate()
  const goBack = useGoBack()
  // Sent along to the sign-up page as its backPath, so a guest who came from /job can be led there
  // again.
  const { pathname } = useLocation()
  const { isIdpEnabled } = useFeatureConfig<LoginConfig>(FeatureName.Login)
  return (
    <SignedOutScreen
      title={t('title')}
      emptyListConfig={{ title: t('description'), Icon: <EmptyListIcon /> }}
      signInButtonLabel={t('createAccountLabel')}
      signInClickHandler={() => void navigate('/account/sign-up', { state: { backPath: pathname } })}
      loginLabel={t('loginLabel')}
      loginClickHandler={() => {
        // The identity provider's sign-in reports itself.
        if (!isIdpEnabled) trackEvent(AnalyticsCategory.login, AnalyticsAction.homeLogin)
        // The click handler doesn't wait for the sign-in; the event above is tracked before it
        // starts.
        void signInGuest(navigate)
      }}
      onCloseClickHandler={() => void goBack()}
    />
  )
}
