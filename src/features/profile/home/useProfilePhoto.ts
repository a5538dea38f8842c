/*
 * Finds the user's photo document, fetches its content and turns it into a data URL that an image
 * can show.
 */
import { apiService } from '#/api/apiService.ts'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { useUserDocument } from '#/data/documents.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import { toDataUrl } from '#/phone/files.ts'
import { useSession } from '#/store/session.ts'

/** The user's picture as an address, once it is there. */
export const useProfilePhoto = () => {
  const [tenantId, userId] = useSession()
  const { id } = useUserDocument(UserDocumentType.profilePhoto).data ?? {}
  const load = async () => {
    const content = await apiService.fetchDocument(tenantId!, userId!, id!)
    return toDataUrl(new Blob([content], { type: 'image/jpeg' }))
  }
  // Without an id there is null instead of `load`, so its non-null assertion on `id` is never
  // reached. The id is also passed on, so a new photo document comes with a different one.
  return useRead(id ? load : null, id ?? '').data ?? undefined
}
