import IconButton from '@mui/material/IconButton'
import { apiService } from '#/api/apiService.ts'
import { showFile } from '#/components/documents/showFile.ts'
import { useAction } from '#/components/hooks/useAction.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import type { StoredFile } from '#/lib/records/user.ts'

interface DocumentDownloadButtonProps {
  /** A file that the backend keeps, … */
  documentUrl?: StoredFile
  /** … or one that is still on the phone. */
  file?: File
}

/** Shows a file in whatever app reads its kind; a browser downloads it. */
export function DocumentDownloadButton({ documentUrl, file }: DocumentDownloadButtonProps) {
  const asUser = useAsUser()
  const [act, isRunning] = useAction()
  const name = file?.name ?? documentUrl?.filename ?? ''

  const open = async () => {
    const content = documentUrl
      ? await asUser((tenantId, userId) => apiService.fetchDocumentUrl(tenantId, userId, documentUrl.id))
      : await file?.arrayBuffer()
    await showFile(content, name)
  }

  return (
    <IconButton aria-label={name} loading={isRunning} onClick={() => act(open)}>
      <BrandArrow />
    </IconButton>
  )
}
