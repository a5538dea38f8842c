/*
 * Fills the placeholder card with one line of text and a grid of three equal columns, each a low
 * block above a line.
 */
import Box from '@mui/material/Box'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/** Stands in for a card with a text and three steps while its list loads. */
export function SkeletonCard() {
  // The one line is needed for the grid too: `StatusCardSkeleton` leaves out its children when
  // `lines` is 0.
  return (
    <StatusCardSkeleton lines={1}>
      <Box sx={{ display: 'grid', gridTemplateColumns: 'repeat(3, 1fr)', gap: '0.5rem', paddingTop: '0.75rem' }}>
        {[1, 2, 3].map((step) => (
          <AppTypography key={step} variant="caption" component="div">
            <SkeletonBar height={12} width="100%" sx={{ display: 'block', marginBottom: '0.25rem' }} />
            <SkeletonBar width="100%" />
          </AppTypography>
        ))}
      </Box>
    </StatusCardSkeleton>
  )
}
