import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'

/** Stands in for a card with title, icon, description and status while its list loads. */
export function StatusCardSkeleton({ backgroundColor = '#fff' }: { backgroundColor?: string }) {
  const line = { display: 'flex', justifyContent: 'space-between', padding: '1rem' }
  return (
    <Box aria-hidden sx={{ marginTop: '1rem', borderRadius: '4px', backgroundColor }}>
      <Box sx={line}>
        <Box sx={{ width: '83%' }}>
          <SkeletonBar height={30} />
        </Box>
        <SkeletonBar height={30} width={30} />
      </Box>
      <Divider />
      <Box sx={line}>
        <Box sx={{ width: '58%' }}>
          <SkeletonBar />
        </Box>
        <SkeletonBar width={100} />
      </Box>
    </Box>
  )
}
