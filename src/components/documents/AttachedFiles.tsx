import { useState } from 'react'
import { useLocation } from 'react-router'
import { DeleteAttachmentDialog } from '#/components/documents/DeleteAttachmentDialog.tsx'
import { PendingFileRow, StoredFileRow } from '#/components/documents/fileRows.tsx'
import type { StoredFile } from '#/lib/records/user.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'

interface AttachedFilesProps {
  /** Files that the backend has already. */
  stored?: StoredFile[]
  /** With a promise the question stays until that has ended, and after a refusal. */
  onRemoveStored?: (file: StoredFile) => unknown
}

/** The files of what a form changes, and those that go out with it. Each can be taken off again. */
export function AttachedFiles({ stored = [], onRemoveStored }: AttachedFilesProps) {
  const { pathname } = useLocation()
  const [pending, setPending] = useState(() => PendingDocuments.getDocuments(pathname))
  const [chosen, choose] = useState<StoredFile | File>()

  const remove = async () => {
    if (chosen instanceof File) {
      PendingDocuments.removeDocument(chosen)
      setPending(PendingDocuments.getDocuments(pathname))
    } else if (chosen) await onRemoveStored?.(chosen)
    choose(undefined)
  }
  return (
    <>
      {stored.length + pending.length > 0 && (
        <div>
          {stored.map((file) => (
            <StoredFileRow key={file.id} documentUrl={file} setAttachmentToDelete={choose} />
          ))}
          {pending.map((file) => (
            <PendingFileRow key={file.name} file={file} setFileToRemove={choose} />
          ))}
        </div>
      )}
      <DeleteAttachmentDialog
        showDialog={Boolean(chosen)}
        name={chosen && ('filename' in chosen ? chosen.filename : chosen.name)}
        onClose={() => choose(undefined)}
        onDelete={remove}
      />
    </>
  )
}
