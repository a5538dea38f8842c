import { apiService } from '#/api/apiService.ts'
import { trackErrorTrace } from '#/api/errorReporting.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import { auth } from '#/store/slices/auth.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

/**
 * The profile that the store holds since the sign-in, with all saves since; several screens send it back whole. Should it
 * be missing there, it is asked for now.
 */
export const useStoredProfile = (): Read<UserProfile> => {
  const { userProfile: data, fetchUserProfileStatus: status } = useAppSelector((state) => state.auth)
  const reload = useUserLoad(async (tenantId, userId) => {
    if (store.getState().auth.userProfile) return
    const found: unknown = await apiService.fetchUserProfile(
      tenantId,
      userId,
      storeUpdate(auth.actions, 'fetchUserProfileStatus', 'updateUserProfile'),
    )
    if (!found) trackErrorTrace('No user profile found!')
  })
  return { data, status, reload }
}

/** For the saves that send it: the reply takes its place in the store. */
export const intoStoredProfile = storeUpdate(auth.actions, 'updateUserProfileStatus', 'updateUserProfile')
