/*
 * Holds the selection for the calendar and starts the declaration of unavailable days. Declared
 * days come from the backend, chosen ones from a state that starts with the dates in the store.
 * Saving writes the possible reasons and the sorted dates to the store and moves on to the reason
 * screen, which reads both. Leaving through the header, or deselecting everything, empties the
 * stored dates.
 */
import type { Dayjs } from 'dayjs'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useVisitState } from '#/components/forms/visitForm.ts'
import { isSignedIn } from '#/components/guards.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useUnavailability } from '#/data/availability.ts'
import { buildUnavailabilityReasons } from '#/features/profile/availability/application.ts'
import { AvailabilityCalendar } from '#/features/profile/availability/AvailabilityCalendar.tsx'
import { readDay, toEnglishDate } from '#/i18n/dates.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { availability } from '#/store/slices/availability.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'

const { setApplicationDates, setUnAvailabilityReasons } = availability.actions

/** The days on which the user can't work: those declared before, and others to declare. */
export default function AvailabilityScreen() {
  useTranslation('availability')
  const backPath = useBackPath('/home')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { application, disablePast, disableWeekends, showOutsideDays } = useAppSelector((state) => state.availability)
  const declared = useUnavailability()
  // The store keeps dates as text; those that can't be read are skipped.
  const [chosen, setChosen] = useVisitState(application.dates.flatMap((date) => readDay(date) ?? []))
  // Days that are being declared are chosen still, should the backend refuse them.
  const isDeclared = (day: Dayjs) => declared.data?.some(({ date }) => readDay(date)?.isSame(day, 'day'))
  // Only days not yet declared go to the calendar, so a day never counts as both and is not sent a
  // second time.
  const selected = chosen.filter((day) => !isDeclared(day))

  const forget = () => dispatch(setApplicationDates({ dates: [] }))
  // An empty selection must clear the store too, or the dates of an earlier save would still be
  // waiting there.
  const select = (days: Dayjs[]) => {
    setChosen(days)
    if (!days.length) forget()
  }
  // The calendar offers this only with at least one selected day, which the first and last day
  // below rely on.
  const save = () => {
    // Read at the moment of the tap, as the session can have changed since the last render.
    if (!isSignedIn(store.getState())) return navigate('/')
    // Days arrive in the order of tapping: 9, 3, 5 becomes 3, 5, 9. A sorted copy leaves the list
    // itself untouched.
    const days = selected.toSorted((one, other) => one.valueOf() - other.valueOf())
    // The reasons depend on the first and the last day, hence the sorting before.
    const unavailabilityReasons = buildUnavailabilityReasons(days[0]!, days.at(-1)!)
    dispatch(setUnAvailabilityReasons({ unavailabilityReasons }))
    // Both dispatches come before the navigation, because the reason screen turns back at once if
    // it finds no dates.
    dispatch(setApplicationDates({ dates: days.map(toEnglishDate) }))
    return navigate('/profile/availability/select-reason', { state: { backPath } })
  }
  // Replaces the history entry, so that going back doesn't reopen the calendar.
  const leave = () => {
    forget()
    void navigate(backPath, { replace: true })
  }

  return (
    <PageLayout
      className="feature feature-availability"
      footer
      header={imageHeader('availability', { favoriteIcon: true, notificationIcon: true, backClickHandler: leave })}
    >
      <Column>
        <AvailabilityCalendar
          disablePast={disablePast}
          disableWeekends={disableWeekends}
          showOutsideDays={showOutsideDays}
          declaredDays={declared.data ?? []}
          selectedDays={selected}
          onSelectedChange={select}
          onSave={declared.data || declared.status !== RequestStatus.pending ? () => void save() : undefined}
        />
        {/* The calendar can be used meanwhile; only a failure is told. */}
        {declared.status === RequestStatus.error && (
          <Loaded isPart from={{ ...declared, data: null }}>
            {() => null}
          </Loaded>
        )}
      </Column>
    </PageLayout>
  )
}
