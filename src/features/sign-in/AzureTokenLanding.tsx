import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { ThemeBackground } from '#/components/page/ThemeBackground.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useProviderReturn } from '#/features/sign-in/useProviderReturn.ts'
import { useAppSelector } from '#/store/store.ts'

/** Where every return from the identity provider arrives, and what waits behind the provider's page. */
export default function AzureTokenLanding() {
  const { t } = useTranslation(['account-creation', 'common', 'validation'])
  const isAccountDeleted = useAppSelector((state) => state.auth.isAccountDeleted)
  useProviderReturn()
  if (isAccountDeleted) return <Navigate to="/" state={{ showExpiredSessionDialog: true }} replace />
  return (
    <ThemeBackground className="feature feature-home-associate__content">
      <LoadingIndicator color="secondary" />
      <AppTypography component="h1" variant="h2" align="center">
        {t('common:loadingLogin')}
      </AppTypography>
    </ThemeBackground>
  )
}
