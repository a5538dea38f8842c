import Box from '@mui/material/Box'
import { useEffect, useState } from 'react'
import { Toast, type ToastKind } from '#/app/toasts/Toast.tsx'
import { randomString } from '#/lib/random.ts'
import { type ToastMessage, toastr } from '#/store/slices/toastr.ts'
import { store } from '#/store/store.ts'

const place = {
  position: 'fixed',
  top: 'calc(2.5em + env(safe-area-inset-top))',
  left: '1rem',
  right: '1rem',
  zIndex: 'snackbar',
  display: 'grid',
  justifyItems: 'center',
  gap: '0.5rem',
  pointerEvents: 'none',
}

type Toasts = Partial<Record<ToastKind, ToastMessage & { id: string }>>

/** Takes what lies in the mailbox. An error goes first, and a message without a title is no message. */
const takeMessages = (): Toasts => {
  const { error, success } = store.getState().toastr
  if (error.title + error.message + success.title + success.message) store.dispatch(toastr.actions.clear())
  const id = randomString()
  return error.title ? { error: { ...error, id } } : success.title ? { success: { ...success, id } } : {}
}

/**
 * Shows what code anywhere puts into the `toastr` mailbox: one toast of each kind at a time. A newer one takes its place, and
 * is seen and heard to come, also when it says the same.
 */
export function ToastHost() {
  const [shown, setShown] = useState<Toasts>({})

  useEffect(() => {
    const show = () => {
      const arrived = takeMessages()
      if (arrived.error || arrived.success) setShown((present) => ({ ...present, ...arrived }))
    }
    // Shows the toasts that were raised before the app was drawn.
    const timer = setTimeout(show)
    const unsubscribe = store.subscribe(show)
    return () => {
      clearTimeout(timer)
      unsubscribe()
    }
  }, [])

  const remove = (kind: ToastKind) => setShown(({ [kind]: _gone, ...others }) => others)

  return (
    <Box sx={place}>
      {(['error', 'success'] as const).map((kind) => {
        const message = shown[kind]
        return message && <Toast key={message.id} kind={kind} message={message} onGone={() => remove(kind)} />
      })}
    </Box>
  )
}
