import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { cases } from '#/store/slices/cases.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

const update = storeUpdate(cases.actions, 'fetchCases', 'setUserCases')

/** Brings the user's support cases up to date, one of which the screen can lead to. */
export const useCasesRefresh = (cause?: unknown) =>
  void useUserLoad((tenantId, userId) => apiService.fetchCases(tenantId, userId, update), cause)
