/*
 * Holds the common look of a branch in lists. BranchResultRow is layout only, so that a list, a
 * suggestion or a placeholder can wrap it in its own element; BranchList wraps it in buttons, and
 * NoBranches is the notice for an empty result.
 */
import Box from '@mui/material/Box'
import List from '@mui/material/List'
import ListItemButton from '@mui/material/ListItemButton'
import { useTheme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ArrowForwardIcon, MapPinIcon } from '#/components/icons/fixedIcons.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import type { Branch } from '#/lib/records/branch.ts'

/**
 * Nodes rather than strings, since placeholders pass elements here. All are optional, so a branch
 * without a distance still fits.
 */
type BranchResultRowProps = Partial<Record<'label' | 'fullAddress' | 'distanceText', ReactNode>>

/** What a row says of a branch. The row itself is the button. */
export function BranchResultRow({ label, fullAddress, distanceText }: BranchResultRowProps) {
  const { palette } = useTheme()
  // The boxes and texts are spans because a button may hold only phrasing content.
  return (
    <Box component="span" sx={{ display: 'flex', alignItems: 'center', gap: '1rem', width: '100%' }}>
      <MapPinIcon />
      <Box component="span" sx={{ flex: 1, minWidth: 0, display: 'grid', overflowWrap: 'anywhere' }}>
        <AppTypography component="span" variant="subtitle2">
          {label}
        </AppTypography>
        <AppTypography component="span" variant="caption">
          {fullAddress}
        </AppTypography>
        <AppTypography component="span" variant="caption">
          {distanceText}
        </AppTypography>
      </Box>
      <ArrowForwardIcon fillColor={palette.primary.main} />
    </Box>
  )
}

interface BranchListProps {
  branches: Branch[]
  onClick: (branch: Branch) => void
}

/**
 * The whole branch is spread into the row, which picks its three texts. The id is the key and must
 * be unique within the list. An empty array gives an empty list, not the notice.
 */
export function BranchList({ branches, onClick }: BranchListProps) {
  return (
    <List component="div">
      {branches.map((branch) => (
        <ListItemButton key={branch.id} divider onClick={() => onClick(branch)}>
          <BranchResultRow {...branch} />
        </ListItemButton>
      ))}
    </List>
  )
}

/**
 * Whoever shows the list decides when this appears, as an empty array can also mean that loading
 * goes on.
 */
export function NoBranches() {
  const { t } = useTranslation('job-search')
  return <EmptyList isPart title={t('job-search.noBranches')} />
}
