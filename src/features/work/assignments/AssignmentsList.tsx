/*
 * Draws the associate's assignments in sections by time, each as a card that opens its assignment.
 * What useAssignments loads is split by splitBookingsByDay inside Loaded, and AssignmentSections
 * calls back for each card. The empty state depends on hasNoSection rather than on the length of
 * the list, so it also appears when there are assignments but none has a readable first day.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'
import { JobsIcon } from '#/components/icons/fixedIcons.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useAssignments } from '#/data/assignments.ts'
import {
  AssignmentSections,
  AssignmentSectionsSkeleton,
  hasNoSection,
} from '#/features/work/assignments/AssignmentSections.tsx'
import { useOpenAssignment } from '#/features/work/assignments/useOpenAssignment.ts'
import { formatDate, splitBookingsByDay } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

/** The associate's assignments, as the jobs area lists them. */
export function AssignmentsList() {
  const { t } = useTranslation('assignment')
  const assignments = useAssignments()
  const open = useOpenAssignment()

  // Only the calendar day counts, not the hour: at 07:00 a check-in at 22:00 the same day is
  // already today's.
  const startsToday = ({ checkIn }: Assignment) => dayjs().isSame(checkIn, 'day')
  return (
    <Loaded
      from={assignments}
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
