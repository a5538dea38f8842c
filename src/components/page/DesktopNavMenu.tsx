/*
 * Renders a row of links in which one sub-menu at a time can be open. A mouse opens it by entering
 * and closes it by leaving, the keyboard does so by focus and blur, and both closings wait for a
 * timer. Touch takes another path: the pointer coming down records what was open, then focus opens
 * the entry, and the click decides from that record whether to close it. Entries and their
 * children share one click handler.
 */
import Box from '@mui/material/Box'
import { type MouseEvent, useEffect, useRef, useState } from 'react'
import { Link } from 'react-router'
import type { DesktopMenuItem } from '#/components/page/useDesktopMenu.ts'
import { Palette } from '#/components/text/palette.ts'

interface DesktopNavMenuProps {
  menuItems: DesktopMenuItem[]
  /**
   * Read at mount as the first choice; from then on clicks move the mark, and a changed prop
   * doesn't.
   */
  selectedIndex: number
  activeBorderLineColor: string
  /** Runs before the link is followed, and may prevent that. */
  onNavItemClick: (click: { event: MouseEvent; navTo: string; index: number; id: number }) => void
}

/**
 * In milliseconds. The pause lets the pointer cross the gap to the sub-menu: with 16 pixels to the
 * rem it begins at 49.6, while a link of the least height ends at 44.
 */
const hideDelay = 500
const link = { display: 'flex', alignItems: 'center', minHeight: 44, color: '#474747', textDecoration: 'none' }
const subMenu = {
  position: 'absolute',
  top: '3.1rem',
  left: '-1rem',
  zIndex: 3,
  minWidth: '14rem',
  padding: '0.5rem 1rem',
  borderRadius: '0.5rem',
  backgroundColor: '#fff',
  boxShadow: 3,
  fontSize: '0.875rem',
}

/**
 * Links in a row. Those below an entry show while the pointer or the keyboard is on it, and a moment longer. A finger can't
 * rest on an entry: its tap opens and closes them.
 */
export function DesktopNavMenu({ menuItems, activeBorderLineColor, ...props }: DesktopNavMenuProps) {
  // A click on a child bubbles to the box of its entry, so it marks that entry and not the child.
  const [selected, setSelected] = useState(props.selectedIndex)
  const [openItem, setOpenItem] = useState<number>()
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** What was open when the finger came down: by the time of its click, the entry has the focus and is open. */
  const tap = useRef<{ openItem?: number }>(undefined)
  // Without this the timer could still fire after the menu has gone.
  useEffect(() => () => clearTimeout(hiding.current), [])

  const open = (id: number) => {
    // Stops the hiding that was last begun, or else leaving one entry would soon close the next
    // one, or the same one after a quick return.
    clearTimeout(hiding.current)
    setOpenItem(id)
  }
  const hideSoon = () => {
    hiding.current = setTimeout(() => setOpenItem(undefined), hideDelay)
  }
  // `index` counts within the list that the item stands in: the row, or a single sub-menu.
  const click = ({ navTo, id, children }: DesktopMenuItem, index: number) => ({
    to: navTo,
    onClick: (event: MouseEvent) => {
      // Runs ahead of the early return, so the caller hears of each click, also of a tap that
      // merely opens a sub-menu.
      props.onNavItemClick({ event, navTo, index, id })
      if (!children || !tap.current) return
      // The router's `Link` calls this handler first and doesn't navigate once the default is
      // prevented.
      event.preventDefault()
      // Say entry 7 is closed. The first tap records `undefined`, focus opens 7, and the click
      // finds no match and keeps it open. The next tap records 7, matches and closes it. Comparing
      // with the state of the moment instead would close it on the first tap.
      if (tap.current.openItem === id) setOpenItem(undefined)
      else open(id)
      // Used up, so that a later click by the Enter key follows the link instead of counting as a
      // tap.
      tap.current = undefined
    },
  })

  return (
    <Box
      component="nav"
      sx={{
        display: 'flex',
        flexWrap: 'wrap',
        alignItems: 'center',
        columnGap: 'clamp(1rem, 2vw, 2rem)',
        flexBasis: { md: '100%', lg: 'auto' },
        order: { md: 1, lg: 0 },
        fontSize: '1rem',
        whiteSpace: 'nowrap',
      }}
    >
      {menuItems.map((item, index) => (
        <Box
          key={item.id}
          onPointerDown={({ pointerType }) => {
            // A mouse leaves no record, which is how its click gets through to the link.
            tap.current = pointerType === 'mouse' ? undefined : { openItem }
          }}
          onPointerEnter={({ pointerType }) => pointerType === 'mouse' && open(item.id)}
          onPointerLeave={({ pointerType }) => pointerType === 'mouse' && hideSoon()}
          onFocus={() => open(item.id)}
          onBlur={hideSoon}
          onClick={() => setSelected(index)}
          sx={{ position: 'relative' }}
        >
          <Box
            component={Link}
            {...click(item, index)}
            className={index === selected ? 'active' : undefined}
            aria-expanded={item.children && openItem === item.id}
            sx={{ ...link, '&.active': { boxShadow: `inset 0 -0.125rem ${activeBorderLineColor}` } }}
          >
            {item.text}
          </Box>
          {openItem === item.id && item.children && (
            <Box sx={subMenu}>
              {item.children.map((child, childIndex) => (
                <Box
                  key={child.id}
                  component={Link}
                  {...click(child, childIndex)}
                  sx={{ ...link, borderBottom: `1px solid ${Palette.base.gray}` }}
                >
                  {child.text}
                </Box>
              ))}
            </Box>
          )}
        </Box>
      ))}
    </Box>
  )
}
