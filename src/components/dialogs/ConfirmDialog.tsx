import Button, { type ButtonProps } from '@mui/material/Button'
import Dialog, { type DialogProps } from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogContentText from '@mui/material/DialogContentText'
import DialogTitle from '@mui/material/DialogTitle'
import type { ReactNode } from 'react'
import { useOwnOpenFlag } from '#/components/dialogs/useOwnOpenFlag.ts'

interface ConfirmDialogProps extends Omit<DialogProps, 'title' | 'content' | 'onClose'> {
  title?: ReactNode
  content?: string
  jsxContent?: ReactNode
  yesButtonText?: string
  noButtonText?: string
  yesButtonProps?: ButtonProps
  onYesClick?: () => void
  onNoClick?: () => void
  /** The dialog closes only through its buttons. */
  isModal?: boolean
}

/** Asks a question. It closes itself on every answer while the caller's `open` stays as it was. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { open, title, content, jsxContent, yesButtonText = 'Yes', noButtonText = 'No', ...others } = props
  const { yesButtonProps, onYesClick, onNoClick, isModal, ...dialogProps } = others
  const [isOpen, close] = useOwnOpenFlag(open)
  const answer = (callback: () => void) => () => {
    close()
    callback()
  }
  return (
    <Dialog
      {...dialogProps}
      open={isOpen}
      onClose={isModal ? undefined : close}
      aria-labelledby={title ? 'alert-dialog-title' : undefined}
      aria-describedby={content ? 'alert-dialog-description' : undefined}
    >
      {title && <DialogTitle id="alert-dialog-title">{title}</DialogTitle>}
      {(content || jsxContent) && (
        <DialogContent>
          {content && <DialogContentText id="alert-dialog-description">{content}</DialogContentText>}
          {jsxContent}
        </DialogContent>
      )}
      {(onYesClick || onNoClick) && (
        <DialogActions>
          {onNoClick && <Button onClick={answer(onNoClick)}>{noButtonText}</Button>}
          {onYesClick && (
            // The dialog asks for this answer: the keyboard reaches it at once.
            // eslint-disable-next-line jsx-a11y/no-autofocus
            <Button variant="contained" autoFocus {...yesButtonProps} onClick={answer(onYesClick)}>
              {yesButtonText}
            </Button>
          )}
        </DialogActions>
      )}
    </Dialog>
  )
}
