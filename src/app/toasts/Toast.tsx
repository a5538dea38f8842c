import Alert from '@mui/material/Alert'
import Snackbar from '@mui/material/Snackbar'
import Typography from '@mui/material/Typography'
import { useTranslation } from 'react-i18next'
import { useDragAway } from '#/app/toasts/useDragAway.ts'
import type { ToastMessage } from '#/store/slices/toastr.ts'

const kinds = {
  error: { severity: 'error', duration: 5000, color: '#b3261e' },
  success: { severity: 'success', duration: 1000, color: '#1b7a43' },
} as const

export type ToastKind = keyof typeof kinds

interface ToastProps {
  kind: ToastKind
  message: ToastMessage
  onClose: () => void
}

/** Some messages come as text keys, others as plain text. */
const isKey = (text: string) => /^[\w-]+:\S+$/.test(text)

/** A toast closes by itself, by a tap, or by dragging it away. */
export function Toast({ kind, message, onClose }: ToastProps) {
  const { t } = useTranslation('common')
  const drag = useDragAway(onClose)
  const show = (text: string) => (isKey(text) ? t(text) : text)
  const { severity, duration, color } = kinds[kind]
  return (
    <Snackbar
      open
      id={`lumo4-${kind}-message`}
      autoHideDuration={duration}
      onClose={(_event, reason) => reason !== 'clickaway' && onClose()}
      anchorOrigin={{ vertical: 'top', horizontal: 'center' }}
      sx={{ top: 'calc(2.5em + env(safe-area-inset-top)) !important' }}
    >
      <Alert
        {...drag}
        severity={severity}
        variant="filled"
        onClick={onClose}
        onClose={kind === 'error' ? onClose : undefined}
        closeText={t('aria-labels.close')}
        sx={{ width: '100%', backgroundColor: color, cursor: 'pointer', touchAction: 'pan-y' }}
      >
        <Typography variant="caption" component="p" sx={{ fontWeight: 700 }}>
          {show(message.title)}
        </Typography>
        {message.message && (
          <Typography variant="caption" component="p">
            {show(message.message)}
          </Typography>
        )}
      </Alert>
    </Snackbar>
  )
}
