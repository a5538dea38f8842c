/*
 * Draws the notice for an empty list as one centred column: an icon if there is one, the title,
 * and a button that appears only with a `buttonLabel`.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { AppTypography } from '#/components/text/AppTypography.tsx'

export interface EmptyListProps {
  title: string
  /**
   * A finished element, not a component, despite the capital; an `svg` in it is sized here.
   */
  Icon?: ReactNode
  buttonLabel?: string
  clickButtonHandler?: () => void
  /** Stands among other content, not in the middle of a page. */
  isPart?: boolean
}

/** What a list shows that has nothing to show. */
export function EmptyList(props: EmptyListProps) {
  const { title, Icon, buttonLabel, isPart } = props
  // On a page of its own the space above shrinks with the window: at 16 pixels per rem, a height
  // of 600 gives 66 pixels, and one of 1000 stops at 96.
  return (
    <Box
      sx={{ paddingTop: isPart ? '0.5rem' : 'min(6rem, 11dvh)', display: 'grid', justifyItems: 'center', gap: '1rem' }}
    >
      {Icon && (
        <Box
          sx={({ brand }) => ({
            margin: '0.6rem',
            color: brand.designSystem.molecules.emptyList.iconStrokeColor,
            '& svg': { display: 'block', width: '3rem', height: '3rem' },
          })}
        >
          {Icon}
        </Box>
      )}
      <AppTypography
        component="p"
        variant="h3"
        align="center"
        sx={{ width: '83%', maxWidth: '28rem', textWrap: 'balance' }}
      >
        {title}
      </AppTypography>
      {buttonLabel && (
        <Button variant="contained" size="large" onClick={props.clickButtonHandler} sx={{ maxWidth: '24rem' }}>
          {buttonLabel}
        </Button>
      )}
    </Box>
  )
}
