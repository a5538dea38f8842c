import { useTranslation } from 'react-i18next'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { announce } from '#/phone/screenReader.ts'

interface DeleteAttachmentDialogProps {
  showDialog: boolean
  /** Of the file. */
  name?: string
  /** By default it is said of a document's file. */
  title?: string
  text?: string
  onClose: () => void
  /** With a promise the question stays until that has ended, and after a refusal. */
  onDelete: () => unknown
}

/** Asks before an attached file goes. */
export function DeleteAttachmentDialog(props: DeleteAttachmentDialogProps) {
  const { showDialog, name, title, text, onClose, onDelete } = props
  const { t } = useTranslation(['documents', 'common'])
  const remove = async () => {
    await onDelete()
    announce(t('common:removed', { name }))
  }
  return (
    <ConfirmDialog
      open={showDialog}
      title={title ?? t('documents:add-new.deleteAttachment')}
      content={text ?? t('documents:add-new.deleteAttachmentText')}
      yesButtonText={t('common:delete')}
      noButtonText={t('common:cancel')}
      onYesClick={remove}
      onNoClick={onClose}
      onClose={onClose}
    />
  )
}
