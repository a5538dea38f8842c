import IconButton from '@mui/material/IconButton'
import { apiService } from '#/api/apiService.ts'
import { showFile } from '#/components/documents/showFile.ts'
import { useAction } from '#/components/hooks/useAction.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import type { StoredFile, UserDocument } from '#/lib/records/user.ts'

interface DocumentDownloadButtonProps {
  /** A file that the backend keeps, … */
  documentUrl?: StoredFile
  /** … a document of the profile, … */
  document?: UserDocument
  /** … or one that is still on the phone. */
  file?: File
}

/** Shows a file in whatever app reads its kind; a browser downloads it. */
export function DocumentDownloadButton({ documentUrl, document, file }: DocumentDownloadButtonProps) {
  const asUser = useAsUser()
  const [act, isRunning] = useAction()
  const name = file?.name ?? document?.name ?? documentUrl?.filename ?? ''

  const read = () => {
    if (documentUrl) return asUser((tenantId, userId) => apiService.fetchDocumentUrl(tenantId, userId, documentUrl.id))
    if (document) return asUser((tenantId, userId) => apiService.fetchDocument(tenantId, userId, document.id))
    return file?.arrayBuffer()
  }
  const open = async () => showFile(await read(), name)

  return (
    <IconButton aria-label={name} loading={isRunning} onClick={() => act(open)}>
      <BrandArrow />
    </IconButton>
  )
}
