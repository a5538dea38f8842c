import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { holdRecord, useHeldRecord } from '#/data/useHeldRecord.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { changed, lastReplies, saveRecord } from '#/store/knownRecords.ts'
import { hasIntervalElapsed, storeTimestamp } from '#/store/storage.ts'
import { workplace } from '#/store/slices/workplace.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const name = 'assignments'

/** The associate's assignments, which home, two lists and the absences show. */
export const useAssignments = (isWanted = true) => useKeptRead(isWanted && apiService.fetchAssignments, name)

/** Asks for them only where nothing is known of them. */
export const useKnownAssignments = () => useAssignments(!lastReplies.has(name))

/** Asks for them once in half an hour. */
export const useRecentAssignments = () => {
  const isOld = !lastReplies.has(name) || hasIntervalElapsed('myAssignmentsApi', 'minutes', 30)
  const load = async (tenantId: number, userId: string) => {
    const found = await apiService.fetchAssignments(tenantId, userId)
    storeTimestamp('myAssignmentsApi')
    return found
  }
  return useKeptRead(isOld && load, name)
}

export const holdAssignment = (opened: Assignment) => holdRecord(name, opened)

export const useAssignment = (id = '') =>
  useHeldRecord<Assignment>(name, id, (tenantId, userId) => apiService.fetchAssignment(tenantId, userId, id))

const boardings = {
  onboarding: [apiService.confirmAssignmentOnboarding, { onboardingInstructionConfirmed: true }],
  offboarding: [apiService.confirmAssignmentOffboarding, { offboardingInstructionConfirmed: true }],
} as const

/** The associate has read what to know before the first day, or after the last one. */
export const confirmBoarding = (tenantId: number, userId: string, id: string, boarding: keyof typeof boardings) => {
  const [confirm, confirmation] = boardings[boarding]
  return saveRecord(name, () => confirm(tenantId, userId, id), {
    id: `${boarding} ${id}`,
    change: changed(id, confirmation),
  })
}

/** The slice keeps its status together with the workplace's id. */
const intoWorkplace = (workplaceId: string): StoreUpdate => ({
  dispatch: store.dispatch,
  setStatusAction: ({ value }) => workplace.actions.setStatus({ value, workplaceId }),
  setStatusName: 'fetchAssignmentsStatus',
  dataUpdateAction: (found: Assignment[] | null) => workplace.actions.setAssignments(found ?? []),
})

export const fetchWorkplaceAssignments = (tenantId: number, userId: string, workplaceId: string) =>
  apiService.fetchAssignmentsByWorkplaceId(tenantId, userId, workplaceId, intoWorkplace(workplaceId))

/** The user's assignments at a workplace, once they are known. */
export const useWorkplaceAssignments = (workplaceId: string) => {
  const held = useAppSelector((state) => state.workplace)
  const isKnown = held.workplaceId === workplaceId && held.fetchAssignmentsStatus === RequestStatus.success
  return isKnown ? held.assignments : undefined
}
