import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/** The time that requests take here. */
export const aSecond = () => new Promise((resolve) => setTimeout(resolve, 1000))

/** One piece under its name. */
export function Sample({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Box component="section" sx={{ padding: '1.5rem 0' }}>
      <AppTypography variant="h2" sx={{ paddingBottom: '0.75rem' }}>
        {title}
      </AppTypography>
      {children}
    </Box>
  )
}
