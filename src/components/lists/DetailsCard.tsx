/*
 * Wraps a `NavigationListRow` in a card and puts two captions under its heading. The row does the
 * tapping and linking, so the card adds no handler of its own. Below the `md` width the row draws
 * its arrow at the side; from there on it hides it, and the card draws one beside the captions
 * unless `hasRightIcon` is set.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { RedArrowIcon } from '#/components/icons/fixedIcons.tsx'
import { NavigationListRow, type NavigationListRowProps } from '#/components/lists/NavigationListRow.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

export interface DetailsCardProps {
  /**
   * Spread after the card's defaults, so it can bring back the divider or change the two-line
   * heading; its `children` give way to the captions.
   */
  primary: NavigationListRowProps
  /** The captions below the row. */
  secondary: { left?: ReactNode; right?: ReactNode }
  cardWrapperProps?: { backgroundColor?: string; boxShadow?: string; borderRadius?: string }
}

/** A record of a list: one tap anywhere on the card runs the row's handler once. */
export function DetailsCard({ primary, secondary, cardWrapperProps = {} }: DetailsCardProps) {
  // The radius also rounds the row inside, as the box hides what overflows.
  const { backgroundColor = '#fff', boxShadow, borderRadius = '0.4rem' } = cardWrapperProps
  return (
    <Box component="article" sx={{ marginTop: '1rem', overflow: 'hidden', backgroundColor, boxShadow, borderRadius }}>
      <NavigationListRow hasDivider={false} headingLines={2} {...primary}>
        <Box component="span" sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between' }}>
          <AppTypography component="span" variant="caption" sx={{ width: { xs: '13rem', md: 'auto' } }}>
            {secondary.left}
          </AppTypography>
          <AppTypography component="span" variant="caption" sx={{ display: { md: 'none' } }}>
            {secondary.right}
          </AppTypography>
          {/* A wide row has no arrow of its own. */}
          {!primary.hasRightIcon && (
            <Box component="span" sx={{ display: { xs: 'none', md: 'block' } }}>
              {primary.rightIcon ?? <RedArrowIcon />}
            </Box>
          )}
        </Box>
      </NavigationListRow>
    </Box>
  )
}
