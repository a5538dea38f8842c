import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { useHeldRecord } from '#/data/useHeldRecord.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { changed, saveRecord } from '#/store/knownRecords.ts'
import { assignment } from '#/store/slices/assignment.ts'
import { hasIntervalElapsed, storeTimestamp } from '#/store/storage.ts'
import { workplace } from '#/store/slices/workplace.ts'
import { type StoreUpdate, storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const { setStatus, setCurrentAssignment } = assignment.actions
const name = 'assignments'
const status = () => store.getState().assignment.fetchAssignmentsStatus

export const fetchAssignments = (tenantId: number, userId: string) =>
  apiService.fetchAssignments(
    tenantId,
    userId,
    storeUpdate(assignment.actions, 'fetchAssignmentsStatus', 'setAssignments'),
  )

/** Asks for the list once in half an hour. */
export const fetchOldAssignments = async (tenantId: number, userId: string) => {
  if (status() === RequestStatus.success && !hasIntervalElapsed('myAssignmentsApi', 'minutes', 30)) return
  await fetchAssignments(tenantId, userId)
  storeTimestamp('myAssignmentsApi')
}

/** Asks for the list when there is none yet. After a failure the next visit asks again. */
export const fetchMissingAssignments = async (tenantId: number, userId: string) => {
  if (status() === RequestStatus.success || status() === RequestStatus.pending) return
  try {
    await fetchAssignments(tenantId, userId)
  } catch (error) {
    store.dispatch(setStatus({ name: 'fetchAssignmentsStatus', value: RequestStatus.none }))
    throw error
  }
}

/** The associate's assignments, which home and two lists show. Each visit asks for them, unless `load` knows better. */
export const useAssignments = (
  load: (tenantId: number, userId: string) => Promise<unknown> = fetchAssignments,
): Read<Assignment[]> => {
  const { assignments: data, fetchAssignmentsStatus } = useAppSelector((state) => state.assignment)
  return { data, status: fetchAssignmentsStatus, reload: useUserLoad(load, { record: name }) }
}

/** Whoever opens an assignment from a list hands it over: its screens needn't ask for it. */
export const holdAssignment = (opened: Assignment) => store.dispatch(setCurrentAssignment(opened))

export const useAssignment = (id = '') =>
  useHeldRecord<Assignment>(
    name,
    id,
    useAppSelector((state) => state.assignment.currentAssignment),
    (tenantId, userId) =>
      apiService.fetchAssignment(
        tenantId,
        userId,
        id,
        storeUpdate(assignment.actions, 'fetchAssignmentStatus', 'setCurrentAssignment'),
      ),
  )

const boardings = {
  onboarding: [apiService.confirmAssignmentOnboarding, { onboardingInstructionConfirmed: true }],
  offboarding: [apiService.confirmAssignmentOffboarding, { offboardingInstructionConfirmed: true }],
} as const

/** The associate has read what to know before the first day, or after the last one. */
export const confirmBoarding = async (
  tenantId: number,
  userId: string,
  opened: Assignment,
  boarding: keyof typeof boardings,
) => {
  const { id } = opened
  const [confirm, confirmation] = boardings[boarding]
  await saveRecord(name, () => confirm(tenantId, userId, id), { id, change: changed(id, confirmation) })
  holdAssignment({ ...opened, ...confirmation })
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
