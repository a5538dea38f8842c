/*
 * Asks for confirmation and then deletes one document of the profile as the signed-in user. The
 * wording follows the document's type, with a general text for types that have none of their own.
 * Whether the question is open is the owner's state, so the owner has to react to onClose.
 */
import { useTranslation } from 'react-i18next'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { deleteDocument } from '#/data/documents.ts'
import type { UserDocument } from '#/lib/records/user.ts'
import { announce } from '#/phone/screenReader.ts'

/** The question before the deletion, by the document's type. */
const questions: Partial<Record<string, string>> = {
  cv: 'cv.deleteDocumentText',
  coverLetter: 'cover-letter.deleteDocumentText',
}

interface DeleteProfileDocumentDialogProps {
  document: UserDocument
  isOpen: boolean
  onClose: () => void
  onDeleted?: () => void
}

/** Asks before the user's CV or cover letter goes. */
export function DeleteProfileDocumentDialog(props: DeleteProfileDocumentDialogProps) {
  const { document, isOpen, onClose, onDeleted } = props
  const { type } = document
  const { t } = useTranslation(['documents', 'common'])
  const asUser = useAsUser()

  const remove = async () => {
    // A rejection skips both steps below, so neither the owner nor the screen reader hears of a
    // removal that failed.
    await asUser((tenantId, userId) => deleteDocument(tenantId, userId, document))
    onDeleted?.()
    announce(t('common:removed', { name: document.name }))
  }

  return (
    <ConfirmDialog
      open={isOpen}
      title={t('deleteDocument')}
      content={t(questions[type] ?? 'deleteDocumentText')}
      yesButtonText={t('common:yes')}
      noButtonText={t('common:cancel')}
      onYesClick={remove}
      onNoClick={onClose}
      onClose={onClose}
    />
  )
}
