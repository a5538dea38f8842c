import type { To } from 'react-router'

/** Headers with a title are high, to be seen at once; a logo needs less. */
export const headerHeight = { fixed: '10rem', static: '6.125rem' }

/** Lines are never wider than reads well; the style sheets of some tenants give them more room. */
export const columnWidth = 'var(--column-width, 37.5rem)'

/** The white sheet of a wide screen, with its free sides. */
export const pageWidth = `calc(${columnWidth} + 8rem)`

/** A phone on its side, or with its keyboard open: what the user reads or fills in needs all of its height. */
export const lowWindow = '@media (max-height: 30rem)'

/** Of what stays in sight below the header while the rest of the page scrolls. */
export const stickyBelowHeader = {
  position: 'sticky',
  top: { xs: 0, md: headerHeight.static },
  zIndex: 1,
  [lowWindow]: { position: 'relative', top: 0 },
}

/** What a screen says about its header. */
export interface HeaderProps {
  /** Names the header in class names. */
  headerId?: string
  /** The title is the text "header." + this name. */
  screenName?: string
  /** The title itself, where there is no `screenName`. */
  customScreenName?: string
  headerBackground?: HeaderBackground
  /** The background of an "image" header that has no picture. */
  level?: 'L2' | 'L3' | 'L4'
  /** The title's: a colour of the theme's palette, where it isn't the usual one of the background. */
  color?: string
  /** The brand's logo takes the title's place. */
  logo?: boolean
  /** The low header of a logo, also with a title. */
  headerStatic?: boolean
  /** On wide screens: logo, menu and icons instead of the title. */
  desktopHeader?: boolean
  /**
   * The way back. `backBtn` shows its arrow, and the first of these that is there says what a tap does:
   * `back`, a place; `backPath`, a place too, usually the one that the navigation state names; `backClickHandler`.
   * Without any of them, or with "history.goBack" as `back`, the arrow goes back one step.
   */
  backBtn?: boolean
  back?: To
  backPath?: string
  backClickHandler?: () => void
  /** Navigation state that the way back carries, such as what a form on two pages holds already. */
  backState?: object
  cancel?: true | (() => void)
  cancelPath?: string
  closeBtn?: boolean
  closeBtnColor?: string
  closeClickHandler?: () => void
  favoriteIcon?: boolean
  favoriteClickHandler?: () => void
  notificationIcon?: boolean
  notificationClickHandler?: () => void
  /** Forces the badge on or off; else it shows while something is unread. */
  hasNotifications?: boolean
  smallImg?: string
  smallImgHeight?: string
  smallImgWidth?: string
  hasShare?: boolean
}

type HeaderBackground = 'image' | 'primary' | 'secondary' | 'color'
