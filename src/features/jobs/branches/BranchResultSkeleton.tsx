import Box from '@mui/material/Box'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'

function BranchResultSkeleton() {
  return (
    <Box sx={{ display: 'flex', gap: '1rem', padding: '0.75rem 1rem', borderRadius: '4px', backgroundColor: '#fff' }}>
      <SkeletonBar width="1.125rem" height="1.5625rem" />
      <Box sx={{ flex: 1, display: 'grid', gap: '0.5rem' }}>
        <SkeletonBar />
        <SkeletonBar />
        <SkeletonBar />
      </Box>
    </Box>
  )
}

/** Stand in for rows of branches while these load. */
export function BranchResultSkeletons() {
  return (
    <Box aria-hidden>
      <BranchResultSkeleton />
      <BranchResultSkeleton />
      <BranchResultSkeleton />
    </Box>
  )
}
