import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { SupportCase } from '#/lib/records/case.ts'
import { cases } from '#/store/slices/cases.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppSelector } from '#/store/store.ts'

const fetchCases = (tenantId: number, userId: string) =>
  apiService.fetchCases(tenantId, userId, storeUpdate(cases.actions, 'fetchCases', 'setUserCases'))

/** The user's support cases, asked for on each visit. */
export const useCases = (): Read<SupportCase[]> => {
  const { cases: data, fetchCases: status } = useAppSelector((state) => state.case)
  return { data, status, reload: useUserLoad(fetchCases) }
}

/** For screens that only lead to a case. */
export const useCasesRefresh = (isWanted = true) =>
  void useUserLoad(async (tenantId, userId) => isWanted && fetchCases(tenantId, userId), isWanted)

/** One case, or null where the user has none of that number. It is asked for only when the list hasn't brought it. */
export const useCase = (caseNumber: string) => {
  const isIt = (one: SupportCase) => one.caseNumber === caseNumber
  const held = useAppSelector((state) => state.case.cases.find(isIt))
  const read = useOwnRead(async (tenantId, userId) => {
    if (held) return held
    const { cases: found = [] } = await fetchCases(tenantId, userId)
    return found.find(isIt) ?? null
  }, caseNumber)
  return { ...read, data: held ?? read.data }
}
