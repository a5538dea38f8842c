import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'
import { DocumentDownloadButton } from '#/components/documents/DocumentDownloadButton.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { getDateFormat } from '#/i18n/dates.ts'
import type { StoredFile } from '#/lib/records/user.ts'

interface FileRowProps {
  name: string
  added: string
  button: React.ReactNode
  onDelete: () => void
}

function FileRow({ name, added, button, onDelete }: FileRowProps) {
  const { t } = useTranslation('documents')
  return (
    <NavigationListRow
      subtitle={name}
      subTitleVariant="body1"
      text={`${t('added')} ${added}`}
      padding="0.5rem 0"
      minHeight="0"
      fileButton={button}
      fileAction={{ fileActionText: t('add-new.deleteAttachment'), fileActionHandler: onDelete }}
    />
  )
}

interface StoredFileRowProps {
  documentUrl: StoredFile
  setAttachmentToDelete: (file: StoredFile) => void
}

/** A file that the backend keeps with a document. */
export function StoredFileRow({ documentUrl, setAttachmentToDelete }: StoredFileRowProps) {
  return (
    <FileRow
      name={documentUrl.filename}
      added={dayjs(documentUrl.createdAt).format('MMM YYYY')}
      button={<DocumentDownloadButton documentUrl={documentUrl} />}
      onDelete={() => setAttachmentToDelete(documentUrl)}
    />
  )
}

interface PendingFileRowProps {
  file: File
  setFileToRemove: (file: File) => void
}

/** A file that the user has chosen and not sent yet. */
export function PendingFileRow({ file, setFileToRemove }: PendingFileRowProps) {
  return (
    <FileRow
      name={file.name}
      added={dayjs(file.lastModified).format(getDateFormat())}
      button={<DocumentDownloadButton file={file} />}
      onDelete={() => setFileToRemove(file)}
    />
  )
}
