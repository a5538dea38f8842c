import dayjs from 'dayjs'
import { useEffect } from 'react'
import { apiService } from '#/api/apiService.ts'
import { quiet } from '#/api/verbs.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'
import { assignment, type CurrentTimesheet } from '#/store/slices/assignment.ts'
import { store, useAppSelector } from '#/store/store.ts'

/**
 * The timesheet in which the associate records today's hours at an assignment, asked for anew on each visit. What the last
 * screen knew of it, saved times included, is there at once. No data with success: there is no such timesheet.
 */
export const useCurrentTimesheet = (assignmentId: string, isEnabled = false): Read<CurrentTimesheet> => {
  const stored = useAppSelector((state) => state.assignment.assignmentCurrentTimesheet)
  const { data, ...read } = useOwnRead(async (tenantId, userId): Promise<CurrentTimesheet | null> => {
    if (!isEnabled) return null
    const timesheet = await apiService.fetchCurrentTimesheetForAssignment(tenantId, userId, assignmentId)
    if (!timesheet) return null
    const days = await apiService.fetchTimesheetDetails(tenantId, userId, timesheet.id)
    return {
      assignmentId,
      timesheet,
      days: (days ?? []).filter(({ weekDay }) => weekDay && dayjs().isSame(weekDay, 'day')),
    }
  }, `${assignmentId} ${isEnabled}`)

  // Not with the reply itself: that can come when the associate has gone on to another assignment or saved a time.
  useEffect(() => {
    if (data) store.dispatch(assignment.actions.setAssignmentCurrentTimesheet(data))
  }, [data])

  return { ...read, data: stored?.assignmentId === assignmentId ? stored : data }
}

/** The caller says what went wrong. */
export const saveTodaysHours = async (tenantId: number, userId: string, day: TimesheetDetail) => {
  const owner = { tenantId: day.tenantId ?? tenantId, userId: day.userId ?? userId }
  const saved = await apiService.updateTimesheetDetails({ ...day, ...owner }, quiet)
  store.dispatch(assignment.actions.setCurrentTimesheetDay({ ...day, ...saved }))
}
