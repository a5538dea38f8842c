import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { AbsenceRequest, AbsenceValues } from '#/lib/records/absence.ts'
import { changed, saveRecord, without } from '#/store/knownRecords.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { absence } from '#/store/slices/absence.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const name = 'absences'

const fetchAbsences = (tenantId: number, userId: string) =>
  apiService.fetchEventRequests(tenantId, userId, storeUpdate(absence.actions, 'fetchRequestsStatus', 'setRequests'))

/** The absences that the associate has asked for. What the last visit has brought is there at once. */
export const useAbsences = (): Read<AbsenceRequest[]> => {
  const { requests: data, fetchRequestsStatus: status } = useAppSelector((state) => state.absence)
  return { data, status, reload: useUserLoad(fetchAbsences, { record: name }) }
}

/** For the form: forgets what was typed and picked for another request. The list stays on show. */
export const startRequest = () => {
  const { requests } = store.getState().absence
  PendingDocuments.clearDocuments()
  store.dispatch(absence.actions.wipeOut())
  store.dispatch(absence.actions.setRequests(requests))
}

/** One request, for the form that changes it. */
export const useAbsence = (id: string | null) =>
  useOwnRead(
    id !== null &&
      (async (tenantId, userId) => {
        const found = await apiService.fetchEventRequest(tenantId, userId, id)
        if (!found) throw new Error('There is no such request')
        return found
      }),
    id ?? '',
    { record: name },
  )

/** `values` are those that the body says. */
export const saveAbsence = (
  tenantId: number,
  userId: string,
  id: string | null,
  { body, values }: { body: FormData; values: AbsenceValues },
) =>
  id === null
    ? saveRecord(name, () => apiService.createEventRequest(tenantId, userId, body))
    : saveRecord(name, () => apiService.updateEventRequest(tenantId, userId, id, body), {
        id,
        change: changed(id, values),
      })

export const takeBackAbsence = async (tenantId: number, userId: string, id: string) => {
  await saveRecord(name, () => apiService.deleteEventRequest(tenantId, userId, id), { id, changeAfter: without(id) })
  store.dispatch(absence.actions.removeRequest(id))
}
