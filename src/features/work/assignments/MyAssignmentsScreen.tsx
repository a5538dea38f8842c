/*
 * Shows the associate's assignments in sections, with the period of each, and opens one on a tap
 * where the configuration allows it. The loaded list passes through groupsOf, which splits it by
 * time and shortens the past, before AssignmentSections draws it. The result also goes to
 * useLeaveOnFailure, with the back path as the way out.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useLeaveOnFailure } from '#/components/hooks/useLeaveOnFailure.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { JobsIcon } from '#/components/icons/fixedIcons.tsx'
import { DetailsCard } from '#/components/lists/DetailsCard.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useRecentAssignments } from '#/data/assignments.ts'
import {
  type AssignmentGroups,
  AssignmentSections,
  hasNoSection,
} from '#/features/work/assignments/AssignmentSections.tsx'
import { useOpenAssignment } from '#/features/work/assignments/useOpenAssignment.ts'
import { useAssignmentConfig } from '#/features/work/workConfig.ts'
import { formatPeriod, splitBookingsByDay } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Limits the past section alone; current and upcoming assignments are shown in full.
 */
const mostPast = 5

/** All current and coming assignments, and of those that are over the last ones to end. */
const groupsOf = (assignments: Assignment[]): AssignmentGroups => {
  // The other groups pass through unchanged, in the order in which the split returns them.
  const { past, ...others } = splitBookingsByDay(assignments)
  // The end dates are compared as text, which follows time only while they share one ISO-like
  // form. Sorting has to come before the cut: of seven past assignments the five that ended last
  // remain, and the section's heading is given five as its count, not seven.
  const latestFirst = past.toSorted((one, other) => ((one.checkOut ?? '') < (other.checkOut ?? '') ? 1 : -1))
  return { ...others, past: latestFirst.slice(0, mostPast) }
}

/** The associate's assignments with their periods. The list is asked for once in half an hour. */
export function MyAssignmentsScreen() {
  const { t } = useTranslation(['assignment', 'common'])
  const navigate = useNavigate()
  const { hideJobSearch, assignmentCardAreReadonly, navigateToJobDetails } = useAssignmentConfig()
  const { pages, shared } = useBrandTheme()
  const open = useOpenAssignment()
  const backPath = useBackPath('/home')
  const assignments = useRecentAssignments()
  useLeaveOnFailure(assignments, () => navigate(backPath, { replace: true }))

  // A range is written only when the two ends read differently once formatted. An assignment that
  // starts and ends on the same day, or has no end, gets the start label with a single date.
  const periodOf = ({ checkIn, checkOut }: Assignment) =>
    checkOut && formatPeriod(checkOut) !== formatPeriod(checkIn)
      ? formatPeriod(checkIn, checkOut)
      : `${t('common:startDate')} - ${formatPeriod(checkIn)}`
  // Read-only cards can still be tapped when navigateToJobDetails is set. That flag also picks the
  // target: with it a tap leads to /job/…/details, without it to the check-in page. Only a
  // read-only card without the flag loses both its arrow and its handler.
  const isTappable = !assignmentCardAreReadonly || navigateToJobDetails

  return (
    <Box sx={{ backgroundColor: pages.myAssignments.background }}>
      <PageLayout header={imageHeader('myAssignments', { backPath })} footer>
        <Loaded
          from={assignments}
          isEmpty={hasNoSection}
          empty={
            <EmptyList
              title={t('noAssignmentList')}
              Icon={<JobsIcon />}
              buttonLabel={hideJobSearch ? undefined : t('common:megaMenu:jobSearch')}
              clickButtonHandler={() => void navigate('/search')}
            />
          }
        >
          {(all) => (
            <Column sx={{ gap: '1.75rem' }}>
              <AssignmentSections
                groups={groupsOf(all)}
                card={(one) => (
                  <DetailsCard
                    cardWrapperProps={shared.card}
                    primary={{
                      subtitle: one.job?.title,
                      rightIcon: isTappable ? <BrandArrow /> : <></>,
                      onClickHandler: isTappable ? () => open(one, { showsDetails: navigateToJobDetails }) : undefined,
                    }}
                    secondary={{ left: periodOf(one) }}
                  />
                )}
              />
            </Column>
          )}
        </Loaded>
      </PageLayout>
    </Box>
  )
}
