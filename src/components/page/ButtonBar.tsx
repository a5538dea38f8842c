import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { Settled } from '#/components/controls/Settled.tsx'
import { columnWidth, lowWindow, pageWidth } from '#/components/page/headerProps.ts'

/** Buttons that stay in sight below the content of a page, beside each other where they fit. */
export function ButtonBar({ children }: { children: ReactNode }) {
  return (
    <Box
      sx={{
        position: { md: 'sticky' },
        [lowWindow]: { position: 'relative' },
        bottom: 0,
        zIndex: 1,
        flexShrink: 0,
        width: '100%',
        maxWidth: { md: pageWidth },
        margin: '0 auto',
        padding: '0.75rem 1rem',
        '&:last-child': { paddingBottom: 'max(0.75rem, env(safe-area-inset-bottom))' },
        backgroundColor: '#fff',
        boxShadow: '0 -1px 8px rgba(31, 36, 48, 0.12)',
      }}
    >
      {/* It lies where the last page had its own. */}
      <Settled
        sx={{
          display: 'grid',
          gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 8.5rem), 1fr))',
          gap: '0.75rem',
          maxWidth: columnWidth,
          margin: '0 auto',
          '& > .MuiButton-root': { paddingX: '0.5rem' },
          '& > :nth-of-type(3):last-of-type': { gridColumn: { xs: '1 / -1', sm: 'auto' } },
        }}
      >
        {children}
      </Settled>
    </Box>
  )
}
