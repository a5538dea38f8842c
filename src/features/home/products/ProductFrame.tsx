import Box from '@mui/material/Box'
import { type RefObject, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useIsWide } from '#/components/hooks/useIsWide.ts'
import { headerHeight, lowWindow } from '#/components/page/headerProps.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

interface ProductFrameProps {
  /** Empty where the build names no address for the product. */
  origin: string
  address: string
  title: string
  className: string
  /** What the framed page may use of the phone. */
  allow?: string
  frame?: RefObject<HTMLIFrameElement | null>
  /** Gets the messages of the framed page, and of no other. */
  onMessage: (action: unknown) => void
}

/** An outside product over the whole screen, but for the way out: the tabs of a phone, the header of a wide screen. */
export function ProductFrame({ origin, address, title, className, allow, frame, onMessage }: ProductFrameProps) {
  const { t } = useTranslation('common')
  const isWide = useIsWide()
  const backPath = useBackPath('/home')
  const [hasCome, setCome] = useState(false)
  const receive = useEffectEvent(({ origin: sender, data }: MessageEvent<{ action?: unknown } | null>) => {
    if (!origin || sender !== origin) return
    console.info('[lumo4]', sender, data?.action)
    onMessage(data?.action)
  })

  useEffect(() => {
    const listener = (event: MessageEvent<{ action?: unknown } | null>) => receive(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])

  return (
    <PageLayout
      header={isWide ? plainHeader(title, { backPath }) : undefined}
      footer={!isWide}
      style={{ height: '100%', maxWidth: 'none', padding: 0 }}
    >
      {origin ? (
        <Box
          sx={{
            position: 'relative',
            height: { xs: '100%', md: `calc(100dvh - ${headerHeight.static})` },
            [lowWindow]: { height: '100dvh' },
          }}
        >
          {/* Shows through the frame, which is empty until its page has something to show. */}
          {!hasCome && (
            <>
              <LoadingIndicator />
              <AppTypography align="center" sx={{ position: 'fixed', top: 'calc(50% + 3rem)', left: 0, width: '100%' }}>
                {t('loadingText')}
              </AppTypography>
            </>
          )}
          <Box
            component="iframe"
            ref={frame}
            id="iframe-id"
            className={`${className} i-frame`}
            src={address}
            title={t(`header.${title}`)}
            allow={allow}
            onLoad={() => setCome(true)}
            sx={{ position: 'relative', display: 'block', width: '100%', height: '100%', border: 0 }}
          />
        </Box>
      ) : (
        <AppTypography variant="h4" sx={{ padding: '6rem 1rem', textAlign: 'center' }}>
          {t('notReady')}
        </AppTypography>
      )}
    </PageLayout>
  )
}
