import type { MouseEvent, SyntheticEvent } from 'react'
import { useTranslation } from 'react-i18next'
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

/**
 * A tenant goes by the name of its country. Picking it ends with loading the app anew. The list styles its entries: they
 * are many, and the first thing that a new user waits for.
 */
export function TenantEntry({ tenant, hasFlag, onPick }: TenantEntryProps) {
  const { t } = useTranslation('change-tenant')
  const country = tenant.country?.name ?? ''
  const pick = (event: MouseEvent) => {
    event.preventDefault()
    onPick()
  }
  return (
    <a id={`country${country}`} href="./index.html" onClick={pick}>
      {hasFlag && (
        // Lazy, and said before the address: the list must not wait for its flags.
        <img loading="lazy" src={flag(country)} alt={t('image-alt')} width="40" height="30" onError={showDefaultFlag} />
      )}
      {country === 'Malaysia' ? 'Malaysia/Singapore' : country}
    </a>
  )
}
