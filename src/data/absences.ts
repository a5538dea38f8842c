/*
 * Reads an associate's absence requests and creates, changes or deletes them, all under one record
 * name. A save without an id goes through `saveNew`, together with a way to find the entry in the
 * list. One with an id fetches the request first, builds the body from that reply and sends it
 * through `sendOnce` inside `saveRecord`.
 */
import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { newEntry, newFiles, saveNew, sendOnce } from '#/data/sendOnce.ts'
import { calendarDay } from '#/i18n/dates.ts'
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
        // An empty reply becomes an error, so the form never receives a missing request as a
        // loaded one.
        const found = await apiService.fetchEventRequest(tenantId, userId, id)
        if (!found) throw new Error('There is no such request')
        return found
      }),
    id ?? '',
    { record: name },
  )

/** The stored files of a request. One without files may say so with null. */
export const filesOf = (groups: AbsenceRequest['eventRequestAttachments']) =>
  (groups ?? []).flatMap(({ attachment }) => attachment.urls)

/** `values` are those that the body says. It names the files that stay, of those that the request has by then. */
export const saveAbsence = (
  tenantId: number,
  userId: string,
  id: string | null,
  { bodyFor, values }: { bodyFor: (newest?: AbsenceRequest) => FormData; values: Partial<AbsenceRequest> },
) =>
  id === null
    ? saveNew(name, (extras) => apiService.createEventRequest(tenantId, userId, bodyFor(), extras), {
        sent: values,
        // In this list a request matches by its type and the day it starts on. The time of day
        // plays no part: 08:00 and 17:00 on one date are the same start.
        load: (extras: Extras) => apiService.fetchEventRequests(tenantId, userId, extras),
        find: newEntry(
          (all) => all,
          (one) =>
            one.eventRequestTypeId === values.eventRequestTypeId &&
            calendarDay(one.startDate).isSame(calendarDay(values.startDate), 'day'),
        ),
      })
    : saveRecord(
        name,
        async (stay) => {
          // Fetched inside the callback, when the save runs, and not when the form was opened. The
          // same reply also serves as `before`, so the body and the search for new files start
          // from one state.
          const newest = await apiService.fetchEventRequest(tenantId, userId, id)
          const body = bodyFor(newest)
          // `getAll` gives an empty array when nothing was attached, and `sent` is then false.
          // With a.pdf and b.pdf attached, it is the values followed by those two names.
          const files = body.getAll('attachments') as File[]
          return sendOnce<unknown, AbsenceRequest>(
            `${name} ${id}`,
            stay,
            (extras) => apiService.updateEventRequest(tenantId, userId, id, body, extras),
            {
              sent: files.length > 0 && [values, files.map((file) => file.name)],
              load: () => apiService.fetchEventRequest(tenantId, userId, id),
              before: newest,
              find: newFiles(files, ({ eventRequestAttachments }) => filesOf(eventRequestAttachments)),
            },
          )
        },
        { id, change: changed(id, values) },
      )

export const takeBackAbsence = (tenantId: number, userId: string, id: string) =>
  saveRecord(name, () => apiService.deleteEventRequest(tenantId, userId, id), { id, changeAfter: without(id) })
