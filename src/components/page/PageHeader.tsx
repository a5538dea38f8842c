import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { BrandLogo } from '#/components/icons/BrandLogo.tsx'
import { LogoutDialog } from '#/components/dialogs/LogoutDialog.tsx'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { DesktopNavMenu } from '#/components/page/DesktopNavMenu.tsx'
import { HeaderActions } from '#/components/page/HeaderActions.tsx'
import { headerStyle } from '#/components/page/headerBackground.ts'
import { HeaderBackButton } from '#/components/page/HeaderBackButton.tsx'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { HeaderTitle } from '#/components/page/HeaderTitle.tsx'
import { useDesktopMenu } from '#/components/page/useDesktopMenu.ts'
import { useNotificationRefresh } from '#/components/page/useNotificationRefresh.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const narrow = { xs: 'flex', md: 'none' }
const wide = { xs: 'none', md: 'flex' }

/** Title or logo with the ways out of the screen, in one band on a phone and another on a wide screen. */
export function PageHeader(header: HeaderProps) {
  const { headerId, screenName, customScreenName, headerBackground, level, logo, desktopHeader } = header
  const { t } = useTranslation('common')
  const brand = useBrandTheme()
  const [version] = useComponentsVersion(-1)
  const unread = useNotificationRefresh(header.notificationIcon)
  const [isLoggingOut, setLoggingOut] = useState(false)
  const menuItems = useDesktopMenu()

  const isSecondStyle =
    (version !== 1 && (level === 'L2' || level === 'L3')) ||
    headerBackground === 'image' ||
    headerBackground === 'color'
  const titleClass = `header__title header-${headerId}__title${isSecondStyle ? ' header__title-version-2' : ''}`

  const title = (
    <HeaderTitle
      text={screenName ? t(`header.${screenName}`) : customScreenName}
      className={titleClass}
      hasShare={header.hasShare}
    />
  )
  const back = header.backBtn && <HeaderBackButton {...header} />
  const actions = <HeaderActions header={header} hasUnread={header.hasNotifications ?? unread > 0} />
  const { svgHeaderWidth, svgHeaderHeight, svgHeaderMargin } = brand.pages.homePage

  return (
    <Box
      component="header"
      id={PageLocators.commonLocators.aIdHeader}
      className={`header header-${headerId} header-${logo ? 'static' : 'fixed'} header-background-${headerBackground}`}
      sx={{
        flexShrink: 0,
        minHeight: { xs: logo ? '6.125rem' : '10rem', md: '6.125rem' },
        display: 'flex',
        flexDirection: 'column',
        padding: 'max(1rem, env(safe-area-inset-top)) 1rem 0.75rem',
        ...headerStyle(brand, headerBackground, level),
      }}
    >
      <Box sx={{ display: narrow, justifyContent: 'space-between', minHeight: 44 }}>
        <Box>{back}</Box>
        {actions}
      </Box>
      <Box sx={{ display: narrow, flexDirection: 'column', justifyContent: 'flex-end', flex: 1 }}>
        {logo ? <BrandLogo width={svgHeaderWidth} height={svgHeaderHeight} margin={svgHeaderMargin} /> : title}
        {header.smallImg && (
          <Box className={`header-small-image header-small-image-${headerId}`}>
            <img
              src={`.${header.smallImg}`}
              alt=""
              style={{ height: header.smallImgHeight, width: header.smallImgWidth }}
            />
          </Box>
        )}
      </Box>
      <Box
        sx={{
          display: wide,
          alignItems: 'center',
          gap: '1.5rem',
          width: '100%',
          maxWidth: '72rem',
          margin: 'auto',
        }}
      >
        {back}
        {desktopHeader && (
          <>
            <BrandLogo width="9rem" height="3rem" />
            <DesktopNavMenu menuItems={menuItems} selectedIndex={0} onLogout={() => setLoggingOut(true)} />
          </>
        )}
        <Box sx={{ flex: 1 }}>{!logo && !desktopHeader && title}</Box>
        {actions}
      </Box>
      {desktopHeader && <LogoutDialog isOpen={isLoggingOut} onClose={() => setLoggingOut(false)} />}
    </Box>
  )
}
