import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import type { UserDocument } from '#/lib/records/user.ts'
import { auth } from '#/store/slices/auth.ts'
import { useAppDispatch } from '#/store/store.ts'

/** What goes is told by the document's type. */
const questions: Partial<Record<string, string>> = {
  cv: 'cv.deleteDocumentText',
  coverLetter: 'cover-letter.deleteDocumentText',
}

interface DeleteProfileDocumentDialogProps {
  document: UserDocument
  isOpen: boolean
  onClose: () => void
  onDeleted: () => void
}

/** Asks before the user's CV or cover letter goes. */
export function DeleteProfileDocumentDialog(props: DeleteProfileDocumentDialogProps) {
  const { document, isOpen, onClose, onDeleted } = props
  const { id, name, type } = document
  const { t } = useTranslation(['documents', 'common'])
  const asUser = useAsUser()
  const dispatch = useAppDispatch()

  const remove = async () => {
    await asUser((tenantId, userId) => apiService.deleteDocument(tenantId, userId, id))
    trackFileOperation(FileOperation.delete, name)
    dispatch(auth.actions.removeDocument({ id }))
    onDeleted()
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
