import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { Palette } from '#/components/text/palette.ts'

/** Stands in for a card with title, icon, text and three steps while its list loads. */
export function SkeletonCard() {
  return (
    <Box
      aria-hidden
      sx={{
        marginTop: '1rem',
        padding: '1rem',
        display: 'grid',
        gap: '0.75rem',
        borderRadius: '4px',
        backgroundColor: Palette.base.gray,
      }}
    >
      <Box sx={{ display: 'grid', gridTemplateColumns: '1fr auto', gap: '1rem' }}>
        <SkeletonBar height={30} />
        <SkeletonBar height={30} width={30} />
      </Box>
      <SkeletonBar />
      <Box sx={{ display: 'grid', gridTemplateColumns: 'repeat(3, 1fr)', gap: '0.5rem' }}>
        <SkeletonBar width="100%" />
        <SkeletonBar width="100%" />
        <SkeletonBar width="100%" />
      </Box>
      <Divider sx={{ borderColor: '#fff' }} />
      <SkeletonBar />
    </Box>
  )
}
