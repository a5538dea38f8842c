import Box from '@mui/material/Box'
import { useState } from 'react'
import { LogoutDialog } from '#/components/dialogs/LogoutDialog.tsx'
import { BrandLogo } from '#/components/icons/BrandLogo.tsx'
import { DesktopNavMenu } from '#/components/page/DesktopNavMenu.tsx'
import { logoutItemId, useDesktopMenu } from '#/components/page/useDesktopMenu.ts'
import { Palette } from '#/components/text/palette.ts'

/** The menu of a wide header. Its last entry signs out instead of leading anywhere. */
export function HeaderMenu() {
  const menuItems = useDesktopMenu()
  const [isLoggingOut, setLoggingOut] = useState(false)
  return (
    <>
      <Box sx={({ brand }) => ({ display: 'flex', '& path': { fill: brand.pages.header.icon.color } })}>
        <BrandLogo width="7rem" height="3rem" />
      </Box>
      <DesktopNavMenu
        menuItems={menuItems}
        selectedIndex={0}
        activeBorderLineColor={Palette.base.orangeDark}
        onNavItemClick={({ event, id }) => {
          if (id !== logoutItemId) return
          event.preventDefault()
          setLoggingOut(true)
        }}
      />
      <LogoutDialog isOpen={isLoggingOut} onClose={() => setLoggingOut(false)} />
    </>
  )
}
