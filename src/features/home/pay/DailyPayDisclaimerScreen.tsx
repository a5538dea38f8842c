/*
 * Shows a disclaimer and a button that opens the provider in the in-app browser. With
 * isIdpEnabled, a token and an address are read from the backend, and the button opens the
 * hand-off page built from them. Without it, the button takes the address from the external links
 * configuration.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { Environment } from '#/lib/environment.ts'
import type { DailyPayLink } from '#/lib/records/dailyPay.ts'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/** A page of ours posts the token to the provider, so that it never stands in the provider's address. */
const handOffPage = ({ token, url }: DailyPayLink) => {
  // A relative base is resolved against the current page, so the browser gets a full address.
  // Nothing is put between base and path, so a base that isn't empty has to end in a slash.
  const page = new URL(`${Environment.getCandidateFrontendUrl()}daily-pay/index.html`, window.location.href)
  // Encoding keeps an & or = inside the provider's address from being read as a further parameter.
  return `${page.href}?token=${encodeURIComponent(token)}&url=${encodeURIComponent(url)}`
}

/** Leads to the provider that pays earned wages at once. */
export default function DailyPayDisclaimerScreen() {
  const { t } = useTranslation(['dailypay-disclaimer', 'common'])
  const navigate = useNavigate()
  const { isIdpEnabled } = useFeatureConfig<LoginConfig>(FeatureName.Login)
  const { dailyPay } = useFeatureConfig<{ dailyPay: { salesforceURL?: string } }>(FeatureName.ExternalLinks)
  // Hooks can't be called conditionally, so the choice sits inside the read, which gives null
  // without a request when isIdpEnabled is off.
  const link = useOwnRead(
    async (tenantId, userId) => (isIdpEnabled ? apiService.getDailyPayURL(tenantId, userId) : null),
    String(isIdpEnabled),
  )
  const backPath = useBackPath('/home')

  const wayOn = (address?: string) => (
    <Button variant="outlined" size="large" onClick={() => address && void openInAppBrowser(address)}>
      {t('common:continue')}
    </Button>
  )

  return (
    <PageLayout
      className="feature feature-fast-pay"
      header={plainHeader('daily-pay-header', {
        customScreenName: t('pageTitle'),
        backPath,
        closeBtn: true,
        // Replacing the history entry keeps a step back from home from landing on this screen
        // again.
        closeClickHandler: () => void navigate('/home', { replace: true, state: { backPath } }),
      })}
    >
      <Column sx={{ gap: '1.5rem' }}>
        <AppTypography variant="body2" sx={{ whiteSpace: 'pre-line' }}>
          {t('disclaimer')}
        </AppTypography>
        {isIdpEnabled ? (
          <Loaded from={link}>{(found) => wayOn(handOffPage(found))}</Loaded>
        ) : (
          wayOn(dailyPay?.salesforceURL)
        )}
      </Column>
    </PageLayout>
  )
}
