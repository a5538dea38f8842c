import dayjs, { type ConfigType, type Dayjs } from 'dayjs'
import { apiService } from '#/api/apiService.ts'
import { quiet } from '#/api/verbs.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { dayRecords, fetchTimesheetList, patchDay, sendDay } from '#/data/timesheets.ts'
import { calendarDay } from '#/i18n/dates.ts'
import { StatusType } from '#/lib/enumerations.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { changed, nextMoment, saveRecord, savesOf, withSaves } from '#/store/knownRecords.ts'

export interface CurrentHours {
  timesheets: Timesheet[]
  /** Today's, and before it that of a night which goes on into today. */
  days: TimesheetDetail[]
  /** Yesterday's, as long as it is open and has no hours: a check-in of last evening still finds its place there. */
  blankYesterday?: TimesheetDetail
}

const isDay = (day: string, date: Dayjs) => calendarDay(day).isSame(date, 'day')

/** Timesheets write the end of a night on the date of its start. */
const lastsIntoToday = ({ startTime, endTime }: TimesheetDetail, today: Dayjs) =>
  Boolean(startTime) && (!endTime || !today.isAfter(endTime) || dayjs(endTime).isBefore(startTime))

const sortDays = (timesheets: Timesheet[], all: TimesheetDetail[], today: Dayjs): CurrentHours => {
  const yesterdays = all.filter(({ weekDay }) => isDay(weekDay, today.subtract(1, 'day')))
  const isOpen = ({ timesheetId, status = StatusType.Open }: TimesheetDetail) =>
    status === StatusType.Open && timesheets.some((one) => one.id === timesheetId && one.status === StatusType.Open)
  return {
    timesheets,
    days: [
      ...yesterdays.filter((day) => lastsIntoToday(day, today)),
      ...all.filter(({ weekDay }) => isDay(weekDay, today)),
    ],
    blankYesterday: yesterdays.find((day) => !day.startTime && !day.endTime && isOpen(day)),
  }
}

/** The running timesheet of an assignment. On its first day, the one before can hold last night. */
const fetchCurrentTimesheets = async (tenantId: number, userId: string, assignmentId: string, today: Dayjs) => {
  const running = (await apiService.fetchCurrentTimesheetForAssignment(tenantId, userId, assignmentId)) as
    | Timesheet
    | null
    | undefined
  if (running && !isDay(running.startDate, today)) return [running]
  const all = await fetchTimesheetList(tenantId, userId).catch(() => [])
  const yesterday = today.subtract(1, 'day')
  const former = all.filter(
    ({ endDate, assignment }) => String(assignment?.id) === assignmentId && isDay(endDate, yesterday),
  )
  return running ? [...former, running] : former
}

/**
 * The days on which the associate can record hours at an assignment on that date, asked for anew on each visit. What the last
 * screen knew of them is there at once.
 */
export const useCurrentHours = (assignmentId: string, isEnabled: boolean, date: ConfigType): Read<CurrentHours> => {
  const today = dayjs(date).startOf('day')
  const timesheets = useOwnRead(
    async (tenantId, userId) => (isEnabled ? fetchCurrentTimesheets(tenantId, userId, assignmentId, today) : []),
    `${assignmentId} ${isEnabled} ${today.valueOf()}`,
    { keptAs: `timesheets at ${assignmentId}` },
  )
  const ids = timesheets.data?.map(({ id }) => id)
  const days = useOwnRead(
    ids &&
      (async (tenantId, userId) => {
        const all = await Promise.all(ids.map((id) => apiService.fetchTimesheetDetails(tenantId, userId, id)))
        return all.flatMap((list, index) => list.map((day) => ({ timesheetId: ids[index], ...day })))
      }),
    ids?.join(),
    { record: dayRecords, keptAs: `hours at ${assignmentId}` },
  )
  const unready = [timesheets, days].find(({ status }) => status !== RequestStatus.success)
  return {
    status: unready?.status ?? RequestStatus.success,
    reload: () => unready?.reload(),
    data: timesheets.data && days.data && sortDays(timesheets.data, days.data, today),
  }
}

/** The caller says what went wrong, and keeps what was typed. */
export const saveCurrentHours = (tenantId: number, userId: string, day: TimesheetDetail) =>
  sendDay(tenantId, userId, day, quiet)

/** Changes a part of a day that was saved before, and leaves the rest as it is by then. */
export const changeCurrentHours = (
  tenantId: number,
  userId: string,
  { id, timesheetId }: TimesheetDetail,
  values: Partial<TimesheetDetail>,
) => {
  const send = async (stay: () => void) => {
    const askedAt = nextMoment()
    const data = await apiService.fetchTimesheetDetails(tenantId, userId, timesheetId!, quiet)
    stay()
    // With all that is still being saved: these values, and a former save that has no answer yet.
    const newest = withSaves({ data, askedAt }, savesOf(dayRecords))?.find((day) => day.id === id)
    if (!newest) throw new Error(`There is no day ${id} any more`)
    return patchDay(tenantId, userId, newest, quiet)
  }
  return saveRecord(dayRecords, send, { id, change: changed(id, values) })
}
