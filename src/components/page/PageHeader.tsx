/*
 * Turns one set of header props into the bar at the top of a screen. The window's width and the
 * props first settle whether the bar carries the menu and whether it is low; height, padding and
 * layout follow from that. Back control, actions and title are prepared once and then placed in
 * whichever layout applies.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { useIsWide } from '#/components/hooks/useIsWide.ts'
import { BrandLogo } from '#/components/icons/BrandLogo.tsx'
import { HeaderActions } from '#/components/page/HeaderActions.tsx'
import { HeaderBackButton } from '#/components/page/HeaderBackButton.tsx'
import { HeaderMenu } from '#/components/page/HeaderMenu.tsx'
import { headerHeight, type HeaderProps, lowWindow, pageWidth } from '#/components/page/headerProps.ts'
import { headerStyle, menuStyle } from '#/components/page/headerStyle.ts'
import { HeaderTitle } from '#/components/page/HeaderTitle.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { useUnreadCount } from '#/data/notifications.ts'
import { hasBottomSafeArea } from '#/phone/safeArea.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Worked out once, when the module loads. It only counts in the high header, and there a larger
 * safe area wins over it.
 */
const topSpace = hasBottomSafeArea() ? '2em' : '1.5em'

const line = { display: 'flex', alignItems: 'center', gap: '1rem', width: '100%', margin: 'auto' }
/** In line with the page's content. */
const besideContent = { maxWidth: { md: pageWidth }, padding: { xs: '0 1rem', md: '0 4rem' } }
/** The menu of most tenants needs more room, and on a tablet a line of its own. */
const besideMenu = { maxWidth: 'var(--menu-width, 76rem)', padding: '0 4rem', flexWrap: 'wrap', columnGap: '2rem' }

/** Title or logo with the ways out of the screen: below each other on a phone, in one line where the header is low. */
export function PageHeader(header: HeaderProps) {
  const { headerId, screenName, headerBackground, level, logo, smallImg } = header
  const { t } = useTranslation('common')
  const brand = useBrandTheme()
  const [version] = useComponentsVersion(-1)
  const unread = useUnreadCount(header.notificationIcon)
  const isWide = useIsWide()
  // The menu takes the title's place, so such a header renders neither HeaderTitle nor the logo
  // prepared below; HeaderMenu brings its own logo.
  const hasMenu = isWide && header.desktopHeader
  // A logo or headerStatic makes the header low on a phone as well.
  const isLow = isWide || logo || header.headerStatic

  // Changes only the heading's class. Level L2 gets it unless the version is 1; L4 on a primary
  // background doesn't get it in any version.
  const isSecondStyle =
    (version !== 1 && (level === 'L2' || level === 'L3')) ||
    headerBackground === 'image' ||
    headerBackground === 'color'
  // Spread last into the header's sx, so it wins over the values set there under the same keys.
  const style = hasMenu ? menuStyle : headerStyle(brand, header)

  // A screenName wins and is looked up below "header."; customScreenName is shown untranslated.
  const text = screenName ? t(`header.${screenName}`) : header.customScreenName
  // Without a back button the high layout still keeps an empty box here, which holds the actions
  // at the right end.
  const back = header.backBtn && <HeaderBackButton {...header} />
  // An explicit hasNotifications decides by itself: false hides the mark even with 3 unread, and
  // only a missing value falls back to the count.
  const actions = <HeaderActions header={header} title={text} hasUnread={header.hasNotifications ?? unread > 0} />
  const title = logo ? (
    <Box sx={{ display: 'flex', minWidth: 0, '& svg': { minWidth: 0, flexShrink: '1 !important' } }}>
      <BrandLogo {...brand.shared.headerLogo} />
    </Box>
  ) : (
    <HeaderTitle
      text={text}
      className={`header__title header-${headerId}__title${isSecondStyle ? ' header__title-version-2' : ''}`}
      color={header.color}
      hasShare={header.hasShare}
    />
  )

  // From md up the header sticks to the top of the scrolling page. In a low window it is relative
  // instead, so it scrolls away and leaves the height to the content.
  return (
    <Box
      component="header"
      id={PageLocators.commonLocators.aIdHeader}
      className={`header header-${headerId} header-${logo ? 'static' : 'fixed'} header-background-${headerBackground}`}
      sx={{
        position: { md: 'sticky' },
        [lowWindow]: { position: 'relative' },
        top: 0,
        zIndex: 2,
        flexShrink: 0,
        display: 'flex',
        flexDirection: 'column',
        minHeight: isLow ? headerHeight.static : headerHeight.fixed,
        padding: isLow
          ? 'max(0.5rem, env(safe-area-inset-top)) 0 0.5rem'
          : `max(${topSpace}, env(safe-area-inset-top)) 1rem 0.5rem`,
        ...style,
      }}
    >
      {isLow ? (
        <Box sx={{ ...line, ...(hasMenu ? besideMenu : besideContent) }}>
          {back}
          {hasMenu ? <HeaderMenu /> : title}
          {actions}
        </Box>
      ) : (
        <>
          <Box sx={{ display: 'flex', justifyContent: 'space-between', minHeight: 44 }}>
            <Box>{back}</Box>
            {actions}
          </Box>
          <Box sx={{ flex: 1, display: 'flex', alignItems: 'flex-end', gap: '1rem' }}>
            <Box sx={{ flex: 1, minWidth: 0 }}>{title}</Box>
            {smallImg && (
              <img
                className={`header-small-image header-small-image-${headerId}`}
                src={`.${smallImg}`}
                alt=""
                style={{ height: header.smallImgHeight, width: header.smallImgWidth }}
              />
            )}
          </Box>
        </>
      )}
    </Box>
  )
}
