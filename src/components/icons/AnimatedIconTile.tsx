/*
 * Draws a button with the tenant's icon above a title and holds back the button's action until the
 * icon has played. A tap goes to `usePlayedTap`, whose `isTapped` makes TenantIcon play;
 * TenantIcon calls `finish` when the animation ends, or at once where none can play.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import type { IconStyle } from '#/components/icons/drawings.tsx'
import type { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { usePlayedTap } from '#/components/icons/usePlayedTap.ts'
import { Palette } from '#/components/text/palette.ts'

interface AnimatedIconTileProps {
  iconName: IconKey
  /** The text below the icon, and the tile's name. */
  title: string
  /**
   * Goes to the title's span, whereas `className` goes to the button.
   */
  id?: string
  className?: string
  /** Leads to the page on show. */
  isCurrent?: boolean
  /** The tile's action: it waits for the icon's animation. */
  wrapperCallback?: () => void
  resetAnimation?: unknown
  /** Draws the tile on a raised card. */
  hasPaper?: boolean
  /**
   * Sizes the title alone: an svg with a height of 1em gets 2rem whatever this is.
   */
  fontSize?: string
  /**
   * Counts below the `md` breakpoint only; from there on the button's colour is dark red and the
   * title black.
   */
  labelColor?: string
  styleProps?: IconStyle
}

/** A tappable icon with its title. */
export function AnimatedIconTile(props: AnimatedIconTileProps) {
  const { iconName, title, hasPaper, fontSize = 'inherit', labelColor } = props
  const { isTapped, tap, finish } = usePlayedTap(props.wrapperCallback)
  return (
    <ButtonBase
      className={props.className}
      aria-label={title}
      aria-current={props.isCurrent && 'page'}
      onClick={tap}
      sx={({ brand }) => ({
        display: 'flex',
        flexDirection: 'column',
        justifyContent: 'center',
        gap: '0.25rem',
        width: '100%',
        minHeight: 44,
        fontWeight: 'inherit',
        borderRadius: brand.shared.cornerRadius,
        ...(hasPaper && { padding: '1rem 0.5rem', ...brand.shared.tile }),
        '& svg[height="1em"]': { width: '2rem', height: '2rem' },
        color: { xs: labelColor, md: Palette.base.darkRed },
      })}
    >
      <TenantIcon
        tenantVectorName={iconName}
        styleProps={props.styleProps}
        wrapperClicked={isTapped}
        wrapperCallback={finish}
        resetAnimation={props.resetAnimation}
      />
      <Box component="span" id={props.id} sx={{ fontSize, color: { md: Palette.base.black } }}>
        {title}
      </Box>
    </ButtonBase>
  )
}
