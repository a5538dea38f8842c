import Box from '@mui/material/Box'
import { type MouseEvent, useEffect, useRef, useState } from 'react'
import { Link } from 'react-router'
import { type DesktopMenuItem, logoutItemId } from '#/components/page/useDesktopMenu.ts'
import { Palette } from '#/components/text/palette.ts'

interface DesktopNavMenuProps {
  menuItems: DesktopMenuItem[]
  selectedIndex: number
  /** The last item signs out instead of leading anywhere. */
  onLogout: () => void
}

const hideDelay = 500
const link = { display: 'flex', alignItems: 'center', minHeight: 44, color: '#474747', textDecoration: 'none' }

export function DesktopNavMenu({ menuItems, selectedIndex, onLogout }: DesktopNavMenuProps) {
  const [selected, setSelected] = useState(selectedIndex)
  const [openItem, setOpenItem] = useState<number>()
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(hiding.current), [])

  const open = (id: number) => {
    clearTimeout(hiding.current)
    setOpenItem(id)
  }
  const hideSoon = () => {
    hiding.current = setTimeout(() => setOpenItem(undefined), hideDelay)
  }
  const choose = (event: MouseEvent, id: number, index: number) => {
    setSelected(index)
    if (id !== logoutItemId) return
    event.preventDefault()
    onLogout()
  }

  return (
    <Box component="nav" sx={{ display: 'flex', gap: '2rem', fontSize: '1rem' }}>
      {menuItems.map(({ id, text, navTo, children }, index) => (
        <Box
          key={id}
          onMouseEnter={() => open(id)}
          onMouseLeave={hideSoon}
          onFocus={() => open(id)}
          onBlur={hideSoon}
          sx={{ position: 'relative' }}
        >
          <Box
            component={Link}
            to={navTo}
            className={index === selected ? 'active' : undefined}
            onClick={(event: MouseEvent) => choose(event, id, index)}
            sx={{
              ...link,
              '&.active': { boxShadow: `inset 0 -0.125rem ${Palette.base.orangeDark}` },
            }}
          >
            {text}
          </Box>
          {openItem === id && children && (
            <Box
              sx={{
                position: 'absolute',
                top: '3.1rem',
                zIndex: 3,
                minWidth: '14rem',
                padding: '0.5rem 1rem',
                borderRadius: '0.5rem',
                backgroundColor: '#fff',
                boxShadow: 3,
                fontSize: '0.875rem',
              }}
            >
              {children.map((child) => (
                <Box
                  key={child.id}
                  component={Link}
                  to={child.navTo}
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
