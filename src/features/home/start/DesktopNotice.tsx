/*
 * Shows a title, a decorative picture and a short explanation where the sign-in buttons would
 * otherwise be. The start page renders it as its `main` when neither the phone check nor the list
 * of web-enabled tenants admits the visitor. It takes no props and offers no action.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'

/** Stands in a desktop browser where the tenant's app belongs on the phone. */
export function DesktopNotice() {
  const { t } = useTranslation('home')
  return (
    <Box component="main" sx={{ textAlign: 'center', display: 'grid', justifyItems: 'center', gap: '1rem' }}>
      <PageTitle>{t('home.headerMessage')}</PageTitle>
      <Box component="img" alt="" src={`${imagesBasePath}/home/icon-desktop-brand.png`} sx={{ width: '20rem' }} />
      <AppTypography component="h2" variant="h2">
        {t('home.desktopIndication.title')}
      </AppTypography>
      <AppTypography variant="body2" sx={{ maxWidth: '28rem' }}>
        {t('home.desktopIndication.info')}
      </AppTypography>
    </Box>
  )
}
