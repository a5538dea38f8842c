/*
 * Wraps the confirm dialog for questions about the account, adding the translated yes and the
 * fixed element ids. The promise from onYes goes through to the dialog, which waits for it before
 * closing.
 */
import type { DialogProps } from '@mui/material/Dialog'
import { useTranslation } from 'react-i18next'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { PageLocators } from '#/components/pageLocators.ts'

const { aConfirmationMessage, aYesButton, aNoButton } = PageLocators.megaMenuLocators

interface AccountQuestionProps {
  isOpen: boolean
  question: string
  noText: string
  maxWidth?: DialogProps['maxWidth']
  /** The dialog closes when its promise succeeds. */
  onYes: () => Promise<unknown>
  /**
   * Runs for the no button as well as for leaving without an answer, but not after a yes.
   */
  onClose: () => void
}

/** Asks before the user leaves the account. */
export function AccountQuestion({ isOpen, question, noText, maxWidth = 'sm', onYes, onClose }: AccountQuestionProps) {
  const { t } = useTranslation('common')
  return (
    <ConfirmDialog
      open={isOpen}
      fullWidth
      maxWidth={maxWidth}
      title={<span id={aConfirmationMessage}>{question}</span>}
      noButtonText={noText}
      noButtonProps={{ id: aNoButton }}
      onNoClick={onClose}
      onClose={onClose}
      yesButtonText={t('yes')}
      yesButtonProps={{ id: aYesButton }}
      onYesClick={onYes}
    />
  )
}
