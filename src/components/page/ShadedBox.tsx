import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { Palette } from '#/components/text/palette.ts'

interface ShadedBoxProps {
  title?: string
  text?: string
  /** What else it says or offers, below the text. */
  children?: ReactNode
}

/** What a page is about, set off from what the user does there. */
export function ShadedBox({ title, text, children }: ShadedBoxProps) {
  return (
    <Box
      sx={({ brand }) => ({
        display: 'grid',
        gridTemplateColumns: 'minmax(0, 1fr)',
        gap: '0.25rem',
        padding: '1rem',
        borderRadius: brand.shared.cornerRadius,
        backgroundColor: Palette.base.whiteSmoke,
      })}
    >
      {title && (
        <AppTypography component="h2" variant="subtitle1">
          {title}
        </AppTypography>
      )}
      {text && (
        <AppTypography component="p" variant="body2">
          {text}
        </AppTypography>
      )}
      {children}
    </Box>
  )
}
