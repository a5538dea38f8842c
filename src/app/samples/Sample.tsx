/*
 * Sets its children in a section below a second-level heading, with the same spacing for each
 * sample; it keeps no state.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { AppTypography } from '#/components/text/AppTypography.tsx'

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
