import Box from '@mui/material/Box'
import type { CSSProperties, ReactNode } from 'react'
import { FooterTabBar } from '#/components/page/FooterTabBar.tsx'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { PageHeader } from '#/components/page/PageHeader.tsx'

interface PageLayoutProps {
  header?: HeaderProps
  footer?: boolean
  /** Of the box around the screen's content. */
  style?: CSSProperties
  className?: string
  children?: ReactNode
}

/** The frame of every screen: header, a content area that scrolls by itself, footer. */
export function PageLayout({ header, footer, style, className, children }: PageLayoutProps) {
  const framed = footer ? (header?.headerStatic ? '10.375rem' : '14.25rem') : '6.125rem'
  const isFixed = header && !header.logo
  return (
    <div className={className}>
      <Box sx={{ height: '100dvh', display: 'flex', flexDirection: 'column', position: 'relative', zIndex: 2 }}>
        {header && <PageHeader {...header} />}
        <Box component="main" sx={{ height: `calc(100dvh - ${framed})`, flex: '1 1 auto', overflow: 'auto' }}>
          <Box
            className={`page__wrapper${isFixed ? ' page__wrapper-fixed' : ''}`}
            style={style}
            sx={{
              width: '100%',
              maxWidth: { md: '60rem' },
              margin: '0 auto',
              padding: { xs: '0 1rem', md: '0 4rem' },
              '@media (min-width: 481px)': { paddingBottom: isFixed ? '5.375em' : 0 },
            }}
          >
            {children}
          </Box>
        </Box>
        {footer && <FooterTabBar />}
      </Box>
    </div>
  )
}
