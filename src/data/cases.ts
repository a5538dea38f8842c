import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { refreshProfile } from '#/data/profile.ts'
import type { NewCase, SupportCase } from '#/lib/records/case.ts'
import { saveRecord } from '#/store/knownRecords.ts'
import { cases } from '#/store/slices/cases.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppSelector } from '#/store/store.ts'

const name = 'cases'
const commentsOf = (caseNumber: string) => `comments ${caseNumber}`

const fetchCases = (tenantId: number, userId: string) =>
  apiService.fetchCases(tenantId, userId, storeUpdate(cases.actions, 'fetchCases', 'setUserCases'))

/** The user's support cases, asked for on each visit. */
export const useCases = (): Read<SupportCase[]> => {
  const { cases: data, fetchCases: status } = useAppSelector((state) => state.case)
  return { data, status, reload: useUserLoad(fetchCases, { record: name }) }
}

/** For screens that only lead to a case. */
export const useCasesRefresh = (isWanted = true) =>
  void useUserLoad(async (tenantId, userId) => isWanted && fetchCases(tenantId, userId), { cause: isWanted })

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

export const useCaseComments = (caseNumber: string) =>
  useKeptRead(
    async (tenantId, userId) => (await apiService.getAllCaseComments(tenantId, userId, caseNumber)) ?? [],
    commentsOf(caseNumber),
  )

export const createCase = async (tenantId: number, userId: string, form: NewCase & { attachment?: File }) => {
  await saveRecord(name, () => apiService.createCase(tenantId, userId, form))
  // The file is now a document of the user, which the stored profile must know before it is sent back whole.
  if (form.attachment) refreshProfile().catch(() => undefined)
}

export const setCaseStatus = (tenantId: number, userId: string, caseNumber: string, caseStatus: string) =>
  saveRecord(name, () => apiService.updateCase(tenantId, userId, caseNumber, { caseStatus }), { id: caseNumber })

export const addCaseComment = (tenantId: number, userId: string, caseNumber: string, comment: string) =>
  saveRecord(commentsOf(caseNumber), () => apiService.addCaseComment(tenantId, userId, caseNumber, { comment }))
