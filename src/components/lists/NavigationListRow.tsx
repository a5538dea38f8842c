/*
 * Lays out a list row and picks its element by what the props offer. Picture, text and arrow are
 * built first and then placed in one of three frames: a box with separate buttons for a file, a
 * single button or link for a row that acts, or a plain box for one that only shows something. The
 * file props are checked first, and with them `to`, `onClickHandler` and the arrow play no part.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Divider from '@mui/material/Divider'
import type { TypographyProps } from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { Link } from 'react-router'
import { RedArrowIcon } from '#/components/icons/fixedIcons.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

export interface NavigationListRowProps {
  id?: string
  /** The row's heading. */
  subtitle?: ReactNode
  subTitleVariant?: TypographyProps['variant']
  subTitleDetail?: ReactNode
  /** The caption below the heading. */
  text?: ReactNode
  textColor?: string
  textIcon?: ReactNode
  /**
   * The caption's id, for another element to refer to; without `text` or `textIcon` there is no
   * caption to carry it.
   */
  errorId?: string
  profileIcon?: ReactNode
  rightIcon?: ReactNode
  /** By default a row that does something has its arrow. */
  hasRightIcon?: boolean
  /**
   * Given together with `onClickHandler`, the row is a link that also runs the handler on a click.
   */
  to?: string
  /** Navigation state that the link carries. */
  state?: unknown
  onClickHandler?: () => void
  /** A file's row does nothing itself: this button opens it, the action line acts on it. */
  fileButton?: ReactNode
  fileAction?: {
    fileActionText: string
    /**
     * Takes the place of the visible action text as the button's name for screen readers.
     */
    ariaLabel?: string
    fileActionTextColor?: string
    fileActionHandler: () => void
  }
  hasDivider?: boolean
  backgroundColor?: string
  padding?: string
  minHeight?: string
  /** Cuts a long heading to so many lines. */
  headingLines?: number
  /** More lines below the caption. */
  children?: ReactNode
}

/**
 * Without a number, or with 0, there is nothing to spread and the heading wraps freely.
 */
const clamp = (lines?: number) =>
  lines && { display: '-webkit-box', WebkitLineClamp: lines, WebkitBoxOrient: 'vertical', overflow: 'hidden' }

/** A row of the app's lists: icon, heading, caption and arrow. It leads somewhere or acts as a whole. */
export function NavigationListRow(props: NavigationListRowProps) {
  const { subTitleVariant = 'h3', textColor = 'text.secondary' } = props
  const { rightIcon = <RedArrowIcon />, to, onClickHandler, fileButton, fileAction, hasDivider = true } = props
  // An empty `to` counts as no target.
  const acts = Boolean(to || onClickHandler)
  // `hasRightIcon` falls back to `acts`, so `acts` has to be worked out first. An explicit false
  // hides the arrow of a row that acts, an explicit true shows one on a row that doesn't.
  const { backgroundColor = 'inherit', padding = '1rem', minHeight = '6rem', hasRightIcon = acts } = props

  // Built from spans, because it may end up inside a button, where HTML allows no block elements
  // such as a div.
  const text = (
    <Box component="span" sx={{ flex: 1, minWidth: 0, display: 'block', textAlign: 'left', overflowWrap: 'anywhere' }}>
      <Box component="span" sx={{ display: 'flex', alignItems: 'baseline', gap: '0.5rem' }}>
        <AppTypography component="span" id={props.id} variant={subTitleVariant} sx={{ ...clamp(props.headingLines) }}>
          {props.subtitle}
        </AppTypography>
        {props.subTitleDetail && (
          <AppTypography component="span" variant="h5" sx={{ display: { md: 'none' } }}>
            {props.subTitleDetail}
          </AppTypography>
        )}
      </Box>
      {(props.text || props.textIcon) && (
        <AppTypography
          component="span"
          id={props.errorId}
          variant="caption"
          sx={{ display: 'flex', alignItems: 'center', gap: '0.25rem', color: textColor }}
        >
          {props.textIcon}
          {props.text}
        </AppTypography>
      )}
      {props.children}
    </Box>
  )
  const start = props.profileIcon && (
    <Box
      component="span"
      sx={{
        display: 'grid',
        placeItems: 'center',
        width: '2.5rem',
        flexShrink: 0,
        // Some pictures are as large as the text, others have more canvas than fits: their middle shows.
        fontSize: '1.5rem',
        '& > *': { maxWidth: '2.5rem' },
      }}
    >
      {props.profileIcon}
    </Box>
  )
  // Shown only below the `md` width, which is why `DetailsCard` adds an arrow of its own for wide
  // screens.
  const arrow = hasRightIcon && (
    <Box component="span" sx={{ display: { xs: 'grid', md: 'none' }, placeItems: 'center', flexShrink: 0 }}>
      {rightIcon}
    </Box>
  )
  const row = { display: 'flex', alignItems: 'center', gap: '0.75rem', width: '100%', minHeight, padding }

  // A file's row holds its own buttons, and a button must not contain another, so the row as a
  // whole is neither button nor link here.
  if (fileButton || fileAction) {
    return (
      <Box sx={{ backgroundColor }}>
        <Box sx={row}>
          {start}
          <Box sx={{ flex: 1, minWidth: 0 }}>
            {text}
            {fileAction && (
              <ButtonBase
                aria-label={fileAction.ariaLabel}
                onClick={fileAction.fileActionHandler}
                sx={{ minHeight: 44, color: fileAction.fileActionTextColor ?? 'error.dark' }}
              >
                <AppTypography variant="caption">{fileAction.fileActionText}</AppTypography>
              </ButtonBase>
            )}
          </Box>
          {fileButton}
        </Box>
        {hasDivider && <Divider aria-hidden />}
      </Box>
    )
  }

  // With a target, `ButtonBase` renders as the router's link and passes `state` on; with the empty
  // object it stays an ordinary button.
  const link = to ? { component: Link, to, state: props.state } : {}
  return (
    <Box sx={{ backgroundColor }}>
      {acts ? (
        <ButtonBase {...link} onClick={onClickHandler} sx={row}>
          {start}
          {text}
          {arrow}
        </ButtonBase>
      ) : (
        <Box sx={row}>
          {start}
          {text}
          {arrow}
        </Box>
      )}
      {hasDivider && <Divider aria-hidden />}
    </Box>
  )
}
