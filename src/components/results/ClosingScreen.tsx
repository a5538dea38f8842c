import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { ThemeBackground } from '#/components/page/ThemeBackground.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

interface ClosingScreenProps {
  className?: string
  icon: ReactNode
  /** A line above the title. */
  intro?: string
  title: string
  text?: string
  /** The buttons that lead on. */
  children: ReactNode
}

/** The end of a flow: what has come of it, over the brand's picture. */
export function ClosingScreen({ className, icon, intro, title, text, children }: ClosingScreenProps) {
  return (
    <ThemeBackground className={className}>
      <Box sx={{ display: 'grid', justifyItems: 'center', gap: '1rem', textAlign: 'center' }}>
        {icon}
        {intro && (
          <AppTypography component="p" variant="body2">
            {intro}
          </AppTypography>
        )}
        <PageTitle variant="h2">{title}</PageTitle>
        {text && (
          <AppTypography component="p" variant="body2">
            {text}
          </AppTypography>
        )}
      </Box>
      <Box sx={{ display: 'grid', gap: '1rem' }}>{children}</Box>
    </ThemeBackground>
  )
}
