import { useMemo } from 'react'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { saveDay, unsavedDay, useDays, whenDaysAreSaved } from '#/data/timesheets.ts'
import { convertDayForDisplay, convertDayForSending } from '#/features/work/workTime.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'

/** The days of a loaded timesheet as its associate sees them, and what saves one of them behind the open page. */
export const useTimesheetDays = (timesheet: Timesheet | null | undefined) => {
  const asUser = useAsUser()
  const zone = timesheet?.assignment?.timezone
  const { data, ...read } = useDays(timesheet?.id)
  const days = useMemo(() => data?.map((day) => convertDayForDisplay(day, zone)), [data, zone])
  const send = (day: TimesheetDetail) => asUser((tenantId, userId) => saveDay(tenantId, userId, day))

  return {
    days: { ...read, data: days },
    /** The day is shown as saved at once. The client tells the user of a failure. */
    update: (day: TimesheetDetail) => void send(convertDayForSending(day, zone)).catch(() => undefined),
    /** The day with what was typed for it last. Where that couldn't be saved it stands as it did before. */
    draftOf: (day: TimesheetDetail) => {
      const typed = unsavedDay(day)
      return typed ? { ...convertDayForDisplay(typed, zone), status: day.status } : day
    },
    /** What couldn't be saved is sent once more. */
    saveAll: async (all: TimesheetDetail[]) => {
      await whenDaysAreSaved(all)
      await Promise.all(all.flatMap((day) => unsavedDay(day) ?? []).map(send))
    },
  }
}
