import type { Dayjs } from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { isSignedIn } from '#/components/guards.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { buildUnavailabilityReasons } from '#/features/profile/availability/application.ts'
import { AvailabilityCalendar } from '#/features/profile/availability/AvailabilityCalendar.tsx'
import { formatDate, readDay } from '#/i18n/dates.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { availability } from '#/store/slices/availability.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

const { setApplicationDates, setUnAvailabilityReasons } = availability.actions

/** The days on which the user can't work: those declared before, and others to declare. */
export default function AvailabilityScreen() {
  useTranslation('availability')
  const backPath = useBackPath('/home')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { approved, pending, application, fetchAvailabilityStatus, ...settings } = useAppSelector(
    (state) => state.availability,
  )
  const [selected, setSelected] = useState(() => application.dates.flatMap((date) => readDay(date) ?? []))
  const reload = useUserLoad((tenantId, userId) =>
    apiService.fetchUnavailability(
      tenantId,
      userId,
      storeUpdate(availability.actions, 'fetchAvailabilityStatus', 'setDeclared'),
    ),
  )

  const forget = () => dispatch(setApplicationDates({ dates: [] }))
  const select = (days: Dayjs[]) => {
    setSelected(days)
    if (!days.length) forget()
  }
  const save = () => {
    if (!isSignedIn(store.getState())) return navigate('/')
    const days = selected.toSorted((one, other) => one.valueOf() - other.valueOf())
    const unavailabilityReasons = buildUnavailabilityReasons(days[0]!, days.at(-1)!)
    dispatch(setUnAvailabilityReasons({ unavailabilityReasons }))
    dispatch(setApplicationDates({ dates: days.map((day) => formatDate(day)) }))
    return navigate('/profile/availability/select-reason', { state: { backPath } })
  }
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
          {...settings}
          declaredDays={[...approved, ...pending]}
          selectedDays={selected}
          onSelectedChange={select}
          onSave={() => void save()}
        />
        {/* The calendar can be used meanwhile; only a failure is told. */}
        {fetchAvailabilityStatus === RequestStatus.error && (
          <Loaded isPart from={{ data: null, status: fetchAvailabilityStatus, reload }}>
            {() => null}
          </Loaded>
        )}
      </Column>
    </PageLayout>
  )
}
