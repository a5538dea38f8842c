/*
 * Draws three placeholder job cards in a grid that screen readers skip, with the same bar element
 * in each slot that a card frame offers.
 */
import Box from '@mui/material/Box'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { JobCardFrame } from '#/features/jobs/list/JobCardFrame.tsx'

const bar = <SkeletonBar />

/** Stand in for cards of jobs while these load. */
export function JobCardSkeletons() {
  return (
    <Box aria-hidden sx={{ display: 'grid', gap: '1rem' }}>
      {[1, 2, 3].map((number) => (
        <JobCardFrame key={number} title={bar} contract={bar} salary={bar} location={bar} posted={bar} />
      ))}
    </Box>
  )
}
