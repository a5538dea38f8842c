import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'

function JobCardSkeleton() {
  return (
    <Box sx={{ padding: '1rem', display: 'grid', gap: '10px', borderRadius: '4px', backgroundColor: '#fff' }}>
      <SkeletonBar height={15} />
      <Divider />
      <SkeletonBar height={15} />
      <SkeletonBar height={15} />
      <SkeletonBar height={15} sx={{ marginBottom: '10px' }} />
      <SkeletonBar height={15} />
    </Box>
  )
}

/** Stand in for cards of jobs while these load. */
export function JobCardSkeletons() {
  return (
    <Box aria-hidden sx={{ display: 'grid', gap: '1rem' }}>
      <JobCardSkeleton />
      <JobCardSkeleton />
      <JobCardSkeleton />
    </Box>
  )
}
