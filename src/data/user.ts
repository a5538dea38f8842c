import { apiService } from '#/api/apiService.ts'
import { auth } from '#/store/slices/auth.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

/** The user's own record follows some changes of the profile. */
export const refreshUser = (tenantId: number, userId: string) =>
  apiService.fetchUser(tenantId, userId, storeUpdate(auth.actions, 'fetchUserStatus', 'updateUser'))

/** Whether the branch knows that the associate is free; the user's record holds it. */
export const refreshAvailableForWork = (tenantId: number, userId: string) =>
  apiService.fetchAvailability(
    tenantId,
    userId,
    storeUpdate(auth.actions, 'userAvailableForWorkStatus', 'updateUserAvailableForWork'),
  )
