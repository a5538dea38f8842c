import ButtonBase from '@mui/material/ButtonBase'
import type { MouseEvent, SyntheticEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'
import type { TenantRecord } from '#/lib/records/tenant.ts'

const flag = (country: string) => `${imagesBasePath}/countries/${country}.svg`

const showDefaultFlag = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  if (!currentTarget.src.endsWith('default.svg')) currentTarget.src = flag('default')
}

interface TenantEntryProps {
  tenant: TenantRecord
  hasFlag: boolean
  onPick: () => void
}

/** A tenant goes by the name of its country. Picking it ends with loading the app anew. */
export function TenantEntry({ tenant, hasFlag, onPick }: TenantEntryProps) {
  const { t } = useTranslation('change-tenant')
  const country = tenant.country?.name ?? ''
  return (
    <ButtonBase
      id={`country${country}`}
      href="./index.html"
      onClick={(event: MouseEvent) => {
        event.preventDefault()
        onPick()
      }}
      sx={({ brand }) => ({
        justifyContent: 'flex-start',
        gap: '1rem',
        minHeight: 64,
        padding: '0 1rem',
        borderRadius: brand.pages.homePage.muiPaperBorderRadius,
        backgroundColor: '#fff',
        color: 'text.primary',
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
          style={{ borderRadius: 4, objectFit: 'cover', boxShadow: '0 0 0 1px rgba(0, 0, 0, 0.1)' }}
        />
      )}
      <AppTypography component="span" variant="subtitle2">
        {country === 'Malaysia' ? 'Malaysia/Singapore' : country}
      </AppTypography>
    </ButtonBase>
  )
}
