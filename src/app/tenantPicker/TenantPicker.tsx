/*
 * Draws the list of countries and passes the user's pick to useTenantChoice, which supplies the
 * tenants, the failure flag and the choose function. A tap either chooses at once or first opens a
 * dialog, depending on whether a signed-in user would leave a stored tenant. The same component
 * serves as the full picker and, with tenantsToDisplay, as a narrower one with its own picture and
 * white text.
 */
import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorPage } from '#/app/ErrorBoundary.tsx'
import { TenantEntry } from '#/app/tenantPicker/TenantEntry.tsx'
import { useTenantChoice } from '#/app/tenantPicker/useTenantChoice.ts'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { LanguageSelector } from '#/components/page/LanguageSelector.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'
import type { TenantRecord } from '#/lib/records/tenant.ts'
import { isGuest } from '#/store/roles.ts'
import { getStoredTenantId } from '#/store/storage.ts'
import { useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface TenantPickerProps {
  /** Exactly these tenants are offered. */
  tenantsToDisplay?: number[]
  hideFlags?: boolean
}

/**
 * Styles the links and images from the container, because TenantEntry renders a bare a and img.
 * Changing those elements there would lose the look without any error.
 */
const listStyle: SxProps<Theme> = ({ brand, palette }) => ({
  display: 'grid',
  gridTemplateColumns: { md: '1fr 1fr' },
  gap: '0.75rem',
  '& a': {
    minHeight: 64,
    display: 'flex',
    alignItems: 'center',
    gap: '1rem',
    padding: '0 1rem',
    borderRadius: brand.shared.cornerRadius,
    backgroundColor: '#fff',
    boxShadow: '0 1px 6px rgba(31, 36, 48, 0.16)',
    color: palette.text.primary,
    fontSize: '1rem',
    fontWeight: 'bold',
    textDecoration: 'none',
    WebkitTouchCallout: 'none',
    '&:hover, &:active': { backgroundColor: '#f1f2f5' },
  },
  '& a img': { borderRadius: '4px', objectFit: 'cover', boxShadow: '0 0 0 1px rgba(0, 0, 0, 0.1)' },
})

const header = { headerId: 'change-tenant', headerStatic: true, backBtn: true, backPath: '/account' }

/** Lets the user choose the country whose edition the app shows; a choice restarts it. */
export default function TenantPicker({ tenantsToDisplay, hideFlags }: TenantPickerProps) {
  const { t, i18n } = useTranslation(['change-tenant', 'common'])
  // While tenants is undefined the loading indicator shows; an empty array counts as loaded and
  // shows neither entries nor indicator.
  const { tenants, hasFailed, choose } = useTenantChoice(tenantsToDisplay)
  // The tenant that awaits confirmation. Setting it opens the dialog, and clearing it closes the
  // dialog without a change.
  const [tapped, setTapped] = useState<TenantRecord>()
  const languages = useAppSelector((state) => state.featureConfiguration.localization?.languages)
  const { backgroundUrl } = useBrandTheme().pages.changeTenant
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, also
  // when loading fails.
  if (hasFailed) return <ErrorPage />
  const isSignedIn = !isGuest()

  // Asks only if there is something to lose. A guest, or a user without a stored tenant, goes
  // straight to choose; a signed-in user with one must confirm in the dialog first.
  const pick = (tenant: TenantRecord) => (getStoredTenantId() && isSignedIn ? setTapped(tenant) : choose(tenant.id))
  // The mere presence of tenantsToDisplay selects the fixed picture, so even an empty list does.
  const picture = tenantsToDisplay ? '/home/lr-bg.jpg' : backgroundUrl
  // Without a picture this stays empty, so no address ending in "undefined" is ever requested.
  const background = picture && `url("${imagesBasePath}${picture}") center / cover`

  return (
    <PageLayout
      header={isSignedIn ? header : undefined}
      sx={{ background: { xs: background, md: background }, color: tenantsToDisplay && '#fff' }}
      style={{ background: 'none' }}
    >
      <Box
        className="feature feature-change-tenant"
        sx={{
          maxWidth: 768,
          margin: '0 auto',
          padding: `${isSignedIn ? 0 : 'calc(env(safe-area-inset-top) + 3rem)'} 0 2rem`,
        }}
      >
        <Box sx={{ display: 'flex', justifyContent: 'space-between', alignItems: 'flex-start' }}>
          <img src={`${imagesBasePath}/home/icon-logo-red-copy.png`} alt="" width="64" height="64" />
          {isSignedIn && languages?.some(({ code }) => code === i18n.language) && <LanguageSelector />}
        </Box>
        <PageTitle sx={{ padding: '1rem 0 1.5rem', fontWeight: 'bold' }}>{t('HeadTitleText')}</PageTitle>
        <Box sx={listStyle}>
          {tenants?.map((tenant) => (
            <TenantEntry key={tenant.id} tenant={tenant} hasFlag={!hideFlags} onPick={() => pick(tenant)} />
          ))}
        </Box>
        {!tenants && <LoadingIndicator />}
      </Box>
      <ConfirmDialog
        isModal
        open={Boolean(tapped)}
        title={t('confirmChange')}
        content={t('popupText')}
        yesButtonText={t('yes')}
        noButtonText={t('no')}
        onYesClick={() => tapped && choose(tapped.id)}
        onNoClick={() => setTapped(undefined)}
      />
    </PageLayout>
  )
}
