/*
 * Draws a bold heading in a box, followed by a rule unless the caller turns it off; props that
 * aren't named here go on to the box.
 */
import Box, { type BoxProps } from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import type { TypographyProps } from '@mui/material/Typography'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/**
 * `sx` is left out because the component sets its own after the spread, which would replace a
 * caller's.
 */
export interface SectionTitleProps extends Omit<BoxProps, 'title' | 'sx'> {
  title: string
  /**
   * Changes the look alone: the element stays an `h2`, so the outline of the page holds.
   */
  fontVariant?: TypographyProps['variant']
  titleColor?: string
  backgroundColor?: string
  showDivider?: boolean
  padding?: string
  marginTop?: string
  /** Between the title and what follows it. */
  marginBottom?: string
}

export function SectionTitle(props: SectionTitleProps) {
  const { title, fontVariant = 'h3', titleColor = 'inherit', backgroundColor = 'inherit', ...others } = props
  const { showDivider = true, padding, marginTop, marginBottom, ...boxProps } = others
  return (
    <Box {...boxProps} sx={{ backgroundColor, padding, marginTop }}>
      <AppTypography
        component="h2"
        variant={fontVariant}
        styleCustom={{ fontWeight: 'bold' }}
        sx={{ color: titleColor, marginBottom }}
      >
        {title}
      </AppTypography>
      {showDivider && <Divider sx={{ margin: '0.5rem 0' }} />}
    </Box>
  )
}
