import { useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { DeleteAttachmentDialog } from '#/components/documents/DeleteAttachmentDialog.tsx'
import { PendingFileRow, StoredFileRow } from '#/components/documents/fileRows.tsx'
import type { StoredFile, UserDocumentWithUrls } from '#/lib/records/user.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { useAppDispatch } from '#/store/store.ts'

/** The files of the stored document, or those that a new one will have. */
export function DocumentAttachments({ edited }: { edited: UserDocumentWithUrls | null }) {
  const dispatch = useAppDispatch()
  const [pending, setPending] = useState(PendingDocuments.getDocuments)
  const [chosen, choose] = useState<StoredFile | File>()

  const removeStored = async ({ id, filename }: StoredFile, document: UserDocumentWithUrls) => {
    const { tenantId, userId } = document
    await apiService.deleteDocumentUrl(tenantId, userId, id)
    trackFileOperation(FileOperation.delete, filename)
    const remaining = { ...document, urls: document.urls.filter((url) => url.id !== id) }
    const current = await apiService.fetchDocumentWithUrls(tenantId, userId, document.id).catch(() => remaining)
    dispatch(personalDocuments.actions.setUserDocumentToEdit(current))
  }
  const remove = async () => {
    if (chosen instanceof File) {
      PendingDocuments.removeDocument(chosen)
      setPending(PendingDocuments.getDocuments())
    } else if (chosen && edited) await removeStored(chosen, edited)
    choose(undefined)
  }

  const rows = edited
    ? edited.urls.map((url) => <StoredFileRow key={url.id} documentUrl={url} setAttachmentToDelete={choose} />)
    : pending.map((file) => <PendingFileRow key={file.name} file={file} setFileToRemove={choose} />)

  return (
    <>
      {rows.length > 0 && <div>{rows}</div>}
      <DeleteAttachmentDialog showDialog={Boolean(chosen)} onClose={() => choose(undefined)} onDelete={remove} />
    </>
  )
}
