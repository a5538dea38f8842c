/*
 * Lays out one branch and leaves all actions to its caller. The top is one large control for the
 * way there; phone, opening hours and the choosing button follow only where their data or handler
 * exists. The card holds no state, so a change of branch simply draws it anew.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Link from '@mui/material/Link'
import { useTranslation } from 'react-i18next'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { MapPinIcon, RedArrowIcon } from '#/components/icons/fixedIcons.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { positionOf } from '#/features/jobs/branches/finderView.ts'
import { directionsAddress, type Position } from '#/features/jobs/branches/maps.ts'
import { namesOf } from '#/lib/constantTable.ts'
import { Weekday } from '#/lib/enumerations.ts'
import type { Branch } from '#/lib/records/branch.ts'

interface BranchCardProps {
  branchInfo: Branch
  /**
   * This alone shows nothing: the branch must have a schedule too.
   */
  showWorkingHours?: boolean
  /** Without it the way to the branch is left to the map service's own page. */
  onGoToBranch?: (position: Position) => void
  /** Without it nobody can make the branch theirs here. */
  onMakeMyBranch?: () => unknown
}

/** A branch in full: the way there, its opening hours, and the button that chooses it. */
export function BranchCard({ branchInfo, showWorkingHours, onGoToBranch, onMakeMyBranch }: BranchCardProps) {
  const { t } = useTranslation('job-search')
  // A missing fullAddress becomes an empty text, so that the directions link and the caption have
  // a string to work with. Phone and schedule stay undefined, which leaves out their parts.
  const { label, fullAddress = '', phone, schedule } = branchInfo
  // Not every branch yields a position, so it is checked before it is used below.
  const position = positionOf(branchInfo)
  // Spread into ButtonBase, this makes it either a button or a real link. With a handler and a
  // position it is a button that passes the position on. With a position but no handler it is a
  // link to directions by position. Without a position it is a link by fullAddress, even if there
  // is a handler, because that needs coordinates.
  const way =
    onGoToBranch && position
      ? { onClick: () => onGoToBranch(position) }
      : { component: 'a', href: directionsAddress(position ?? fullAddress) }
  return (
    <Box component="article" sx={{ padding: '0.5rem 0 1.5rem', display: 'grid', gap: '1rem' }}>
      <Box>
        <ButtonBase {...way} sx={{ width: '100%', gap: '1rem', padding: '0.5rem 0', textAlign: 'left' }}>
          <MapPinIcon />
          <Box component="span" sx={{ flex: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
            <AppTypography component="span" variant="caption" sx={{ display: 'block', color: 'primary.main' }}>
              {t('job-search.getDirection')}
            </AppTypography>
            <AppTypography component="span" variant="subtitle1">
              {label}
            </AppTypography>
            <br />
            <AppTypography component="span" variant="body2">
              {fullAddress}
            </AppTypography>
          </Box>
          <RedArrowIcon />
        </ButtonBase>
        {phone && (
          <Link
            href={`tel:${phone}`}
            variant="body2"
            sx={{ display: 'flex', alignItems: 'center', minHeight: 44, marginLeft: '2.125rem', color: 'error.dark' }}
          >
            {phone}
          </Link>
        )}
      </Box>
      {showWorkingHours && schedule && (
        <Box component="section" sx={{ marginLeft: '2.125rem' }}>
          <AppTypography component="h2" variant="subtitle2">
            {t('job-search.openHours')}
          </AppTypography>
          {namesOf(Weekday).map((day) => {
            // The days come in the order of Weekday, whatever order the schedule has, and a day
            // without an entry gets no line. A start of '08:00' and an end of '17:00' read '08:00
            // - 17:00'.
            const hours = schedule[day]
            return (
              hours && (
                <AppTypography key={day} variant="body2" sx={{ display: 'flex', gap: '1rem' }}>
                  <Box component="span" sx={{ minWidth: '8rem' }}>
                    {t(`job-search-results-filter.${day}`)}
                  </Box>
                  {hours.start} - {hours.end}
                </AppTypography>
              )
            )
          })}
        </Box>
      )}
      {onMakeMyBranch && (
        <ActionButton id={PageLocators.makeBranch.aMakeBranch} onClick={onMakeMyBranch}>
          {t('job-search.makeBranch')}
        </ActionButton>
      )}
    </Box>
  )
}
