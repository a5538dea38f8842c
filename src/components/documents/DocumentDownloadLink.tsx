/*
 * Renders its children as a button that looks like a link, and on a press fetches the profile
 * document as the signed-in user and passes its content, with its name, to showFile.
 */
import Link from '@mui/material/Link'
import type { ReactNode } from 'react'
import { apiService } from '#/api/apiService.ts'
import { showFile } from '#/components/documents/showFile.ts'
import { useAction } from '#/components/hooks/useAction.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import type { UserDocument } from '#/lib/records/user.ts'

interface DocumentDownloadLinkProps {
  document: UserDocument
  children: ReactNode
}

/** Shows a document of the profile in whatever app reads its kind; a browser downloads it. */
export function DocumentDownloadLink({ document: { id, name }, children }: DocumentDownloadLinkProps) {
  const asUser = useAsUser()
  const [act] = useAction()
  // Nothing is fetched before the press. The name comes from the record, not from the answer, and
  // a failed fetch means that showFile isn't called.
  const open = async () =>
    showFile(await asUser((tenantId, userId) => apiService.fetchDocument(tenantId, userId, id)), name)
  return (
    <Link
      component="button"
      type="button"
      variant="body2"
      onClick={() => act(open)}
      sx={{ minHeight: 44, display: 'block', textAlign: 'left' }}
    >
      {children}
    </Link>
  )
}
