/*
 * Shows a title, a text and a single button in the brand's dialog. It keeps no state: whoever
 * renders it holds the open flag and changes it in onClose.
 */
import Button from '@mui/material/Button'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogContentText from '@mui/material/DialogContentText'
import DialogTitle from '@mui/material/DialogTitle'
import { BottomDialog } from '#/onboarding/kit/BottomDialog.tsx'

export interface HelpTexts {
  title: string
  text: string
  buttonText: string
}

interface HelpDialogProps extends HelpTexts {
  open: boolean
  /**
   * Runs for the button, for Escape and for a tap on the backdrop, so it must do no more than
   * close.
   */
  onClose: () => void
}

export function HelpDialog({ title, text, buttonText, open, onClose }: HelpDialogProps) {
  return (
    <BottomDialog open={open} onClose={onClose} aria-labelledby="help-title">
      <DialogTitle id="help-title">{title}</DialogTitle>
      <DialogContent>
        <DialogContentText>{text}</DialogContentText>
      </DialogContent>
      <DialogActions>
        <Button variant="contained" size="large" onClick={onClose}>
          {buttonText}
        </Button>
      </DialogActions>
    </BottomDialog>
  )
}
