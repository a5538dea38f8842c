import { useMemo, useRef, useState } from 'react'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { saveDay, useDays, whenDaysAreSaved } from '#/data/timesheets.ts'
import { convertDayForDisplay, convertDayForSending } from '#/features/work/workTime.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'

type Days = Partial<Record<string, TimesheetDetail>>

/** The days of a loaded timesheet as its associate sees them, and what saves one of them behind the open page. */
export const useTimesheetDays = (timesheet: Timesheet | null | undefined) => {
  const asUser = useAsUser()
  const zone = timesheet?.assignment?.timezone
  const { data, ...read } = useDays(timesheet?.id)
  const days = useMemo(() => data?.map((day) => convertDayForDisplay(day, zone)), [data, zone])

  /** What was typed last for each day. */
  const typed = useRef<Days>({})
  /** … and couldn't be saved. */
  const [refused, setRefused] = useState<Days>({})

  /** The day is shown as saved at once, and as it was again when that fails. */
  const update = (day: TimesheetDetail) => {
    const status = days?.find(({ id }) => id === day.id)?.status
    const note = (unsaved?: TimesheetDetail) => setRefused((held) => ({ ...held, [day.id]: unsaved }))
    typed.current[day.id] = day
    note()
    // The client tells the user of a failure.
    asUser((tenantId, userId) => saveDay(tenantId, userId, convertDayForSending(day, zone))).catch(() => {
      if (typed.current[day.id] === day) note({ ...day, status })
    })
  }

  return {
    days: { ...read, data: days },
    update,
    /** The day as its editor shows it: with what was typed when it couldn't be saved. */
    draftOf: (day: TimesheetDetail) => refused[day.id] ?? day,
    allSaved: () => whenDaysAreSaved(days ?? []),
  }
}
