import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { calendarDay, formatDate } from '#/i18n/dates.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import { wait } from '#/lib/wait.ts'
import { changed, saveRecord, savesOf, unsavedEntry, whenSaved } from '#/store/knownRecords.ts'

const name = 'timesheets'
/** The days of all timesheets: hours are recorded at the assignment, too. */
export const dayRecords = 'timesheet-days'

/** A tenant with an outside service answers with its address. */
export const fetchTimesheetList = async (tenantId: number, userId: string) => {
  const timesheets = await apiService.fetchTimesheets(tenantId, userId)
  return Array.isArray(timesheets) ? timesheets : []
}

/** Who has no assignment has no timesheet either. */
const fetchTimesheets = async (tenantId: number, userId: string) => {
  const assignments = await apiService.fetchAssignments(tenantId, userId)
  return assignments?.length ? fetchTimesheetList(tenantId, userId) : []
}

export const useTimesheets = () => useKeptRead(fetchTimesheets, name)

export const useTimesheet = (id: string) =>
  useOwnRead((tenantId, userId) => apiService.fetchTimesheet(tenantId, userId, id), id, { record: name })

/** It shows at once as it will be, and goes out after its days: the approver must get each as it was saved. */
export const saveTimesheet = (timesheet: Timesheet & { tenantId: number; userId: string }, days?: Promise<unknown>) => {
  const { id } = timesheet
  const send = async (stay: () => void) => {
    await days
    stay()
    return apiService.updateTimesheet(timesheet)
  }
  return saveRecord(name, send, { id, change: changed(id, timesheet) })
}

export const fetchDays = apiService.fetchTimesheetDetails

export const useDays = (timesheetId?: string) =>
  useOwnRead(
    timesheetId !== undefined && ((tenantId, userId) => fetchDays(tenantId, userId, timesheetId)),
    timesheetId,
    { record: dayRecords },
  )

interface DaySaving {
  entry?: TimesheetDetail
  patience?: number
}

/** The backend keeps the day as it is sent: whole. */
export const patchDay = (tenantId: number, userId: string, day: TimesheetDetail, extras: Extras) =>
  apiService.updateTimesheetDetails(
    { ...day, tenantId: day.tenantId ?? tenantId, userId: day.userId ?? userId },
    extras,
  )

export const sendDay = (
  tenantId: number,
  userId: string,
  day: TimesheetDetail,
  extras: Extras,
  saving: DaySaving = {},
) => {
  const { id } = day
  const send = () => patchDay(tenantId, userId, day, extras)
  return saveRecord(dayRecords, send, { id, change: changed(id, day), ...saving })
}

/** A failure is told with the day's name. What was typed stays known to `unsavedDay`. */
export const saveDay = (tenantId: number, userId: string, day: TimesheetDetail, saving?: DaySaving) => {
  const toast = { title: 'common:error.overlapping', message: formatDate(calendarDay(day.weekDay), 'dddd DD MMMM') }
  return sendDay(tenantId, userId, day, { onErrorToast: async () => toast }, { entry: day, ...saving })
}

/** What was typed for a day, until it is saved. */
export const unsavedDay = ({ id }: TimesheetDetail) => unsavedEntry(dayRecords, id) as TimesheetDetail | undefined

/** The same once it is clear that it couldn't be saved. */
export const refusedDay = (day: TimesheetDetail) => {
  const last = savesOf(dayRecords).findLast(({ id }) => id === day.id)
  return last && last.endedAt < Infinity ? unsavedDay(day) : undefined
}

/** A save that sends nothing: what the backend has counts again, and is asked for. */
export const forgetUnsavedDay = ({ id }: TimesheetDetail) => saveRecord(dayRecords, async () => undefined, { id })

/**
 * Resolves when none of the days is on its way any more, or when an answer stays out for as long as other saves wait for a
 * former one; rejects when one can't be saved.
 */
export const whenDaysAreSaved = (days: TimesheetDetail[]) => {
  const ids = days.map(({ id }) => id)
  return Promise.race([whenSaved(dayRecords, ids), wait(10_000)])
}
