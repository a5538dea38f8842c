import { useRef, useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { convertDayForDisplay, convertDayForSending } from '#/features/work/workTime.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import { useSession } from '#/store/session.ts'

type Days = Partial<Record<string, TimesheetDetail>>

/** The days of a loaded timesheet as its associate sees them, and what saves one of them behind the open page. */
export const useTimesheetDays = (timesheet: Timesheet | null | undefined) => {
  const [tenantId, userId] = useSession()
  const asUser = useAsUser()
  const zone = timesheet?.assignment?.timezone
  const days = useRead(
    timesheet &&
      tenantId &&
      userId &&
      (async () => {
        const received = await apiService.fetchTimesheetDetails(tenantId, userId, timesheet.id)
        return (received ?? []).map((day) => convertDayForDisplay(day, zone))
      }),
    `${tenantId} ${userId} ${timesheet?.id}`,
  )

  /** The last update of each day that is on its way, and the day as the backend has it. */
  const updates = useRef(new Map<string, { ending: Promise<unknown>; stored: TimesheetDetail }>())
  /** What was typed for a day and couldn't be saved. */
  const [refused, setRefused] = useState<Days>({})

  const show = (day: TimesheetDetail) => days.set((all) => all.map((one) => (one.id === day.id ? day : one)))

  /** The day is shown as saved at once, and as it was again when that fails. Two updates of a day go out one by one. */
  const update = (day: TimesheetDetail) => {
    const former = updates.current.get(day.id)
    const running = { stored: former?.stored ?? days.data!.find(({ id }) => id === day.id)!, ending: Promise.resolve() }
    const isLast = () => updates.current.get(day.id) === running
    const send = async () => {
      await former?.ending.catch(() => undefined)
      if (former) running.stored = former.stored
      try {
        const sent = convertDayForSending(day, zone)
        await asUser((tenant, user) =>
          apiService.updateTimesheetDetails({
            ...sent,
            tenantId: sent.tenantId ?? tenant,
            userId: sent.userId ?? user,
          }),
        )
        running.stored = day
      } catch (error) {
        if (isLast()) {
          show(running.stored)
          setRefused((held) => ({ ...held, [day.id]: { ...day, status: running.stored.status } }))
        }
        throw error
      } finally {
        if (isLast()) updates.current.delete(day.id)
      }
    }
    show(day)
    setRefused((held) => ({ ...held, [day.id]: undefined }))
    updates.current.set(day.id, running)
    running.ending = send()
    // The client has told the user.
    running.ending.catch(() => undefined)
  }

  return {
    days,
    update,
    /** The day as its editor shows it: with what was typed when it couldn't be saved. */
    draftOf: (day: TimesheetDetail) => refused[day.id] ?? day,
    /** Resolves when no day is on its way any more; rejects when one couldn't be saved. */
    allSaved: () => Promise.all([...updates.current.values()].map(({ ending }) => ending)),
  }
}
