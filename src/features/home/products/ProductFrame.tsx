import Box from '@mui/material/Box'
import { type RefObject, useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'

interface ProductFrameProps {
  /** The frame stays empty while the build names no address for the product. */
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

/** An outside product over the whole screen. */
export function ProductFrame({ origin, address, title, className, allow, frame, onMessage }: ProductFrameProps) {
  const { t } = useTranslation('common')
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

  if (!origin) return null
  return (
    <Box
      component="iframe"
      ref={frame}
      id="iframe-id"
      className={`${className} i-frame`}
      src={address}
      title={t(`header.${title}`)}
      allow={allow}
      sx={{ display: 'block', width: '100%', height: '100dvh', border: 0 }}
    />
  )
}
