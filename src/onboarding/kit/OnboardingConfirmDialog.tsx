/*
 * Shows a titled question in a dialog that is pinned to the bottom edge at full width, with its
 * answers stacked as buttons. The caller holds the open flag; an answer either runs its own
 * onClick or falls back to onClose.
 */
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogContentText from '@mui/material/DialogContentText'
import DialogTitle from '@mui/material/DialogTitle'

interface DialogButton {
  /**
   * Also the button's React key, so the answers of one dialog need different texts.
   */
  text: string
  /** Without it the button closes the dialog. */
  onClick?: () => void
}

export interface ConfirmTexts {
  title: string
  text: string
  /** The first is the one that the page hopes for. */
  buttons: DialogButton[]
}

interface OnboardingConfirmDialogProps extends ConfirmTexts {
  open: boolean
  /**
   * Escape and a tap on the backdrop end here too, so it must not count as an answer.
   */
  onClose: () => void
}

/** Asks a question from the bottom of the window. */
export function OnboardingConfirmDialog({ open, onClose, title, text, buttons }: OnboardingConfirmDialogProps) {
  // Index 0 is falsy, so the first answer is filled and later ones are outlined. Without
  // disableSpacing, Material UI's side margin would push the stacked buttons after the first out
  // of line.
  return (
    <Dialog
      open={open}
      onClose={onClose}
      aria-labelledby="confirm-title"
      sx={{ '& .MuiDialog-container': { alignItems: 'flex-end' } }}
      slotProps={{ paper: { sx: { width: '100%', margin: 0, borderRadius: '1.25rem 1.25rem 0 0' } } }}
    >
      <DialogTitle id="confirm-title">{title}</DialogTitle>
      <DialogContent>
        <DialogContentText>{text}</DialogContentText>
      </DialogContent>
      <DialogActions disableSpacing sx={{ flexDirection: 'column', gap: '1rem' }}>
        {buttons.map(({ text: name, onClick = onClose }, index) => (
          <Button key={name} variant={index ? 'outlined' : 'contained'} onClick={onClick} sx={{ maxWidth: '16rem' }}>
            {name}
          </Button>
        ))}
      </DialogActions>
    </Dialog>
  )
}
