/*
 * Provides the start page's two layers of pictures: a full-height frame around the content, and a
 * strip of people at its foot. Each takes the brand's picture on narrow screens and fixed ones
 * from the `md` and `xl` breakpoints up.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { imagesBasePath } from '#/lib/addresses.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Builds a whole `background` value: '/home/header_1440.png' becomes url("…/home/header_1440.png")
 * center / cover no-repeat. The default also steps in when a brand gives no CSS of its own.
 */
const picture = (path: string, css = 'center / cover no-repeat') => `url("${imagesBasePath}${path}") ${css}`

/** The brand's picture on a phone, the group's on wide screens. */
export function StartBackground({ children }: { children: ReactNode }) {
  const { backgroundImage } = useBrandTheme().pages.signIn
  return (
    <Box
      className="feature feature-home"
      sx={{
        position: 'relative',
        height: '100dvh',
        minHeight: '36rem',
        overflow: 'hidden',
        display: 'flex',
        flexDirection: 'column',
        gap: '1.5rem',
        padding: 'max(1rem, env(safe-area-inset-top)) 1.5rem 0',
        color: '#fff',
        background: {
          xs: picture(backgroundImage.url, backgroundImage.urlCSS),
          md: picture('/home/header_1440.png'),
          xl: picture('/home/header_1920.png'),
        },
      }}
    >
      {children}
    </Box>
  )
}

/** Fills what the buttons leave free. */
export function PeopleBelow({ isOnPhones }: { isOnPhones: boolean }) {
  // `isOnPhones` affects the narrow layout alone. Below, the doubled `&&` outranks the
  // `background` shorthands, which would otherwise reset the size at every breakpoint.
  const { url, urlCSS } = useBrandTheme().pages.signIn.metaphoricImage
  return (
    <Box
      sx={{
        flex: '1 1 0',
        minHeight: 0,
        maxHeight: 330,
        width: '100%',
        maxWidth: 600,
        margin: 'auto auto 2dvh',
        background: {
          xs: isOnPhones ? picture(url, urlCSS) : 'none',
          md: picture('/home/footer_1440.png', 'bottom no-repeat'),
          xl: picture('/home/footer_1920.png', 'bottom no-repeat'),
        },
        '&&': { backgroundSize: 'contain' },
      }}
    />
  )
}
