import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { imagesBasePath } from '#/lib/addresses.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface ResultFrameProps {
  className?: string
  picture: ReactNode
  /** Of the picture's box. */
  pictureId?: string
  /** Lies behind the picture. */
  backdropUrl?: string
  children: ReactNode
}

const cover = (path: string) => `url("${imagesBasePath}${path}") center / cover no-repeat`

/** The page without a header on which the user waits for a request and reads how it ended. */
export function ResultFrame({ className, picture, pictureId, backdropUrl, children }: ResultFrameProps) {
  const theme = useBrandTheme().designSystem.organisms.promiseRequestScreen
  return (
    <Box
      component="main"
      className={className}
      sx={{
        minHeight: '100dvh',
        overflow: 'auto',
        background: theme.backgroundUrl ? cover(theme.backgroundUrl) : theme.backgroundColor,
      }}
    >
      <Box
        sx={{
          minHeight: '100dvh',
          maxWidth: 340,
          margin: '0 auto',
          padding: '0 1rem 2rem',
          display: 'flex',
          flexDirection: 'column',
          textAlign: 'center',
        }}
      >
        <Box
          id={pictureId}
          className="success-container"
          sx={{
            height: '22.5rem',
            maxHeight: '50dvh',
            flexShrink: 0,
            display: 'grid',
            placeItems: 'end center',
            padding: '2rem 0 1rem',
          }}
        >
          {/* The picture is drawn to lie in the middle of a square one. */}
          <Box
            sx={({ palette }) => ({
              height: '100%',
              aspectRatio: '1',
              display: 'grid',
              placeItems: 'center',
              background: backdropUrl && cover(backdropUrl),
              color: backdropUrl && (theme.iconFillColor || palette.primary.main),
            })}
          >
            {picture}
          </Box>
        </Box>
        {children}
      </Box>
    </Box>
  )
}
