/*
 * Shows the file held in PendingDocuments for the current path, and lets the user take it off
 * after a confirming dialog. The row only opens the dialog; confirming there empties both the
 * store and this component's own copy.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { DeleteAttachmentDialog } from '#/components/documents/DeleteAttachmentDialog.tsx'
import { PendingFileRow } from '#/components/documents/fileRows.tsx'
import { PendingDocuments } from '#/store/pendingDocuments.ts'

/** The file that goes out with a new case. */
export function PickedFile() {
  const { t } = useTranslation('documents')
  const { pathname } = useLocation()
  // Read from the store once, on mounting, so a removal must also call setFiles or the row would
  // stay.
  const [[file], setFiles] = useState(() => PendingDocuments.getDocuments(pathname))
  const [isAsking, setAsking] = useState(false)
  const remove = () => {
    PendingDocuments.clearDocuments()
    setFiles([])
    setAsking(false)
  }
  return (
    <>
      {file && <PendingFileRow file={file} setFileToRemove={() => setAsking(true)} />}
      <DeleteAttachmentDialog
        showDialog={isAsking}
        name={file?.name}
        title={t('deleteDocument')}
        text={t('deleteDocumentText')}
        onClose={() => setAsking(false)}
        onDelete={remove}
      />
    </>
  )
}
