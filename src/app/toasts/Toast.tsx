/*
 * Draws one message as a `Snackbar` around an `Alert`, with colour and duration taken from its
 * kind. The timer, a tap and a drag all end in `close`, which just flips `isOpen`. The fade-out
 * then plays, and `onGone` tells the parent when it has ended, so a parent that removes the toast
 * sooner cuts the fade short.
 */
import Alert from '@mui/material/Alert'
import Fade from '@mui/material/Fade'
import Snackbar from '@mui/material/Snackbar'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDragAway } from '#/app/toasts/useDragAway.ts'
import { useTextOrKey } from '#/components/text/useTextOrKey.ts'
import type { ToastMessage } from '#/store/slices/toastr.ts'

/** Both colours stand out from the pages of every brand, the red ones too. */
const kinds = {
  error: { severity: 'error', duration: 5000, backgroundColor: '#ffc43d' },
  success: { severity: 'success', duration: 1000, backgroundColor: '#2fcb77' },
} as const

/**
 * `ToastHost` lists the kinds by hand, so a new entry in the table has to be added there too.
 */
export type ToastKind = keyof typeof kinds

interface ToastProps {
  kind: ToastKind
  message: ToastMessage
  /** The toast has faded away. */
  onGone: () => void
}

/** A toast closes by itself, by a tap, or by dragging it away. */
export function Toast({ kind, message, onGone }: ToastProps) {
  const { t } = useTranslation('common')
  const textOf = useTextOrKey('common')
  // Nothing sets this back to true. A further message needs a newly mounted toast, which
  // `ToastHost` gets by changing the `key`.
  const [isOpen, setOpen] = useState(true)
  const close = () => setOpen(false)
  const drag = useDragAway(close)
  // Left alone, an error is gone after about 6 seconds, 5000 ms on show and 1000 ms of fading, and
  // a success after about 2.
  const { severity, duration, backgroundColor } = kinds[kind]
  return (
    <Snackbar
      open={isOpen}
      id={`lumo4-${kind}-message`}
      autoHideDuration={duration}
      onClose={(_event, reason) => reason !== 'clickaway' && close()}
      slots={{ transition: Fade }}
      slotProps={{ transition: { onExited: onGone } }}
      transitionDuration={{ enter: 300, exit: 1000 }}
      // The host has the place.
      sx={{ position: 'static', transform: 'none', pointerEvents: 'auto' }}
    >
      <Alert
        {...drag}
        severity={severity}
        variant="filled"
        onClick={close}
        onClose={kind === 'error' ? close : undefined}
        closeText={t('close')}
        sx={{ width: '100%', cursor: 'pointer', touchAction: 'pan-y', boxShadow: 4, backgroundColor, color: '#000' }}
      >
        <Typography variant="caption" component="p" sx={{ fontWeight: 700 }}>
          {textOf(message.title)}
        </Typography>
        {message.message && (
          <Typography variant="caption" component="p">
            {textOf(message.message)}
          </Typography>
        )}
      </Alert>
    </Snackbar>
  )
}
