import MenuIcon from '@mui/icons-material/Menu'
import Box from '@mui/material/Box'
import Fab from '@mui/material/Fab'
import { useTranslation } from 'react-i18next'
import { Link, useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/analytics.ts'
import { AnimatedIconTile } from '#/components/icons/AnimatedIconTile.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { DesktopFooterNavigation } from '#/components/page/DesktopFooterNavigation.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface FooterTab {
  id: string
  buttonType: string
  title: string
  iconName: IconKey
  /** The tab is active on exactly these paths; it leads to the first. */
  paths: [string, ...string[]]
  event: string
  /** The screen that it opens needs to know the way back. */
  passesBackPath?: boolean
}

const tabs: FooterTab[] = [
  {
    id: 'home',
    buttonType: 'button-home',
    title: 'footer.home',
    iconName: IconKey.HomeFooter,
    paths: ['/home'],
    event: AnalyticsAction.footerHome,
  },
  {
    id: 'jobs',
    buttonType: 'button-job',
    title: 'footer.jobs',
    iconName: IconKey.JobsFooter,
    paths: ['/job', '/job/assignments'],
    event: AnalyticsAction.footerJobs,
  },
  {
    id: 'jobsHalvexDirect',
    buttonType: 'button-job',
    title: 'footer.jobs',
    iconName: IconKey.JobsHalvexFooter,
    paths: ['/halvex-direct/my-shifts'],
    event: AnalyticsAction.footerJobs,
  },
  {
    id: 'chat',
    buttonType: 'button-chat',
    title: 'footer.chat',
    iconName: IconKey.ChatFooter,
    paths: ['/chat'],
    event: AnalyticsAction.footerChat,
    passesBackPath: true,
  },
]

/** The active tab's picture has heavier lines; the picture names its parts. */
const heavierLines = {
  '&.button-home path, &.button-job :is(.body, .inner) path, &.button-chat .bubble path': { strokeWidth: 1.75 },
}

const narrowOnly = { xs: 'flex', md: 'none' }

/** The phone's tabs, as the tenant has chosen them, with the button of the menu; the footer block of a wide screen. */
export function FooterTabBar() {
  const { t } = useTranslation('common')
  const { pathname } = useLocation()
  const navigate = useNavigate()
  const { footer, megaMenu } = useBrandTheme().pages
  const { footerPage } = useFeatureConfig<{ footerPage: { included?: string[] } }>(FeatureName.FooterPage)
  const included = footerPage?.included ?? []

  const open = ({ event, title, paths, passesBackPath }: FooterTab) => {
    trackEvent(AnalyticsCategory.navigation, event, t(title))
    void navigate(paths[0], { state: passesBackPath ? { backPath: pathname } : undefined })
  }

  return (
    <Box component="footer" className="footer" sx={{ position: 'relative', flexShrink: 0, backgroundColor: '#fff' }}>
      <Box
        component="nav"
        aria-label={t('a11y.landmarksFooter')}
        sx={{
          display: narrowOnly,
          alignItems: 'center',
          minHeight: '4.25rem',
          paddingRight: '5rem',
          paddingBottom: 'env(safe-area-inset-bottom)',
          boxShadow: '0 -1px 8px rgba(31, 36, 48, 0.12)',
        }}
      >
        {tabs
          .filter(({ id }) => included.includes(id))
          .map((tab) => {
            const isActive = tab.paths.includes(pathname)
            return (
              <Box
                key={tab.id}
                className={isActive ? `active ${tab.buttonType}` : tab.buttonType}
                aria-current={isActive ? 'page' : undefined}
                sx={{ width: `${100 / included.length}%`, ...(isActive && { fontWeight: 700, ...heavierLines }) }}
              >
                <AnimatedIconTile
                  id={tab.id}
                  iconName={tab.iconName}
                  title={t(tab.title)}
                  fontSize="0.75rem"
                  labelColor={footer.paperLabelColor}
                  styleProps={{ fillColor: '#000' }}
                  wrapperCallback={() => open(tab)}
                />
              </Box>
            )
          })}
      </Box>
      <Box className="mega-menu" sx={{ display: narrowOnly, position: 'absolute', right: '1rem', top: '0.4rem' }}>
        <Fab
          component={Link}
          to="/mega-menu"
          state={{ backPath: pathname }}
          color="primary"
          className="mega-menu__show"
          id={PageLocators.homePageLocators.aMegaMenuButton}
          aria-label={t('a11y.openMenu')}
          sx={{ width: 54, height: 54, backgroundColor: megaMenu.fabLabel.color }}
        >
          <MenuIcon />
        </Fab>
      </Box>
      <DesktopFooterNavigation />
    </Box>
  )
}
