/*
 * Shows the live stream of a camera and hands over a picture when the button is pressed. Mounting
 * opens the camera, the video's playing event enables the button, and a press runs take, which
 * ends in ready or failed. A failure to open or to take a picture puts an alert in place of the
 * video. With the video gone no playing event can follow, so it takes a new mount to try again.
 */
import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { bytesOf, uploadFileRules } from '#/components/documents/uploadFileRules.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { type CameraSide, closeCamera, openCamera, takePicture } from '#/phone/camera.ts'

interface CameraViewProps {
  className: string
  /** The back camera for papers, the front one for a portrait. */
  side: CameraSide
  buttonText: string
  /** Gets a JPEG that is small enough to be sent. */
  onPicture: (picture: Blob) => void
  onClose: () => void
}

type CameraState = 'starting' | 'ready' | 'taking' | 'failed'

/** Fills the screen with what the camera sees, until a picture is taken. */
export function CameraView({ className, side, buttonText, onPicture, onClose }: CameraViewProps) {
  const { t } = useTranslation(['documents', 'common'])
  const isShown = useIsShown()
  const video = useRef<HTMLVideoElement>(null)
  const [state, setState] = useState<CameraState>('starting')

  useEffect(() => {
    // The cleanup turns this off, so a stream that arrives after the view has gone, or after a
    // change of side, is not put into the video.
    let isCurrent = true
    const opening = openCamera(side)
    opening.then(
      (stream) => {
        if (isCurrent && video.current) video.current.srcObject = stream
      },
      () => isCurrent && setState('failed'),
    )
    return () => {
      isCurrent = false
      // Waits for the opening itself, so that a camera still starting when the view goes is closed
      // as well; otherwise its stream would run on. A refused opening leaves nothing to close,
      // hence the empty handler.
      opening.then(closeCamera, () => undefined)
    }
  }, [side])

  const take = async () => {
    if (!video.current) return
    // Only ready enables the button, so this keeps a second press from starting another picture
    // meanwhile.
    setState('taking')
    try {
      const picture = await takePicture(video.current, bytesOf(uploadFileRules.maxUploadSizeMb))
      // The user may have closed the view while the picture was being made; the owner then gets
      // nothing. If onPicture throws at once, that ends in failed too.
      if (isShown.current) onPicture(picture)
      setState('ready')
    } catch {
      setState('failed')
    }
  }

  return (
    <Box
      component="main"
      className={`feature ${className}`}
      sx={{
        height: '100dvh',
        display: 'flex',
        flexDirection: 'column',
        padding: 'max(0.5rem, env(safe-area-inset-top)) 1rem max(1rem, env(safe-area-inset-bottom))',
        backgroundColor: '#000',
        color: '#fff',
      }}
    >
      <PageTitle isHidden>{buttonText}</PageTitle>
      <IconButton
        aria-label={t('common:aria-labels.close')}
        onClick={onClose}
        color="inherit"
        sx={{ marginLeft: 'auto' }}
      >
        <Close />
      </IconButton>
      <Box
        className="camera-container"
        sx={{ flex: 1, minHeight: 0, margin: '0.5rem -1rem 1rem', display: 'grid', placeItems: 'center' }}
      >
        {state === 'failed' ? (
          <AppTypography role="alert" variant="h4" align="center" sx={{ padding: '0 2rem', maxWidth: '30rem' }}>
            {t('documents:uploadMethodError')}
          </AppTypography>
        ) : (
          <video
            ref={video}
            autoPlay
            muted
            playsInline
            onPlaying={() => setState('ready')}
            style={{
              width: '100%',
              height: '100%',
              objectFit: 'contain',
              // A portrait is taken as in a mirror; the picture itself is the right way round.
              transform: side === 'user' ? 'scaleX(-1)' : undefined,
            }}
          />
        )}
      </Box>
      <Button
        variant="contained"
        size="large"
        disabled={state !== 'ready'}
        onClick={() => void take()}
        sx={{ maxWidth: '37.5rem', margin: '0 auto' }}
      >
        {buttonText}
      </Button>
    </Box>
  )
}
