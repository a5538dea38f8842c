/*
 * Lists the attachments of a stored document and lets them be removed one at a time, or leaves the
 * list to `AttachedFiles` alone when the document is new.
 */
import { apiService } from '#/api/apiService.ts'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { AttachedFiles } from '#/components/documents/AttachedFiles.tsx'
import type { StoredFile, UserDocumentWithUrls } from '#/lib/records/user.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { useAppDispatch } from '#/store/store.ts'

/** The files of the stored document, or those that a new one will have. */
export function DocumentAttachments({ edited }: { edited: UserDocumentWithUrls | null }) {
  const dispatch = useAppDispatch()
  if (!edited) return <AttachedFiles />

  // Fetching again can fail although the deletion went through. The list is then worked out
  // locally: of the files 1, 2 and 3, removing 2 leaves 1 and 3. If the deletion itself fails,
  // neither the tracking nor the store is touched.
  const remove = async ({ id, filename }: StoredFile) => {
    const { tenantId, userId } = edited
    await apiService.deleteDocumentUrl(tenantId, userId, id)
    trackFileOperation(FileOperation.delete, filename)
    const remaining = { ...edited, urls: edited.urls.filter((url) => url.id !== id) }
    const current = await apiService.fetchDocumentWithUrls(tenantId, userId, edited.id).catch(() => remaining)
    dispatch(personalDocuments.actions.setFiles(current))
  }
  return <AttachedFiles stored={edited.urls} onRemoveStored={remove} />
}
