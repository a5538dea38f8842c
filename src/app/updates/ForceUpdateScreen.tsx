/*
 * Fills the page with the brand's logo, a request to update and a button to the phone's store. The
 * address decides whether there is a button at all: an iPhone build without a store id gets the
 * text alone. `checkForceUpdate` raises the flag behind this screen, and the button takes it down
 * again.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { BrandLogo } from '#/components/icons/BrandLogo.tsx'
import { ChevronArt } from '#/components/page/ChevronArt.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { DevicePlatform } from '#/lib/enumerations.ts'
import { Environment } from '#/lib/environment.ts'
import { openSystemBrowser } from '#/phone/inAppBrowser.ts'
import { getDevicePlatform } from '#/phone/platform.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The app's page in the phone's store; none on an iPhone whose build doesn't know it. */
const storeAddress = (androidAppId = '') =>
  getDevicePlatform() === DevicePlatform.ios
    ? Environment.appStoreId && `itms-apps://apps.apple.com/app/id${Environment.appStoreId}`
    : `https://play.google.com/store/apps/details?id=${encodeURIComponent(androidAppId)}`

/** Stands before the app while the backend asks for a newer one. */
export default function ForceUpdateScreen() {
  // Keys without a prefix are looked up in `home`, the first namespace.
  const { t } = useTranslation(['home', 'common'])
  const dispatch = useAppDispatch()
  const appConfig = useAppSelector((state) => state.tenant.appConfig)
  // `logo` is spread last into the box around the logo, so what it holds wins over the `position`,
  // `left` and `display` written there.
  const { logo, shared } = useBrandTheme()
  // Fetches the tenant's record, which names its app.
  useComponentsVersion(1)

  // Worked out anew on each render, because `appConfig` can still be undefined on the first one
  // and the Android id comes from it.
  const address = storeAddress(appConfig?.androidAppId)
  const openStore = () => {
    // The flag goes down before the browser is opened and without waiting for it. Somebody who
    // comes back without updating is stopped again once `checkForceUpdate` runs and still finds
    // this version older.
    dispatch(tenant.actions.setForceUpdate(false))
    void openSystemBrowser(address)
  }

  return (
    <Box
      component="main"
      className="feature feature-force-update"
      sx={{
        position: 'relative',
        minHeight: '100dvh',
        display: 'grid',
        gridTemplateColumns: 'minmax(0, 24rem)',
        justifyContent: 'center',
        alignContent: 'end',
        gap: '1rem',
        padding: '0 1.5rem 3rem',
        textAlign: 'center',
        color: '#fff',
        background: shared.backdrop,
      }}
    >
      <ChevronArt side="left" />
      <ChevronArt side="right" />
      <Box sx={{ position: 'absolute', left: 0, display: 'flex', ...logo }}>
        <BrandLogo width="12rem" height="4rem" />
      </Box>
      <PageTitle>{t('home.forceUpdate.title')}</PageTitle>
      <AppTypography variant="h4">{t('home.forceUpdate.subtitle')}</AppTypography>
      {address && (
        <Button variant="contained" color="secondary" size="large" onClick={openStore}>
          {t('home.forceUpdate.buttonLabel')}
        </Button>
      )}
    </Box>
  )
}
