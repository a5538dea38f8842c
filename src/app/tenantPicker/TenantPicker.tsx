import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { type SyntheticEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorPage } from '#/app/ErrorBoundary.tsx'
import { useTenantChoice } from '#/app/tenantPicker/useTenantChoice.ts'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { LanguageSelector } from '#/components/page/LanguageSelector.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'
import type { TenantRecord } from '#/lib/records/tenant.ts'
import { isGuest } from '#/store/roles.ts'
import { getStoredTenantId } from '#/store/storage.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface TenantPickerProps {
  /** Exactly these tenants are offered. */
  tenantsToDisplay?: number[]
  hideFlags?: boolean
}

/** Lets the user choose the country whose edition the app shows; a choice restarts it. */
export default function TenantPicker({ tenantsToDisplay, hideFlags }: TenantPickerProps) {
  const { t } = useTranslation(['change-tenant', 'common'])
  const { tenants, hasFailed, choose } = useTenantChoice(tenantsToDisplay)
  const [tapped, setTapped] = useState<TenantRecord>()
  const { backgroundUrl } = useBrandTheme().pages.changeTenant
  if (hasFailed) return <ErrorPage />
  if (!tenants) return null

  const pick = (tenant: TenantRecord) => (getStoredTenantId() && !isGuest() ? setTapped(tenant) : choose(tenant.id))

  return (
    <PageLayout
      header={{
        headerId: 'change-tenant',
        backBtn: !isGuest(),
        backPath: '/account',
        logo: true,
        headerBackground: 'primary',
      }}
      style={{ backgroundImage: backgroundUrl && `url("${imagesBasePath}${backgroundUrl}")`, backgroundSize: 'cover' }}
    >
      <Box className="feature feature-change-tenant" sx={{ padding: '1.5rem 0', maxWidth: 768, margin: '0 auto' }}>
        {!isGuest() && <LanguageSelector />}
        <img src={`${imagesBasePath}/home/icon-logo-red-copy.png`} alt="Logo" width="56" height="56" />
        <AppTypography component="h1" variant="h2">
          {t('HeadTitleText')}
        </AppTypography>
        <Box sx={{ display: 'grid', gap: '0.75rem', paddingTop: '1rem' }}>
          {tenants.map((tenant) => (
            <TenantEntry key={tenant.id} tenant={tenant} hasFlag={!hideFlags} onPick={() => pick(tenant)} />
          ))}
        </Box>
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

const countryName = ({ country }: TenantRecord) => country?.name ?? ''

const flag = (country: string) => `${imagesBasePath}/countries/${country}.svg`

const showDefaultFlag = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  if (!currentTarget.src.endsWith('default.svg')) currentTarget.src = flag('default')
}

function TenantEntry({ tenant, hasFlag, onPick }: { tenant: TenantRecord; hasFlag: boolean; onPick: () => void }) {
  const { t } = useTranslation('change-tenant')
  const country = countryName(tenant)
  return (
    <ButtonBase
      id={`country${country}`}
      onClick={onPick}
      sx={({ brand }) => ({
        justifyContent: 'flex-start',
        gap: '1rem',
        minHeight: 64,
        padding: '0 1rem',
        borderRadius: brand.pages.homePage.muiPaperBorderRadius,
        backgroundColor: '#fff',
        boxShadow: '0 1px 6px rgba(31, 36, 48, 0.16)',
      })}
    >
      {hasFlag && (
        <img
          src={flag(country)}
          alt={t('image-alt')}
          width="40"
          height="30"
          onError={showDefaultFlag}
          style={{ borderRadius: 4, objectFit: 'cover' }}
        />
      )}
      <AppTypography component="span" variant="subtitle2">
        {country === 'Malaysia' ? 'Malaysia/Singapore' : country}
      </AppTypography>
    </ButtonBase>
  )
}
