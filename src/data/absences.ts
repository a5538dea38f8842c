import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { AbsenceRequest } from '#/lib/records/absence.ts'
import { changed, saveRecord, without } from '#/store/knownRecords.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { absence } from '#/store/slices/absence.ts'
import { store } from '#/store/store.ts'

const name = 'absences'

/** The absences that the associate has asked for. */
export const useAbsences = () => useKeptRead(apiService.fetchEventRequests, name)

/** For the form: forgets what was typed and picked for another request, or for the one of this form alone. */
export const startRequest = (form?: string) => {
  PendingDocuments.clearDocuments(form)
  store.dispatch(absence.actions.wipeOut())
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
  { body, values }: { body: FormData; values: Partial<AbsenceRequest> },
) =>
  id === null
    ? saveRecord(name, () => apiService.createEventRequest(tenantId, userId, body))
    : saveRecord(name, () => apiService.updateEventRequest(tenantId, userId, id, body), {
        id,
        change: changed(id, values),
      })

export const takeBackAbsence = (tenantId: number, userId: string, id: string) =>
  saveRecord(name, () => apiService.deleteEventRequest(tenantId, userId, id), { id, changeAfter: without(id) })
