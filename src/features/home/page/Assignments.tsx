/*
 * Shows how many current assignments there are and a carousel with a card for each. The
 * assignments come from shared data and are narrowed to the current ones, for which today's
 * timesheet entries are then looked up. While loading, a skeleton keeps the place; after an error,
 * or with no current assignment, the section vanishes.
 */
import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { SwipeCarousel } from '#/components/controls/SwipeCarousel.tsx'
import { useKnownAssignments } from '#/data/assignments.ts'
import { AssignmentCard, AssignmentCardSkeleton } from '#/features/home/page/AssignmentCard.tsx'
import { useCurrentTimesheetDetails } from '#/features/home/page/useCurrentTimesheetDetails.ts'
import { useHomeConfig } from '#/features/home/homeConfig.ts'
import { splitBookingsByDay } from '#/i18n/dates.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'

/** The dots below several cards, 44 px high, fill the gap that is there below a single one. */
const belowOne = '1.25rem'
/**
 * With 16 px to the rem this is 20 - 44 = -24 px: the negative margin pulls what follows up under
 * the dots, leaving the same 20 px below the cards.
 */
const belowSeveral = 'calc(1.25rem - 44px)'

/** The associate's current assignments. A failed request isn't repeated during the visit. */
export function Assignments() {
  const { t } = useTranslation('home')
  const { showNextCheckInOut } = useHomeConfig()
  const [active, setActive] = useState(0)
  const { data, status } = useKnownAssignments()
  // Empty until the data is there, so the hook below can run on each render, before the early
  // returns, as hooks must.
  const { current } = splitBookingsByDay(data ?? [])
  const details = useCurrentTimesheetDetails(showNextCheckInOut, current)

  if (status === RequestStatus.error) return null
  // A request that hasn't started counts as loading too.
  const isLoading = status !== RequestStatus.success
  if (!isLoading && !current.length) return null
  // The active index is capped because the list can shrink: index 2 of three cards becomes 1 when
  // two are left. Each card gets undefined while no details are known, and null once they are but
  // hold no entry for it.
  return (
    <Box component="section" sx={{ marginBottom: current.length > 1 ? belowSeveral : belowOne }}>
      <AppTypography variant="body2" component="div">
        {isLoading ? <SkeletonBar /> : t('home.haveAssignments', { count: current.length })}
      </AppTypography>
      {isLoading ? (
        <AssignmentCardSkeleton />
      ) : (
        <SwipeCarousel active={Math.min(active, current.length - 1)} onActive={setActive} isInPage>
          {current.map((one) => (
            <AssignmentCard key={one.id} assignment={one} detail={details && (details(one.id) ?? null)} />
          ))}
        </SwipeCarousel>
      )}
    </Box>
  )
}
