import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation, useParams } from 'react-router'
import { orOnceMore } from '#/api/apiError.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { changeCurrentHours, type CurrentHours, saveCurrentHours, useCurrentHours } from '#/data/currentTimesheet.ts'
import { CheckInHoursForm } from '#/features/work/check-in/CheckInHoursForm.tsx'
import { noHours } from '#/features/work/check-in/checkInHours.ts'
import { placesOf, useDevicePosition, withPlaces } from '#/features/work/check-in/positions.ts'
import { useCheckInConfig, useTimesheetsConfig } from '#/features/work/workConfig.ts'
import { calendarDay, formatDate } from '#/i18n/dates.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { wait } from '#/lib/wait.ts'
import { showErrorToast } from '#/store/toasts.ts'

/** Records when work, or a break, began and ended on a day. */
export function CheckInHoursScreen() {
  // Some of the form's texts belong to the timesheets.
  useTranslation(['check-in', 'timesheet-details', 'common'])
  const { assignmentId = '', timesheetId: dayId } = useParams()
  const { state } = useLocation() as { state: { hasBreakScreen?: boolean } | null }
  const asUser = useAsUser()
  const isShown = useIsShown()
  const goBack = useGoBack(`/job/check-in/${assignmentId}`)
  const [now] = useState(() => new Date())
  const { enableCheckInAction, enableCheckInOutGeolocation } = useCheckInConfig()
  const { useTimeBreak } = useTimesheetsConfig()
  const current = useCurrentHours(assignmentId, Boolean(enableCheckInAction), now)

  // What the form records is settled when it opens: its own save changes the hours beneath it, also one that seems to fail.
  const [opened, open] = useState<CurrentHours>()
  if (!opened && current.data && current.status !== RequestStatus.pending) open(current.data)
  const { days, timesheets, blankYesterday } = opened ?? current.data ?? {}
  const day = days?.find(({ id }) => String(id) === dayId)
  const timesheet = timesheets?.find(({ id }) => id === day?.timesheetId)
  const { validateCheckInOutLocation } = timesheet?.assignment ?? {}
  const needsPosition = Boolean(!state?.hasBreakScreen && enableCheckInOutGeolocation && validateCheckInOutLocation)
  const position = useDevicePosition(needsPosition)

  const save = async (typed?: TimesheetDetail) => {
    if (!typed) return void showErrorToast({ title: 'common:error.overlapping' })
    // A place may have come since the form was opened.
    const changed = withPlaces(
      typed,
      current.data?.days.find(({ id }) => id === typed.id),
    )
    const [recorded, other] = changed.id === day!.id ? [day!, blankYesterday] : [blankYesterday!, day]
    /** A former save of these hours, to which another check-in belonged. */
    const isInOther = current.data?.days.some(({ id, startTime }) => id === other?.id && startTime)
    const savedAt = Date.now()
    const change = (one: TimesheetDetail, values: Partial<TimesheetDetail>) =>
      asUser((tenantId, userId) => changeCurrentHours(tenantId, userId, one, values))
    /** The hours wait for no place: one that the phone doesn't know yet follows by itself. */
    const addPlace = async () => {
      const found = await position.current
      // By then the phone may have been taken elsewhere.
      const places = Date.now() - savedAt < 60_000 ? placesOf(changed, recorded, found) : {}
      if (Object.keys(places).length) await orOnceMore(() => change(changed, places))
    }
    const known = await Promise.race([position.current, wait(0)])
    try {
      const day = { ...changed, ...placesOf(changed, recorded, known) }
      await asUser((tenantId, userId) => saveCurrentHours(tenantId, userId, day))
      if (other && isInOther) await change(other, noHours)
    } catch (error) {
      showErrorToast({ title: 'common:error.overlapping' })
      throw error
    }
    if (!known) addPlace().catch(() => undefined)
    if (isShown.current) void goBack()
  }

  // Such as a page that was left open until the next day.
  if (!day && current.status === RequestStatus.success) return <Navigate to={`/job/check-in/${assignmentId}`} replace />
  return (
    <PageLayout
      header={closableHeader('check-in-hours', {
        customScreenName: formatDate(day ? calendarDay(day.weekDay) : now, 'ddd DD MMM'),
        color: 'primary',
        closeClickHandler: () => void goBack(),
      })}
    >
      <Loaded from={{ ...current, data: day }}>
        {(recorded) => (
          <CheckInHoursForm
            day={recorded}
            blankYesterday={blankYesterday}
            now={now}
            useTimeBreak={useTimeBreak}
            isBreak={Boolean(useTimeBreak && state?.hasBreakScreen)}
            // Hours that are still on their way may have been recorded elsewhere.
            isClosed={!opened}
            save={save}
          />
        )}
      </Loaded>
    </PageLayout>
  )
}
