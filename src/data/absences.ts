import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { AbsenceRequest } from '#/lib/records/absence.ts'
import { changed, saveRecord, without } from '#/store/knownRecords.ts'

const name = 'absences'

/** The absences that the associate has asked for. */
export const useAbsences = () => useKeptRead(apiService.fetchEventRequests, name)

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

/** `values` are those that the body says. It names the files that stay, of those that the request has by then. */
export const saveAbsence = (
  tenantId: number,
  userId: string,
  id: string | null,
  { bodyFor, values }: { bodyFor: (newest?: AbsenceRequest) => FormData; values: Partial<AbsenceRequest> },
) =>
  id === null
    ? saveRecord(name, () => apiService.createEventRequest(tenantId, userId, bodyFor()))
    : saveRecord(
        name,
        async () => {
          const newest = await apiService.fetchEventRequest(tenantId, userId, id)
          return apiService.updateEventRequest(tenantId, userId, id, bodyFor(newest))
        },
        { id, change: changed(id, values) },
      )

export const takeBackAbsence = (tenantId: number, userId: string, id: string) =>
  saveRecord(name, () => apiService.deleteEventRequest(tenantId, userId, id), { id, changeAfter: without(id) })
