/*
 * Shows a file as a list row with its name, a line about its date, a download button and a delete
 * action. Three thin wrappers fit a stored file, a profile document and a file not yet sent to one
 * shared row. The rows delete nothing themselves; they only call back to their parent.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { addedLine } from '#/components/documents/addedLine.ts'
import { DocumentDownloadButton } from '#/components/documents/DocumentDownloadButton.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { actionName } from '#/components/text/actionName.ts'
import type { StoredFile, UserDocument } from '#/lib/records/user.ts'

interface FileRowProps {
  /**
   * Also goes into the delete button's spoken label, so that the buttons of several rows can be
   * told apart.
   */
  name: string
  /** When, and in what form. */
  added: [date: string | Date, format?: string]
  button: ReactNode
  onDelete: () => void
}

/**
 * The added pair is spread into addedLine, so leaving out the format leaves that choice to
 * addedLine.
 */
function FileRow({ name, added, button, onDelete }: FileRowProps) {
  const { t } = useTranslation('documents')
  return (
    <NavigationListRow
      subtitle={name}
      subTitleVariant="body1"
      text={addedLine(t, ...added)}
      padding="0.5rem 0"
      minHeight="0"
      fileButton={button}
      fileAction={{
        fileActionText: t('add-new.deleteAttachment'),
        ariaLabel: actionName(t('add-new.deleteAttachment'), name),
        fileActionHandler: onDelete,
      }}
    />
  )
}

interface StoredFileRowProps {
  documentUrl: StoredFile
  /**
   * Gets the whole file, so the parent knows which of several was meant.
   */
  setAttachmentToDelete: (file: StoredFile) => void
}

/** A file that the backend keeps with a document. */
export function StoredFileRow({ documentUrl, setAttachmentToDelete }: StoredFileRowProps) {
  return (
    <FileRow
      name={documentUrl.filename}
      added={[documentUrl.createdAt, 'MMM YYYY']}
      button={<DocumentDownloadButton documentUrl={documentUrl} />}
      onDelete={() => setAttachmentToDelete(documentUrl)}
    />
  )
}

interface DocumentFileRowProps {
  document: UserDocument
  onDelete: () => void
}

/** A document of the profile that is a single file. */
export function DocumentFileRow({ document, onDelete }: DocumentFileRowProps) {
  return (
    <FileRow
      name={document.name}
      added={[document.createdAt]}
      button={<DocumentDownloadButton document={document} />}
      onDelete={onDelete}
    />
  )
}

interface PendingFileRowProps {
  file: File
  setFileToRemove: (file: File) => void
}

/** A file that the user has chosen and not sent yet. */
export function PendingFileRow({ file, setFileToRemove }: PendingFileRowProps) {
  // A File has no creation date, so the row shows when it was last modified, given in
  // milliseconds. The callback passes the same File object, which still identifies it if two share
  // a name.
  return (
    <FileRow
      name={file.name}
      added={[new Date(file.lastModified)]}
      button={<DocumentDownloadButton file={file} />}
      onDelete={() => setFileToRemove(file)}
    />
  )
}
