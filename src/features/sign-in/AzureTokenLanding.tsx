/*
 * Shows a loading sign and a text while useProviderReturn deals with the sign-in.
 */
import { useTranslation } from 'react-i18next'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { ThemeBackground } from '#/components/page/ThemeBackground.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { useProviderReturn } from '#/features/sign-in/useProviderReturn.ts'

/** Where every return from the identity provider arrives, and what waits behind the provider's page. */
export default function AzureTokenLanding() {
  const { t } = useTranslation(['account-creation', 'common', 'validation'])
  // The hook's result is not used: this page looks the same throughout and holds no navigation or
  // error display of its own.
  useProviderReturn()
  return (
    <ThemeBackground className="feature feature-home-associate__content">
      <LoadingIndicator color="secondary" />
      <PageTitle variant="h2" align="center">
        {t('common:loadingLogin')}
      </PageTitle>
    </ThemeBackground>
  )
}
