import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { startDocument } from '#/features/profile/documents/startDocument.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { auth } from '#/store/slices/auth.ts'
import { useAppDispatch } from '#/store/store.ts'

/** Deletes the document with all its files. */
export function DeleteDocumentButton({ document }: { document: UserDocumentWithUrls }) {
  const { t } = useTranslation(['documents', 'common'])
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const isShown = useIsShown()
  const [isAsking, setAsking] = useState(false)

  const remove = async () => {
    const { tenantId, userId, id, urls } = document
    await apiService.deleteDocument(tenantId, userId, id)
    trackFileOperation(
      FileOperation.delete,
      urls.map(({ filename }) => filename),
    )
    dispatch(auth.actions.removeDocument({ id }))
    if (!isShown.current) return
    startDocument()
    await navigate('/documents', { replace: true })
  }

  return (
    <>
      <Button
        variant="text"
        fullWidth={false}
        onClick={() => setAsking(true)}
        sx={{ flexShrink: 0, color: 'error.dark', padding: 0 }}
      >
        {t('add-new.deleteAll')}
      </Button>
      <ConfirmDialog
        open={isAsking}
        title={t('add-new.deleteDocument')}
        content={t('add-new.deleteDocumentText')}
        yesButtonText={t('common:delete')}
        noButtonText={t('common:cancel')}
        onYesClick={remove}
        onNoClick={() => setAsking(false)}
        onClose={() => setAsking(false)}
      />
    </>
  )
}
