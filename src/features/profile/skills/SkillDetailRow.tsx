/*
 * Renders a heading with an optional second line and an optional divider below, passing other Box
 * props through to the Box.
 */
import Box, { type BoxProps } from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import type { TypographyProps } from '@mui/material/Typography'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/**
 * Box's own title is an HTML attribute; here the title is the heading's text and never reaches the
 * Box.
 */
interface SkillDetailRowProps extends Omit<BoxProps, 'title'> {
  title: string
  subTitle?: string
  titleColor?: string
  subTitleColor?: string
  titleFontVariant?: TypographyProps['variant']
  subTitleFontVariant?: TypographyProps['variant']
  backgroundColor?: string
  hasDivider?: boolean
}

/** One thing that is known of a skill. */
export function SkillDetailRow(props: SkillDetailRowProps) {
  const { title, subTitle, titleColor = 'inherit', subTitleColor = 'inherit', hasDivider, ...rest } = props
  // Taken out here so that only props meant for the Box stay in others. Its sx is set after them,
  // so a caller's sx is replaced, not merged.
  const { titleFontVariant = 'h3', subTitleFontVariant = 'h4', backgroundColor = 'inherit', ...others } = rest
  return (
    <>
      <Box {...others} sx={{ padding: '0.75rem 0', backgroundColor }}>
        <AppTypography component="h2" variant={titleFontVariant} sx={{ color: titleColor }}>
          {title}
        </AppTypography>
        {subTitle && (
          <AppTypography component="p" variant={subTitleFontVariant} sx={{ color: subTitleColor }}>
            {subTitle}
          </AppTypography>
        )}
      </Box>
      {hasDivider && <Divider />}
    </>
  )
}
