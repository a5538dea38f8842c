import { useMemo } from 'react'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { fetchDays, refusedDay, saveDay, unsavedDay, useDays, whenDaysAreSaved } from '#/data/timesheets.ts'
import { readHours } from '#/features/work/timesheets/dayHours.ts'
import { mayOpenDay } from '#/features/work/timesheets/timesheetFacts.ts'
import { convertDayForDisplay, convertDayForSending } from '#/features/work/workTime.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'

/** The days of a loaded timesheet as its associate sees them, and what saves one of them behind the open page. */
export const useTimesheetDays = (timesheet: Timesheet | null | undefined) => {
  const asUser = useAsUser()
  const zone = timesheet?.assignment?.timezone
  const { data, ...read } = useDays(timesheet?.id)
  const days = useMemo(() => data?.map((day) => convertDayForDisplay(day, zone)), [data, zone])
  const send = (day: TimesheetDetail, patience?: number) =>
    asUser((tenantId, userId) => saveDay(tenantId, userId, day, { patience }))
  /** What its user may no longer change, such as an approved day, stays as the backend has it. */
  const isOpen = (day: TimesheetDetail) => Boolean(timesheet && mayOpenDay(timesheet, day))

  return {
    days: { ...read, data: days },
    /** The day is shown as saved at once. The user is told of a failure. */
    update: (day: TimesheetDetail) => {
      const former = data?.find(({ id }) => id === day.id)
      send(convertDayForSending(day, zone, former)).catch(() => undefined)
    },
    /** What was typed for a day and couldn't be saved. */
    refused: (day: TimesheetDetail) => {
      const typed = isOpen(day) && refusedDay(day)
      if (!typed) return undefined
      const draft = convertDayForDisplay(typed, zone)
      // Where the backend has the same, only its answer was lost.
      const isThere = draft.status === day.status && JSON.stringify(readHours(draft)) === JSON.stringify(readHours(day))
      return isThere ? undefined : { ...draft, status: day.status }
    },
    /** What isn't saved yet is sent once more. */
    saveAll: async () => {
      const all = data ?? []
      await whenDaysAreSaved(all)
      if (!timesheet || !all.some(unsavedDay)) return
      // An answer may be lost, and the approver may have been there since.
      const newest = await asUser((tenantId, userId) => fetchDays(tenantId, userId, timesheet.id))
      const unsaved = newest.filter(isOpen).flatMap((day) => unsavedDay(day) ?? [])
      await Promise.all(unsaved.map((day) => send(day, 0)))
    },
  }
}
