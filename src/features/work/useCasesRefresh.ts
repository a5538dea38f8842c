import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { cases } from '#/store/slices/cases.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

const update = storeUpdate(cases.actions, 'fetchCases', 'setUserCases')

/** Brings the user's support cases up to date, to one of which the screen can lead. */
export const useCasesRefresh = (isWanted = true) =>
  void useUserLoad(async (tenantId, userId) => {
    if (isWanted) await apiService.fetchCases(tenantId, userId, update)
  }, isWanted)
