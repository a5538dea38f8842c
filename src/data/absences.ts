import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { AbsenceRequest } from '#/lib/records/absence.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { absence } from '#/store/slices/absence.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const fetchAbsences = (tenantId: number, userId: string) =>
  apiService.fetchEventRequests(tenantId, userId, storeUpdate(absence.actions, 'fetchRequestsStatus', 'setRequests'))

/** The absences that the associate has asked for. What the last visit has brought is there at once. */
export const useAbsences = (): Read<AbsenceRequest[]> => {
  const { requests: data, fetchRequestsStatus: status } = useAppSelector((state) => state.absence)
  return { data, status, reload: useUserLoad(fetchAbsences) }
}

/** For the form: forgets what was typed and picked for another request. The list stays on show. */
export const startRequest = () => {
  const { requests } = store.getState().absence
  PendingDocuments.clearDocuments()
  store.dispatch(absence.actions.wipeOut())
  store.dispatch(absence.actions.setRequests(requests))
}

export const takeBackAbsence = async (tenantId: number, userId: string, id: string) => {
  await apiService.deleteEventRequest(tenantId, userId, id)
  store.dispatch(absence.actions.removeRequest(id))
}
