import Box, { type BoxProps } from '@mui/material/Box'
import type { CSSProperties, ReactNode } from 'react'
import { ButtonBar } from '#/components/page/ButtonBar.tsx'
import { FooterTabBar } from '#/components/page/FooterTabBar.tsx'
import { headerHeight, type HeaderProps, lowWindow, pageWidth } from '#/components/page/headerProps.ts'
import { PageHeader } from '#/components/page/PageHeader.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'

interface PageLayoutProps extends Omit<BoxProps, 'style' | 'className'> {
  header?: HeaderProps
  /** Buttons that stay in sight below the content. */
  buttons?: ReactNode
  footer?: boolean
  /** Of the box around the screen's content. */
  style?: CSSProperties
  className?: string
}

const page = {
  position: 'relative',
  zIndex: 2,
  height: '100dvh',
  display: 'flex',
  flexDirection: 'column',
  // The large footer of a wide screen follows the content: there all but the header scrolls.
  overflow: { md: 'auto' },
  scrollPaddingTop: { md: headerHeight.static },
  [lowWindow]: { overflow: 'auto', scrollPaddingTop: 0 },
  // Paper doesn't scroll.
  '@media print': { height: 'auto', overflow: 'visible' },
  background: { md: `url("${imagesBasePath}/home/desktop-bg-arrows.png") center / 100% 100% no-repeat` },
}

const content = {
  flex: { xs: '1 1 0', md: '1 0 auto' },
  minHeight: { md: 'calc(100dvh - 14.25rem)' },
  overflow: { xs: 'auto', md: 'visible' },
  display: { md: 'grid' },
  [lowWindow]: { flex: '1 0 auto', overflow: 'visible' },
  '@media print': { flex: 'none', minHeight: 0, overflow: 'visible' },
}

/** The frame of every screen. On a phone the content scrolls between header and footer, in a low window all of it. */
export function PageLayout(props: PageLayoutProps) {
  const { header, buttons, footer, style, className, children, sx, ...others } = props
  const isFixed = header && !header.logo
  return (
    <div className={className}>
      <Box {...others} sx={[page, ...(Array.isArray(sx) ? sx : [sx])]}>
        {header && <PageHeader {...header} />}
        <Box component="main" sx={content}>
          <Box
            className={isFixed ? 'page__wrapper page__wrapper-fixed' : 'page__wrapper'}
            style={style}
            sx={{
              width: '100%',
              maxWidth: { md: pageWidth },
              backgroundColor: { md: '#fff' },
              margin: '0 auto',
              padding: { xs: '0 1rem', md: '0 4rem' },
              '@media (min-width: 481px)': { paddingBottom: isFixed ? '5.375em' : 0 },
            }}
          >
            {children}
          </Box>
        </Box>
        {buttons && <ButtonBar>{buttons}</ButtonBar>}
        {footer && <FooterTabBar />}
      </Box>
    </div>
  )
}
