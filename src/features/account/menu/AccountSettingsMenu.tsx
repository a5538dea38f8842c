/*
 * Lists the account's settings as rows that either lead to a page or run an action. The entries
 * come ready from useAccountMenu, already filtered and with their targets settled; this component
 * decides only about pictures and draws the rows. The one piece of state it owns is whether the
 * deletion dialog is open, which an entry of the list switches on and the dialog's cancel switches
 * off.
 */
import { useTheme } from '@mui/material/styles'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { hasIcon } from '#/components/icons/resolveIcon.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { DeleteUserDialog } from '#/features/account/leaving/DeleteUserDialog.tsx'
import { useAccountMenu } from '#/features/account/menu/useAccountMenu.ts'

/** The way to every setting of the account. */
export function AccountSettingsMenu() {
  const { t } = useTranslation(['account-settings', 'common'])
  // The mega menu is the fallback, for a visit whose navigation state names no way back.
  const backPath = useBackPath('/mega-menu')
  const { primary } = useTheme().palette
  const [isDeleting, setDeleting] = useState(false)
  // The callback reaches the row of 'delete-user', which has no page: a tap sets the state here,
  // and the dialog at the bottom opens. Until the hook knows the phone's method the list is empty,
  // and the page shows its header without rows.
  const entries = useAccountMenu(() => setDeleting(true))
  // All names stand in line: some brands have a picture for a single entry.
  const hasPictures = entries.every(({ icon }) => hasIcon(icon))

  // What the destructuring leaves over in target, either `to` or `onClickHandler`, is spread onto
  // the row and decides what a tap does. A new property on the entries would therefore reach
  // NavigationListRow too, unless it is taken out by name.
  return (
    <PageLayout
      className="feature feature-my-profile"
      header={imageHeader('accountSettings', { headerId: 'account-settings', backPath })}
      footer
    >
      <Column sx={{ gap: 0, padding: 0 }}>
        {entries.map(({ featureConfigId, icon, subtitle, text, ...target }) => (
          <NavigationListRow
            key={featureConfigId}
            id={`AccountSettings_${featureConfigId}`}
            subtitle={t(subtitle)}
            text={t(text)}
            profileIcon={hasPictures && <TenantIcon tenantVectorName={icon} styleProps={{ fillColor: '#000' }} />}
            rightIcon={
              <TenantIcon
                tenantVectorName={IconKey.ArrowForward}
                styleProps={{ fillColor: primary.main }}
                otherwise={<BrandArrow />}
              />
            }
            padding="1rem 0"
            {...target}
          />
        ))}
      </Column>
      <DeleteUserDialog isOpen={isDeleting} onCancel={() => setDeleting(false)} />
    </PageLayout>
  )
}
