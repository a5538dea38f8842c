/*
 * Shows one assignment to the associate: its days, today's hours while they can be recorded, and a
 * menu of entries. The screen loads the assignment by the id in the path, and the card below works
 * out the rest from it, the configuration and the current day.
 */
import Event from '@mui/icons-material/Event'
import Box from '@mui/material/Box'
import dayjs from 'dayjs'
import { useParams } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useAssignment } from '#/data/assignments.ts'
import { CheckInEntryRow } from '#/features/work/check-in/CheckInEntryRow.tsx'
import { TodaysHours } from '#/features/work/check-in/TodaysHours.tsx'
import { useCheckInEntries } from '#/features/work/check-in/useCheckInEntries.tsx'
import { useToday } from '#/features/work/check-in/useToday.ts'
import { useCheckInConfig } from '#/features/work/workConfig.ts'
import { bookingPhase, formatDateInDays, formatPeriod } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

/** The associate's page for one assignment: today's hours, and all there is to know on site. */
export function AssignmentCheckInScreen() {
  const { assignmentId } = useParams()
  const backPath = useBackPath('/job/assignments')
  const assignment = useAssignment(assignmentId)
  return (
    <PageLayout header={plainHeader('checkIn', { customScreenName: assignment.data?.job?.title, backPath })}>
      <Loaded from={assignment}>{(loaded) => <CheckInCard assignment={loaded} />}</Loaded>
    </PageLayout>
  )
}

/**
 * A component of its own so that its hooks run only once there is a loaded assignment to give
 * them.
 */
function CheckInCard({ assignment }: { assignment: Assignment }) {
  const { enableCheckInAction, menuItems } = useCheckInConfig()
  const entries = useCheckInEntries(assignment)
  // The configuration decides which entries appear and in what order. One name may stand for
  // several entries, which flatMap lays out in a row, and a name without an entry adds nothing.
  const offered = menuItems?.included?.flatMap((name) => entries[name] ?? []) ?? []
  const today = useToday()
  const isRunning = bookingPhase(assignment) === 'current'
  // True on the single day after the last one: with a check-out on the fifth it holds on the
  // sixth, but no longer on the seventh. This keeps the hours on the page for one more day after
  // the end.
  const isOver = dayjs(assignment.checkOut).add(1, 'day').isSame(today, 'day')
  // A running assignment shows today's date, since the hours below belong to it; any other shows
  // its whole period.
  const days = isRunning ? formatDateInDays(0) : formatPeriod(assignment.checkIn, assignment.checkOut)
  return (
    <Column>
      <ShadedBox>
        <AppTypography variant="subtitle1" sx={{ display: 'flex', alignItems: 'center', gap: '0.75rem' }}>
          <Event aria-hidden />
          {days}
        </AppTypography>
        {(isRunning || isOver) && enableCheckInAction && (
          <TodaysHours assignmentId={String(assignment.id)} today={today} isOver={isOver} />
        )}
      </ShadedBox>
      <div>
        {offered.map((entry, index) => (
          <Box key={index}>
            {entry.heading}
            <CheckInEntryRow {...entry} hasDivider={index < offered.length - 1} />
          </Box>
        ))}
      </div>
    </Column>
  )
}
