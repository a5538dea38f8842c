import dayjs from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import type { UserDocument } from '#/lib/records/user.ts'
import { auth } from '#/store/slices/auth.ts'
import { useAppDispatch } from '#/store/store.ts'

/** What goes is told by the document's type. */
const questions: Partial<Record<string, string>> = {
  cv: 'cv.deleteDocumentText',
  coverLetter: 'cover-letter.deleteDocumentText',
}

interface ProfileDocumentRowProps {
  document: UserDocument
  onDeleted: () => void
}

/** The user's CV or cover letter, which they can delete here. */
export function ProfileDocumentRow({ document, onDeleted }: ProfileDocumentRowProps) {
  const { id, name, type, createdAt } = document
  const { t } = useTranslation(['documents', 'common'])
  const [isAsking, setAsking] = useState(false)
  const asUser = useAsUser()
  const dispatch = useAppDispatch()

  const remove = async () => {
    await asUser((tenantId, userId) => apiService.deleteDocument(tenantId, userId, id))
    trackFileOperation(FileOperation.delete, name)
    dispatch(auth.actions.removeDocument({ id }))
    onDeleted()
  }

  return (
    <>
      <NavigationListRow
        subtitle={name}
        text={`${t('added')} ${dayjs(createdAt).format('MMM YYYY')}`}
        padding="0.5rem 0"
        fileAction={{ fileActionText: t('common:delete'), fileActionHandler: () => setAsking(true) }}
      />
      <ConfirmDialog
        open={isAsking}
        title={t('deleteDocument')}
        content={t(questions[type] ?? 'deleteDocumentText')}
        yesButtonText={t('common:yes')}
        noButtonText={t('common:cancel')}
        onYesClick={remove}
        onNoClick={() => setAsking(false)}
        onClose={() => setAsking(false)}
      />
    </>
  )
}
