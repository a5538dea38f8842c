import { useTranslation } from 'react-i18next'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'

interface DeleteAttachmentDialogProps {
  showDialog: boolean
  onClose: () => void
  /** With a promise the question stays until that has ended, and after a refusal. */
  onDelete: () => unknown
}

/** Asks before one of a document's files goes. */
export function DeleteAttachmentDialog({ showDialog, onClose, onDelete }: DeleteAttachmentDialogProps) {
  const { t } = useTranslation(['documents', 'common'])
  return (
    <ConfirmDialog
      open={showDialog}
      title={t('documents:add-new.deleteAttachment')}
      content={t('documents:add-new.deleteAttachmentText')}
      yesButtonText={t('common:delete')}
      noButtonText={t('common:cancel')}
      onYesClick={onDelete}
      onNoClick={onClose}
      onClose={onClose}
    />
  )
}
