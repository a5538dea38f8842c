import dayjs from 'dayjs'
import { apiService } from '#/api/apiService.ts'
import { quiet } from '#/api/verbs.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { dayRecords, fetchTimesheetList, saveDay } from '#/data/timesheets.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'

export interface CurrentHours {
  timesheets: Timesheet[]
  /** Today's, and before it that of a night shift which has no end yet. */
  days: TimesheetDetail[]
}

const isDay = (day: string | undefined, daysAgo: number) =>
  Boolean(day) && dayjs().subtract(daysAgo, 'days').isSame(day, 'day')

const isCurrent = ({ weekDay, startTime, endTime }: TimesheetDetail) =>
  isDay(weekDay, 0) || (isDay(weekDay, 1) && Boolean(startTime) && !endTime)

/** The running timesheet of an assignment. On its first day, the one before can hold the night that is just ending. */
const fetchCurrentTimesheets = async (tenantId: number, userId: string, assignmentId: string) => {
  const running = (await apiService.fetchCurrentTimesheetForAssignment(tenantId, userId, assignmentId)) as
    | Timesheet
    | null
    | undefined
  if (running && !isDay(running.startDate, 0)) return [running]
  const all = await fetchTimesheetList(tenantId, userId).catch(() => [])
  const former = all.filter(({ endDate, assignment }) => String(assignment?.id) === assignmentId && isDay(endDate, 1))
  return running ? [...former, running] : former
}

/**
 * The days on which the associate can record hours at an assignment now, asked for anew on each visit. What the last screen
 * knew of them is there at once.
 */
export const useCurrentHours = (assignmentId: string, isEnabled = false): Read<CurrentHours> => {
  const timesheets = useOwnRead(
    async (tenantId, userId) => (isEnabled ? fetchCurrentTimesheets(tenantId, userId, assignmentId) : []),
    `${assignmentId} ${isEnabled}`,
    { keptAs: `timesheets at ${assignmentId}` },
  )
  const ids = timesheets.data?.map(({ id }) => id)
  const days = useOwnRead(
    ids &&
      (async (tenantId, userId) => {
        const all = await Promise.all(ids.map((id) => apiService.fetchTimesheetDetails(tenantId, userId, id)))
        return all.flatMap((list, index) => list.filter(isCurrent).map((day) => ({ timesheetId: ids[index], ...day })))
      }),
    ids?.join(),
    { record: dayRecords, keptAs: `hours at ${assignmentId}` },
  )
  const unready = [timesheets, days].find(({ status }) => status !== RequestStatus.success)
  return {
    status: unready?.status ?? RequestStatus.success,
    reload: () => unready?.reload(),
    data: timesheets.data && days.data && { timesheets: timesheets.data, days: days.data },
  }
}

/** The caller says what went wrong. */
export const saveCurrentHours = (
  tenantId: number,
  userId: string,
  day: TimesheetDetail,
  places: Promise<Partial<TimesheetDetail>>,
) => saveDay(tenantId, userId, day, quiet, places)
