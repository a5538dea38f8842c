import { apiService } from '#/api/apiService.ts'
import { auth } from '#/store/slices/auth.ts'
import { PendingPhoto } from '#/store/pendingPhoto.ts'
import { store } from '#/store/store.ts'

/** Puts the picture, a data URL, in the place of the one that the profile had. */
export const savePhoto = async (tenantId: number, userId: string, image: string) => {
  const user = await apiService.fetchUser(tenantId, userId)
  if (!(user as unknown)) throw new Error('No user found!')
  const document = await apiService.updateUserPhoto(user, { image })
  store.dispatch(auth.actions.saveDocument(document))
  PendingPhoto.clear()
}
