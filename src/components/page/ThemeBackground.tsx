import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** A page without header over the brand's picture: what it says above, its buttons below. */
export function ThemeBackground({ className, children }: { className?: string; children: ReactNode }) {
  const { shared, designSystem } = useBrandTheme()
  return (
    <Box
      component="main"
      className={className}
      sx={{
        minHeight: '100dvh',
        display: 'flex',
        flexDirection: 'column',
        justifyContent: 'space-between',
        gap: '2rem',
        padding: 'max(25dvh, 3rem) max(1.5rem, calc(50% - 15rem)) 2.5rem',
        color: '#fff',
        // The brand's colour shows until its picture has come.
        background: `${shared.backdrop}, ${designSystem.organisms.promiseRequestScreen.backgroundColor}`,
      }}
    >
      {children}
    </Box>
  )
}
