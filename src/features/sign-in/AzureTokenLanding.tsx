import { useTranslation } from 'react-i18next'
import { ThemeBackground } from '#/components/page/ThemeBackground.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useProviderReturn } from '#/features/sign-in/useProviderReturn.ts'

/** Where every return from the identity provider arrives, and what waits behind the provider's page. */
export default function AzureTokenLanding() {
  const { t } = useTranslation(['account-creation', 'common', 'validation'])
  useProviderReturn()
  return (
    <ThemeBackground className="feature feature-home-associate__content">
      <LoadingIndicator color="secondary" />
      <AppTypography component="h1" variant="h2" align="center">
        {t('common:loadingLogin')}
      </AppTypography>
    </ThemeBackground>
  )
}
