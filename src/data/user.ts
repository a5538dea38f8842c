import { apiService } from '#/api/apiService.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { auth } from '#/store/slices/auth.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

/** The user's own record follows some changes of the profile. */
export const refreshUser = (tenantId: number, userId: string) =>
  apiService.fetchUser(tenantId, userId, storeUpdate(auth.actions, 'fetchUserStatus', 'updateUser'))

/** For forms that need the user's address: a new one may have been confirmed on another device. */
export const useNewestUser = () => useOwnRead(refreshUser)

/** Whether the branch knows that the associate is free; the user's record holds it. */
export const refreshAvailableForWork = (tenantId: number, userId: string) =>
  apiService.fetchAvailability(
    tenantId,
    userId,
    storeUpdate(auth.actions, 'userAvailableForWorkStatus', 'updateUserAvailableForWork'),
  )
