/*
 * Chooses the footer by the width of the window: a block of links on wide screens, otherwise a bar
 * of tabs with a round menu button laid over its right end. Which tabs show comes from the
 * tenant's configuration, what they are from `footerTabs`. Tabs and menu button hand the current
 * path on as `backPath` in the navigation state, the tabs only where their record asks for it, so
 * that the next screen can offer a way back.
 */
import MenuIcon from '@mui/icons-material/Menu'
import Box from '@mui/material/Box'
import Fab from '@mui/material/Fab'
import { useTranslation } from 'react-i18next'
import { Link, useLocation, useNavigate } from 'react-router'
import { AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { useIsWide } from '#/components/hooks/useIsWide.ts'
import { AnimatedIconTile } from '#/components/icons/AnimatedIconTile.tsx'
import { DesktopFooterNavigation } from '#/components/page/DesktopFooterNavigation.tsx'
import { type FooterTab, footerTabs } from '#/components/page/footerTabs.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { currentRoute } from '#/lib/addresses.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The phone's tabs with the button of the menu, or the footer block of a wide screen. */
export function FooterTabBar() {
  const isWide = useIsWide()
  return (
    <Box component="footer" className="footer" sx={{ position: 'relative', flexShrink: 0, backgroundColor: '#fff' }}>
      {isWide ? (
        <DesktopFooterNavigation />
      ) : (
        <>
          <MenuButton />
          <Tabs />
        </>
      )}
    </Box>
  )
}

/**
 * Lies outside the flow, over the room that the tabs leave free by their right padding: with 16
 * pixels to the rem, 16 of offset and 54 of button make 70, within the 80 of `5rem`.
 */
function MenuButton() {
  const { t } = useTranslation('common')
  const { pathname } = useLocation()
  const { color } = useBrandTheme().pages.megaMenu.fabLabel
  return (
    <Box className="mega-menu" sx={{ position: 'absolute', zIndex: 1, right: '1rem', top: '0.4375rem' }}>
      <Fab
        component={Link}
        to="/mega-menu"
        state={{ backPath: pathname }}
        color="primary"
        className="mega-menu__show"
        id={PageLocators.homePageLocators.aMegaMenuButton}
        aria-label={t('a11y.openMenu')}
        sx={{ width: 54, height: 54 }}
      >
        <Box
          component="span"
          sx={{ width: 46, height: 46, borderRadius: '50%', display: 'grid', placeItems: 'center', background: color }}
        >
          <MenuIcon />
        </Box>
      </Fab>
    </Box>
  )
}

/** The active tab's picture has heavier lines; the picture names its parts. */
const heavierLines = {
  '&.button-home path, &.button-job :is(.body, .inner) path, &.button-chat .bubble path': { strokeWidth: 1.75 },
}

/** Those of the tabs that the tenant has chosen. Each takes its share, also when the tenant names more than there are. */
function Tabs() {
  const { t } = useTranslation('common')
  const { pathname } = useLocation()
  const navigate = useNavigate()
  const { paperLabelColor } = useBrandTheme().pages.footer
  const { footerPage } = useFeatureConfig<{ footerPage: { included?: string[] } }>(FeatureName.FooterPage)
  // Without a configuration no tab shows. The list only selects: the order is that of
  // `footerTabs`. Its length sets the widths, so with four ids of which one is unknown, three tabs
  // take 25% each and a quarter of the bar stays empty. An id named twice also counts twice.
  const included = footerPage?.included ?? []

  // The first of `paths` is where the tab leads. The tap is reported before the checks, so a tap
  // on the tab of the current screen counts as well.
  const open = ({ event, title, paths, passesBackPath }: FooterTab) => {
    trackEvent(AnalyticsCategory.navigation, event, t(title))
    // `currentRoute()` is asked at the moment of the tap, while `pathname` dates from the last
    // render. The check after this one matters when the two differ: the screen still shown is the
    // tab's own, but the route has moved on.
    if (currentRoute() === paths[0]) return
    // Its user was about to leave the screen on show: it would become its own way back.
    if (pathname === paths[0]) return void navigate(paths[0], { replace: true })
    // `pathname` is the screen being left. A tab that doesn't pass it on navigates with no state
    // at all.
    void navigate(paths[0], { state: passesBackPath ? { backPath: pathname } : undefined })
  }

  return (
    <Box
      component="nav"
      aria-label={t('a11y.landmarksFooter')}
      sx={{
        display: 'flex',
        alignItems: 'center',
        minHeight: '4.25rem',
        padding: '0.375rem 5rem calc(0.375rem + env(safe-area-inset-bottom)) 0',
        // The names stand in one line, also beside one without a picture.
        '&:has(svg)': { alignItems: 'flex-end', '& button': { justifyContent: 'flex-end' } },
        boxShadow: '0 -1px 8px rgba(31, 36, 48, 0.12)',
      }}
    >
      {footerTabs
        .filter(({ id }) => included.includes(id))
        .map((tab) => {
          // Any of the tab's paths lights it up, but by exact match: a deeper path must be listed
          // by itself to count.
          const isActive = tab.paths.includes(pathname)
          return (
            <Box
              key={tab.id}
              className={isActive ? `active ${tab.buttonType}` : tab.buttonType}
              sx={{ width: `${100 / included.length}%`, ...(isActive && { fontWeight: 700, ...heavierLines }) }}
            >
              <AnimatedIconTile
                id={tab.id}
                iconName={tab.iconName}
                title={t(tab.title)}
                isCurrent={isActive}
                fontSize="0.75rem"
                labelColor={paperLabelColor}
                styleProps={{ fillColor: '#000' }}
                wrapperCallback={() => open(tab)}
              />
            </Box>
          )
        })}
    </Box>
  )
}
