import { apiService } from '#/api/apiService.ts'
import { trackErrorTrace } from '#/api/errorReporting.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import { auth } from '#/store/slices/auth.ts'
import { store, useAppSelector } from '#/store/store.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

/** The profile that the store holds since the sign-in, with all saves since. Should it be missing there, it is read. */
export const useStoredProfile = (): Read<UserProfile> => {
  const { userProfile, fetchUserProfileStatus } = useAppSelector((state) => state.auth)
  const reload = useUserLoad(async (tenantId, userId) => {
    if (store.getState().auth.userProfile) return
    const update = storeUpdate(auth.actions, 'fetchUserProfileStatus', 'updateUserProfile')
    const found = await apiService.fetchUserProfile(tenantId, userId, update)
    if (!(found as unknown)) trackErrorTrace('No user profile found!')
  })
  return { data: userProfile, status: fetchUserProfileStatus, reload }
}
