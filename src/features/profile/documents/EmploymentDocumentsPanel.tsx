/*
 * Offers the way to the payslips, which open in the in-app browser at an address from the tenant's
 * configuration.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Column } from '#/components/page/Column.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/** What the employer keeps for the user. Contracts have no page yet. */
export function EmploymentDocumentsPanel() {
  const { t } = useTranslation('documents')
  const links = useFeatureConfig<{ myPayRollInfo: { myPayRollInfoURL?: string } }>(FeatureName.ExternalLinks)
  // The type promises `myPayRollInfo`, yet it is read as if it could be absent. With no address,
  // or an empty one, the button is disabled and its handler does nothing.
  const payslips = links.myPayRollInfo?.myPayRollInfoURL
  return (
    <Column>
      <AppTypography component="h2" variant="h3">
        {t('employment-documents.access')}
      </AppTypography>
      <Button variant="outlined" size="large" disabled>
        {t('employment-documents.contracts')}
      </Button>
      <Button
        variant="outlined"
        size="large"
        disabled={!payslips}
        onClick={() => payslips && void openInAppBrowser(payslips, { clearcache: 'yes' })}
      >
        {t('employment-documents.payslips')}
      </Button>
    </Column>
  )
}
