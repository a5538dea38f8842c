import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { SupportCase } from '#/lib/records/case.ts'
import { cases as slice } from '#/store/slices/cases.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppSelector } from '#/store/store.ts'

const fetchCases = (tenantId: number, userId: string) =>
  apiService.fetchCases(tenantId, userId, storeUpdate(slice.actions, 'fetchCases', 'setUserCases'))

/** The user's cases, asked for on each visit. */
export const useCases = (): Read<SupportCase[]> => {
  const { cases, fetchCases: status } = useAppSelector((state) => state.case)
  return { data: cases, status, reload: useUserLoad(fetchCases) }
}

/** One case, or null where the user has none of that number. It is asked for only when the list hasn't brought it. */
export const useCase = (caseNumber: string) => {
  const isIt = (one: SupportCase) => one.caseNumber === caseNumber
  const held = useAppSelector((state) => state.case.cases.find(isIt))
  const read = useOwnRead(async (tenantId, userId) => {
    if (held) return held
    const { cases = [] } = await fetchCases(tenantId, userId)
    return cases.find(isIt) ?? null
  }, caseNumber)
  return { ...read, data: held ?? read.data }
}

type Category = 'caseType' | 'caseReason' | 'caseStatus'

/** The texts of the categories: of a case's own, and of all that there are. */
export const useCaseLabels = () => {
  const { t } = useTranslation('case')
  const categories = useAppSelector((state) => state.case)
  const labelOf = (category: Category, key: string) => {
    const text = categories[category][key]
    return text ? t(text) : ''
  }
  const optionsOf = (category: Category) =>
    Object.keys(categories[category]).map((value) => ({ value, label: labelOf(category, value) }))
  return { labelOf, optionsOf }
}
