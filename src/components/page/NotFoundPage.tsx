/*
 * Fills the shared page frame with a translated title and text, the footer and a back button that
 * gets its path from useBackPath. The title goes in as customScreenName, which the header shows as
 * given, so it is translated here.
 */
import { useTranslation } from 'react-i18next'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/** An address without a screen: it says so, and offers the way back. */
export default function NotFoundPage() {
  const { t } = useTranslation('common')
  const backPath = useBackPath()
  return (
    <PageLayout
      footer
      header={{
        headerId: 'empty',
        customScreenName: t('notFound.title'),
        headerBackground: 'secondary',
        backBtn: true,
        backPath,
      }}
    >
      <AppTypography variant="h4" sx={{ padding: '3rem 0', textAlign: 'center' }}>
        {t('notFound.text')}
      </AppTypography>
    </PageLayout>
  )
}
