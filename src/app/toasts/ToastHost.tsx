import Box from '@mui/material/Box'
import { useEffect, useState } from 'react'
import { Toast, type ToastKind } from '#/app/toasts/Toast.tsx'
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

/** Takes what lies in the mailbox. An error goes first, and a message without a title is no message. */
const takeMessages = (): Partial<Record<ToastKind, ToastMessage>> => {
  const { error, success } = store.getState().toastr
  if (error.title + error.message + success.title + success.message) store.dispatch(toastr.actions.clear())
  return error.title ? { error } : success.title ? { success } : {}
}

/** Shows what code anywhere puts into the `toastr` mailbox: one toast of each kind at a time, the rest is dropped. */
export function ToastHost() {
  const [shown, setShown] = useState<Partial<Record<ToastKind, ToastMessage>>>({})

  useEffect(() => {
    const show = () => {
      const arrived = takeMessages()
      if (arrived.error || arrived.success) setShown((present) => ({ ...arrived, ...present }))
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
        return message && <Toast key={kind} kind={kind} message={message} onGone={() => remove(kind)} />
      })}
    </Box>
  )
}
