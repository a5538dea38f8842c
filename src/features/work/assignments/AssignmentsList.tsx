import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { JobsIcon } from '#/components/icons/fixedIcons.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import {
  AssignmentSections,
  AssignmentSectionsSkeleton,
  hasNoSection,
} from '#/features/work/assignments/AssignmentSections.tsx'
import { assignmentsUpdate } from '#/features/work/assignments/assignmentsUpdate.ts'
import { useOpenAssignment } from '#/features/work/assignments/useOpenAssignment.ts'
import { formatDate, splitBookingsByDay } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import { useAppSelector } from '#/store/store.ts'

/** The associate's assignments, as the jobs area lists them. */
export function AssignmentsList() {
  const { t } = useTranslation('assignment')
  const { assignments, fetchAssignmentsStatus: status } = useAppSelector((state) => state.assignment)
  const open = useOpenAssignment()
  const reload = useUserLoad((tenantId, userId) => apiService.fetchAssignments(tenantId, userId, assignmentsUpdate))

  const startsToday = ({ checkIn }: Assignment) => dayjs().isSame(checkIn, 'day')
  return (
    <Loaded
      from={{ data: assignments, status, reload }}
      placeholder={<AssignmentSectionsSkeleton />}
      isEmpty={hasNoSection}
      empty={<EmptyList title={t('noAssignmentList')} Icon={<JobsIcon />} />}
    >
      {(all) => (
        <AssignmentSections
          groups={splitBookingsByDay(all)}
          card={(one) => (
            <RecordCard
              title={one.job?.title}
              left={formatDate(one.checkIn)}
              right={startsToday(one) && t('today AM')}
              onClick={() => open(one)}
            />
          )}
        />
      )}
    </Loaded>
  )
}
