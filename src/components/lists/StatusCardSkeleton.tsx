import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import Skeleton from '@mui/material/Skeleton'
import { useState } from 'react'

const randomWidth = () => `${50 + Math.floor(Math.random() * 51)}%`

/** Stands in for a card with title, icon, description and status while its list loads. */
export function StatusCardSkeleton({ backgroundColor = '#fff' }: { backgroundColor?: string }) {
  const [[title, description]] = useState(() => [randomWidth(), randomWidth()])
  const line = { display: 'flex', justifyContent: 'space-between', padding: '1rem' }
  return (
    <Box aria-hidden sx={{ marginTop: '1rem', borderRadius: '4px', backgroundColor }}>
      <Box sx={line}>
        <Box sx={{ width: '83%' }}>
          <Skeleton variant="rounded" height={30} width={title} />
        </Box>
        <Skeleton variant="rounded" height={30} width={30} />
      </Box>
      <Divider />
      <Box sx={line}>
        <Box sx={{ width: '58%' }}>
          <Skeleton variant="rounded" height={20} width={description} />
        </Box>
        <Skeleton variant="rounded" height={20} width={100} />
      </Box>
    </Box>
  )
}
