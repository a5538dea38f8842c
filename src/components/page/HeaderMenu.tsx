/*
 * Shows the brand's logo beside the navigation entries and holds one piece of state, whether the
 * logout question is open. A click on the logout entry sets it, and the dialog's onClose clears it
 * again.
 */
import { useState } from 'react'
import { LogoutDialog } from '#/components/dialogs/LogoutDialog.tsx'
import { BrandLogo } from '#/components/icons/BrandLogo.tsx'
import { DesktopNavMenu } from '#/components/page/DesktopNavMenu.tsx'
import { logoutItemId, useDesktopMenu } from '#/components/page/useDesktopMenu.ts'
import { Palette } from '#/components/text/palette.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The menu of a wide header. Its last entry signs out instead of leading anywhere. */
export function HeaderMenu() {
  const menuItems = useDesktopMenu()
  const { color } = useBrandTheme().pages.header.icon
  const [isLoggingOut, setLoggingOut] = useState(false)
  return (
    <>
      <BrandLogo width="7rem" height="3rem" color={color} />
      <DesktopNavMenu
        menuItems={menuItems}
        selectedIndex={0}
        activeBorderLineColor={Palette.base.orangeDark}
        onNavItemClick={({ event, id }) => {
          if (id !== logoutItemId) return
          // Keeps the entry's link from being followed, so the user stays on the page while the
          // question is open.
          event.preventDefault()
          setLoggingOut(true)
        }}
      />
      <LogoutDialog isOpen={isLoggingOut} onClose={() => setLoggingOut(false)} />
    </>
  )
}
