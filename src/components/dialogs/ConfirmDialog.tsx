import Button, { type ButtonProps } from '@mui/material/Button'
import Dialog, { type DialogProps } from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogContentText from '@mui/material/DialogContentText'
import DialogTitle from '@mui/material/DialogTitle'
import type { ReactNode } from 'react'
import { useOwnOpenFlag } from '#/components/dialogs/useOwnOpenFlag.ts'
import { useAction } from '#/components/hooks/useAction.ts'

interface ConfirmDialogProps extends Omit<DialogProps, 'title' | 'content' | 'onClose'> {
  /** What is asked, or what has happened. */
  title?: ReactNode
  content?: ReactNode
  yesButtonText?: string
  noButtonText?: string
  yesButtonProps?: ButtonProps
  noButtonProps?: ButtonProps
  /** With a promise the question stays, closed to further answers, until that has ended, and after a refusal. */
  onYesClick?: () => unknown
  onNoClick?: () => unknown
  /** The user has closed it without an answer. */
  onClose?: () => void
  /** The dialog closes only through its buttons. */
  isModal?: boolean
}

/** Asks a question. It closes itself on every answer while the caller's `open` stays as it was. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { open, title, content, yesButtonText = 'Yes', noButtonText = 'No', ...others } = props
  const { yesButtonProps, noButtonProps, onYesClick, onNoClick, onClose, isModal, ...dialogProps } = others
  const [isOpen, close] = useOwnOpenFlag(open)
  const [act, isRunning] = useAction()

  const answer = (callback: () => unknown) => () => {
    // While it fades its buttons can still be tapped.
    if (!isOpen) return
    act(() => {
      const ending = callback()
      return ending instanceof Promise ? ending.then(close) : close()
    })
  }
  const leave = () => {
    close()
    onClose?.()
  }
  const name = title ? 'alert-dialog-title' : 'alert-dialog-description'
  return (
    <Dialog
      aria-labelledby={title || content ? name : undefined}
      aria-describedby={title && content ? 'alert-dialog-description' : undefined}
      {...dialogProps}
      open={isOpen}
      onClose={isModal || isRunning ? undefined : leave}
    >
      {title && <DialogTitle id="alert-dialog-title">{title}</DialogTitle>}
      {content && (
        <DialogContent>
          <DialogContentText id="alert-dialog-description">{content}</DialogContentText>
        </DialogContent>
      )}
      {(onYesClick || onNoClick) && (
        <DialogActions>
          {onNoClick && (
            <Button {...noButtonProps} disabled={isRunning} onClick={answer(onNoClick)}>
              {noButtonText}
            </Button>
          )}
          {onYesClick && (
            // The dialog asks for this answer: the keyboard reaches it at once.
            // eslint-disable-next-line jsx-a11y/no-autofocus
            <Button variant="contained" autoFocus {...yesButtonProps} loading={isRunning} onClick={answer(onYesClick)}>
              {yesButtonText}
            </Button>
          )}
        </DialogActions>
      )}
    </Dialog>
  )
}
