import { useState } from 'react'
import { DeleteAttachmentDialog } from '#/components/documents/DeleteAttachmentDialog.tsx'
import { PendingFileRow, StoredFileRow } from '#/components/documents/fileRows.tsx'
import type { WithFiles } from '#/components/documents/waitingForm.ts'
import { useFormValues, useVisitForm } from '#/components/forms/visitForm.ts'
import type { StoredFile } from '#/lib/records/user.ts'

interface AttachedFilesProps {
  /** Files that the backend has already. */
  stored?: StoredFile[]
  /** With a promise the question stays until that has ended, and after a refusal. */
  onRemoveStored?: (file: StoredFile) => unknown
  /** Of the question, where it isn't about a document's file. */
  title?: string
  text?: string
}

/** The files of what a form changes, and those that go out with it. Each can be taken off again. */
export function AttachedFiles({ stored = [], onRemoveStored, ...question }: AttachedFilesProps) {
  const { engine } = useVisitForm()
  const { files = [] } = useFormValues<WithFiles>()
  const [chosen, choose] = useState<StoredFile | File>()

  const remove = async () => {
    if (chosen instanceof File) {
      engine.setFieldValue(
        'files',
        files.filter((file) => file !== chosen),
      )
    } else if (chosen) await onRemoveStored?.(chosen)
    choose(undefined)
  }
  return (
    <>
      {stored.length + files.length > 0 && (
        <div>
          {stored.map((file) => (
            <StoredFileRow key={file.id} documentUrl={file} setAttachmentToDelete={choose} />
          ))}
          {files.map((file) => (
            <PendingFileRow key={file.name} file={file} setFileToRemove={choose} />
          ))}
        </div>
      )}
      <DeleteAttachmentDialog
        {...question}
        showDialog={Boolean(chosen)}
        name={chosen && ('filename' in chosen ? chosen.filename : chosen.name)}
        onClose={() => choose(undefined)}
        onDelete={remove}
      />
    </>
  )
}
