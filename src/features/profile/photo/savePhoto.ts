import { apiService } from '#/api/apiService.ts'
import { sendDocument } from '#/data/documents.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import { PendingPhoto } from '#/store/pendingPhoto.ts'

/** Puts the picture, a data URL, in the place of the one that the profile had. */
export const savePhoto = async (tenantId: number, userId: string, image: string) => {
  await sendDocument({ type: UserDocumentType.profilePhoto }, async (extras) => {
    const user = await apiService.fetchUser(tenantId, userId)
    if (!(user as unknown)) throw new Error('No user found!')
    return apiService.updateUserPhoto(user, { image }, extras)
  })
  PendingPhoto.clear()
}
