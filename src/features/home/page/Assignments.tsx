import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { SwipeCarousel } from '#/components/controls/SwipeCarousel.tsx'
import { AssignmentCard } from '#/features/home/page/AssignmentCard.tsx'
import { useCurrentTimesheetDetails } from '#/features/home/page/useCurrentTimesheetDetails.ts'
import { useHomeConfig } from '#/features/home/homeConfig.ts'
import { splitBookingsByDay } from '#/i18n/dates.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { assignment } from '#/store/slices/assignment.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** The associate's current assignments. A failed request isn't repeated during the visit. */
export function Assignments() {
  const { t } = useTranslation('home')
  const dispatch = useAppDispatch()
  const { assignments, fetchAssignmentsStatus: status } = useAppSelector((state) => state.assignment)
  const { showNextCheckInOut } = useHomeConfig()
  const [hasFailed, setFailed] = useState(false)
  const [active, setActive] = useState(0)
  const { current } = splitBookingsByDay(assignments)
  const details = useCurrentTimesheetDetails(showNextCheckInOut, current)

  useUserLoad(async (tenantId, userId) => {
    if (status === RequestStatus.success || status === RequestStatus.pending) return
    const update = storeUpdate(assignment.actions, 'fetchAssignmentsStatus', 'setAssignments')
    await apiService.fetchAssignments(tenantId, userId, update).catch(() => {
      setFailed(true)
      dispatch(assignment.actions.setStatus({ name: 'fetchAssignmentsStatus', value: RequestStatus.none }))
    })
  })

  if (hasFailed) return null
  if (status !== RequestStatus.success) return <StatusCardSkeleton />
  if (!current.length) return null
  return (
    <Box component="section">
      <AppTypography variant="body2">{t('home.haveAssignments', { count: current.length })}</AppTypography>
      <SwipeCarousel active={Math.min(active, current.length - 1)} onActive={setActive} isInPage>
        {current.map((one) => (
          <AssignmentCard key={one.id} assignment={one} detail={details?.[one.id]} />
        ))}
      </SwipeCarousel>
    </Box>
  )
}
