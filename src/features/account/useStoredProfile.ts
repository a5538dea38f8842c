import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import { auth } from '#/store/slices/auth.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

/** The profile that several settings send back whole. It is there since the sign-in, or asked for now. */
export const useStoredProfile = (): Read<UserProfile> => {
  const { userProfile: data, fetchUserProfileStatus: status } = useAppSelector((state) => state.auth)
  const reload = useUserLoad(async (tenantId, userId) => {
    if (store.getState().auth.userProfile) return
    await apiService.fetchUserProfile(
      tenantId,
      userId,
      storeUpdate(auth.actions, 'fetchUserProfileStatus', 'updateUserProfile'),
    )
  })
  return { data, status, reload }
}

/** For the saves that send it: the reply takes its place in the store. */
export const intoStoredProfile = storeUpdate(auth.actions, 'updateUserProfileStatus', 'updateUserProfile')
