/*
 * Draws the menu page: tiles at the top, then groups and single entries, a sign-in button for
 * guests, and a floating close button. `useMenu` gives the role, the tile ids and the nodes, and
 * `useDestinations` turns a tile's id into a screen or outside page. Nodes of type `header` become
 * a `MenuGroup`; the others lead straight to their path, or home if they have none, except
 * `logout`, which asks in a dialog first. Two local flags control the dialogs.
 */
import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Fab from '@mui/material/Fab'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { signInGuest } from '#/auth/signInGuest.ts'
import { LogoutDialog } from '#/components/dialogs/LogoutDialog.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { Column } from '#/components/page/Column.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { useTimesheetUrl } from '#/data/userLinks.ts'
import { AvailableForWorkDialog } from '#/features/home/AvailableForWorkDialog.tsx'
import { pathOf, useDestinations } from '#/features/home/destinations.ts'
import { MegaMenuButton } from '#/features/home/menu/MegaMenuButton.tsx'
import { MenuGroup } from '#/features/home/menu/MenuGroup.tsx'
import { useMenu } from '#/features/home/menu/useMenu.ts'
import { TileGrid } from '#/features/home/TileGrid.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import type { TimesheetsConfig } from '#/lib/records/workConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { useAppDispatch } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const { aCloseButton, aLogoutButton } = PageLocators.megaMenuLocators

/** Some tiles have no action of their own: their event goes out without one. */
const tileActions: Partial<Record<string, string>> = AnalyticsAction
/**
 * Builds the action's key from the id with its first letter raised: `timesheets` gives
 * `megaMenuTimesheets`. The result is undefined when there is no such action.
 */
const actionOf = (id: string) => tileActions[`megaMenu${id.charAt(0).toUpperCase()}${id.slice(1)}`]

/** The whole app by its entries, as the tenant offers them to the user's role. */
export default function MegaMenuScreen() {
  const { t } = useTranslation('common')
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const backPath = useBackPath('/home')
  // The colours and the header's look come from the tenant's theme; a header colour, if set, takes
  // the place of the image.
  const { header, backgroundColor, fabLabel, paperLabelColor } = useBrandTheme().pages.megaMenu
  const open = useDestinations()
  const { role, tiles, nodes } = useMenu()
  // Despite its name, `useLocalTimesheets` is a setting and not a hook.
  const { useLocalTimesheets } = useFeatureConfig<TimesheetsConfig>(FeatureName.Timesheets)
  // The hook has to run on every render, so the condition is its argument. The address is wanted
  // only if the tenant doesn't use local timesheets and the tile is on show; until it is loaded,
  // that tile is a placeholder.
  const { isLoading: isTimesheetDue } = useTimesheetUrl(!useLocalTimesheets && tiles.includes('timesheets'))
  const [isLeaving, setLeaving] = useState(false)
  // While this is set, the availability dialog is open and the tiles' icons are held still.
  const [isAsking, setAsking] = useState(false)

  // Forgets the expanded groups, so the next visit starts with them collapsed. Leaving by an entry
  // skips this, and the groups are still expanded when the user comes back. The menu's place in
  // the history is replaced, so going back doesn't reopen it.
  const close = () => {
    dispatch(megaMenu.actions.setMegaMenuExpandedItems([]))
    void navigate(backPath, { replace: true })
  }
  // Makes the handler for one tile, which `TileGrid` runs after the icon has played. The event is
  // sent before anything opens. `availableForWork` has no path and is answered in a dialog on this
  // page; other tiles leave it, with the menu as their way back.
  const openTile = (id: string) => () => {
    trackEvent(AnalyticsCategory.navigation, actionOf(id))
    if (id === 'availableForWork') setAsking(true)
    else void open(id, { backPath: '/mega-menu' })
  }
  const signIn = () => {
    trackEvent(AnalyticsCategory.login, AnalyticsAction.megaMenuLogin)
    void signInGuest(navigate)
  }

  return (
    <Box className="mega-menu" sx={{ minHeight: '100dvh', backgroundColor }}>
      <Box component="main" className={`mega-menu-modal ${role}`} sx={{ paddingBottom: '6rem' }}>
        <PageTitle isHidden>{t('a11y.landmarksFooter')}</PageTitle>
        <Box
          sx={{
            padding: 'max(2rem, env(safe-area-inset-top)) 1rem 1.5rem',
            background: header.color || `url("${imagesBasePath}${header.imageUrl}") center / cover`,
          }}
        >
          <Column sx={{ padding: 0 }}>
            <TileGrid
              tiles={tiles.map((id) => {
                // The translated title also serves as the tile's element id, so that id changes
                // with the language.
                const title = t(`megaMenu.${id}`)
                const isLoading = id === 'timesheets' && isTimesheetDue
                return { id, title, elementId: title, isLoading, open: openTile(id) }
              })}
              card={{ backgroundColor: header.cardBackgroundColor, borderRadius: header.borderRadius }}
              labelColor={paperLabelColor}
              resetAnimation={isAsking}
            />
          </Column>
        </Box>
        <Column sx={{ padding: { xs: '0.5rem 1rem', md: '0.5rem 0' }, gap: 0 }}>
          {nodes.map((node) =>
            node.type === 'header' ? (
              <MenuGroup key={node.id} {...node} />
            ) : (
              <MegaMenuButton
                key={node.id}
                id={node.id === 'logout' ? aLogoutButton : undefined}
                endIcon={<BrandArrow />}
                sx={{ width: '50%' }}
                onClick={() => (node.id === 'logout' ? setLeaving(true) : void navigate(pathOf(node.id) ?? '/home'))}
              >
                {t(`megaMenu.${node.id}`)}
              </MegaMenuButton>
            ),
          )}
          {role === 'guest' && (
            <MegaMenuButton endIcon={<BrandArrow />} sx={{ width: '50%' }} onClick={signIn}>
              {t('megaMenu.signIn')}
            </MegaMenuButton>
          )}
        </Column>
      </Box>
      <Fab
        id={aCloseButton}
        className="mega-menu-modal__hide"
        aria-label={t('a11y.closeMenu')}
        onClick={close}
        sx={{
          position: 'fixed',
          right: '1rem',
          bottom: 'calc(0.75rem + env(safe-area-inset-bottom))',
          backgroundColor: '#fff',
          color: fabLabel.color,
        }}
      >
        <Close />
      </Fab>
      <LogoutDialog isOpen={isLeaving} onClose={() => setLeaving(false)} />
      <AvailableForWorkDialog isOpen={isAsking} setOpen={setAsking} texts="common:megaMenu" />
    </Box>
  )
}
