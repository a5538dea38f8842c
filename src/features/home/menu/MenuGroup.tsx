/*
 * Draws one expandable group of the menu and the entries in it. Which groups are open is kept in
 * the store as a list of ids shared by all groups, so each one changes only its own id and leaves
 * the rest. An entry waits for its icon before it reports the event and opens its destination. If
 * no entry of the group has an icon, the space for icons is hidden; if at least one has, the
 * others keep the space and the names stay aligned.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Accordion from '@mui/material/Accordion'
import AccordionDetails from '@mui/material/AccordionDetails'
import AccordionSummary from '@mui/material/AccordionSummary'
import { useTranslation } from 'react-i18next'
import { AnalyticsCategory, megaMenuAction, trackEvent } from '#/api/reports/analytics.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { hasIcon } from '#/components/icons/resolveIcon.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { usePlayedTap } from '#/components/icons/usePlayedTap.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { findDestination, useDestinations } from '#/features/home/destinations.ts'
import { MegaMenuButton } from '#/features/home/menu/MegaMenuButton.tsx'
import type { MegaMenuNode } from '#/lib/records/menu.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** Entries under a heading. The menu remembers which groups are expanded until it is closed. */
export function MenuGroup({ id, items = [] }: MegaMenuNode) {
  const { t } = useTranslation('common')
  const dispatch = useAppDispatch()
  const expanded = useAppSelector((state) => state.megaMenu.showExpandedMenuItems)
  // Taking the own id out first keeps it from being listed twice. With `a` and `b` expanded,
  // collapsing `a` stores `b` alone, and expanding it again stores `b`, `a`.
  const others = expanded.filter((group) => group !== id)
  const toggle = (isExpanded: boolean) =>
    dispatch(megaMenu.actions.setMegaMenuExpandedItems(isExpanded ? [...others, id] : others))
  return (
    <Accordion
      disableGutters
      elevation={0}
      expanded={expanded.includes(id)}
      onChange={(_, isExpanded) => toggle(isExpanded)}
      sx={{ backgroundColor: 'transparent', '&::before': { opacity: 0.5 } }}
    >
      <AccordionSummary
        id={`${id}-header`}
        aria-controls={`${id}-content`}
        expandIcon={<ExpandMore color="primary" />}
        sx={{ minHeight: 56, padding: 0 }}
      >
        <AppTypography component="span" variant="h3">
          {t(`megaMenu.${id}`)}
        </AppTypography>
      </AccordionSummary>
      <AccordionDetails
        sx={{
          padding: '0 0 0.5rem',
          // Names only stand in line with their heading.
          '& .MuiButton-startIcon': {
            display: items.some((entry) => hasIcon(findDestination(entry.id)?.icon)) ? undefined : 'none',
          },
        }}
      >
        {items.map((entry) => (
          <MenuEntry key={entry.id} id={entry.id} />
        ))}
      </AccordionDetails>
    </Accordion>
  )
}

/**
 * A component of its own because each entry needs its own tap state, and hooks can't be called
 * inside the loop over the items.
 */
function MenuEntry({ id }: { id: string }) {
  const { t } = useTranslation('common')
  const open = useDestinations()
  // The click only calls `tap`. The icon then gets `isTapped` and answers through `finish`, and
  // the callback here does the actual work: first the event, then the navigation, with the menu as
  // the way back.
  const { isTapped, tap, finish } = usePlayedTap(() => {
    trackEvent(AnalyticsCategory.navigation, megaMenuAction(id))
    void open(id, { backPath: '/mega-menu', fromHelpAndSupport: true })
  })
  return (
    <MegaMenuButton
      id={id}
      className="mega-menu-modal__expansion-button"
      onClick={tap}
      startIcon={
        <TenantIcon
          tenantVectorName={findDestination(id)?.icon}
          styleProps={{ height: '34px' }}
          wrapperClicked={isTapped}
          wrapperCallback={finish}
        />
      }
      endIcon={<BrandArrow />}
    >
      {t(`megaMenu.${id}`)}
    </MegaMenuButton>
  )
}
