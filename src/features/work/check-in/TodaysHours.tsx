/*
 * Shows the recorded times of the current days at an assignment and offers a button for whatever
 * can be recorded next. Loaded hours are narrowed to the days that still matter, each joined with
 * the status of its timesheet, and each day is split into one or two recordings, work and break.
 * Those recordings drive both the row of times and the buttons, which lead to the hours screen by
 * the day's id. Nothing is saved here.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useCurrentHours } from '#/data/currentTimesheet.ts'
import { useTimesheetsConfig } from '#/features/work/workConfig.ts'
import { calendarDay, formatDate } from '#/i18n/dates.ts'
import { StatusType } from '#/lib/enumerations.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

interface TodaysHoursProps {
  assignmentId: string
  today: string
  /** The last day of the assignment is over: only its night is left. */
  isOver: boolean
}

/** Today's times at an assignment, and those of last night, with the buttons that record them. */
export function TodaysHours({ assignmentId, today, isOver }: TodaysHoursProps) {
  const current = useCurrentHours(assignmentId, true, today)
  return (
    <Loaded isPart from={current} placeholder={<SkeletonBar height={87} width="100%" />} empty={<></>}>
      {({ timesheets, days: all }) => {
        // Once the assignment is over, today's own entry is dropped, so that nobody checks in
        // after the last day, while a night that began yesterday can still be checked out.
        const days = isOver ? all.filter(({ weekDay }) => calendarDay(weekDay).isBefore(today, 'day')) : all
        // The date is a heading only where two or more days are shown; a single day goes without
        // one.
        return days.map((day) => (
          <CheckInHours
            key={day.id}
            day={day}
            title={days.length > 1 ? formatDate(calendarDay(day.weekDay), 'ddd DD MMM') : undefined}
            status={timesheets.find(({ id }) => id === day.timesheetId)?.status}
            path={`/job/check-in/${assignmentId}/hours/${day.id}`}
          />
        ))
      }}
    </Loaded>
  )
}

interface Recording {
  name: 'checkIn' | 'breakCheckIn'
  start?: string | null
  end?: string | null
  endName: 'checkOut' | 'breakCheckOut'
  editName: 'editTimes' | 'editBreakTimes'
  isDisabled?: boolean
  /**
   * Travels as navigation state to the hours screen. Work and break share one path, so this alone
   * tells that screen to record the break.
   */
  state?: object
}

/** The time stays in one piece, also one that isn't there yet. */
const Clocking = ({ name, time }: { name: string; time?: string | null }) => (
  <AppTypography variant="body2">
    {name}: <span style={{ whiteSpace: 'nowrap' }}>{formatDate(time, 'HH:mm') || '--:--'}</span>
  </AppTypography>
)

/** What is recorded of a day: its start and end, and where the tenant wants it those of the break. */
const recordingsOf = (day: TimesheetDetail, useTimeBreak?: boolean): Recording[] => {
  const { startTime, endTime, breakStartTime, breakEndTime } = day
  const work: Recording = {
    name: 'checkIn',
    endName: 'checkOut',
    editName: 'editTimes',
    start: startTime,
    end: endTime,
  }
  // A break needs a check-in first: without a start time its button is shown but disabled.
  const pause: Recording = {
    name: 'breakCheckIn',
    endName: 'breakCheckOut',
    editName: 'editBreakTimes',
    start: breakStartTime,
    end: breakEndTime,
    isDisabled: !startTime,
    state: { hasBreakScreen: true },
  }
  return useTimeBreak ? [work, pause] : [work]
}

interface CheckInHoursProps {
  day: TimesheetDetail
  title?: string
  /**
   * Undefined when no loaded timesheet has the day's timesheetId; the day then shows its times,
   * but neither a status nor buttons.
   */
  status?: StatusType
  path: string
}

function CheckInHours({ day, title, status, path }: CheckInHoursProps) {
  const { t } = useTranslation('check-in')
  const navigate = useNavigate()
  const recordings = recordingsOf(day, useTimesheetsConfig().useTimeBreak)
  // Buttons appear only on an open timesheet; with another known status its name takes their
  // place.
  const isOpen = status === StatusType.Open
  // Matters once a start and an end are both there: the button then reads as an edit and is kept
  // only with this permission. A recording with just a start offers its end regardless, and one
  // with neither offers its start.
  const mayEdit = Boolean(day.timesheet?.assignment?.associatesEditTimestamp)
  return (
    <Box sx={{ display: 'grid', gap: '0.75rem', '& + &': { marginTop: '1rem' } }}>
      {title && (
        <AppTypography component="h2" variant="subtitle2" sx={{ paddingTop: '0.75rem' }}>
          {title}
        </AppTypography>
      )}
      {recordings.map(({ name, endName, start, end }) => (
        <Box key={name} sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: '1rem' }}>
          <Clocking name={t(name)} time={start} />
          <Clocking name={t(endName)} time={end} />
        </Box>
      ))}
      {!isOpen && status !== undefined && StatusType[status] && (
        <AppTypography variant="subtitle1">{`${t('timesheetStatus')}: ${StatusType[status]}`}</AppTypography>
      )}
      {isOpen &&
        recordings
          .filter(({ start, end }) => !(start && end) || mayEdit)
          .map(({ name, endName, editName, start, end, isDisabled, state }) => (
            <Button
              key={name}
              variant="outlined"
              size="large"
              disabled={isDisabled}
              onClick={() => navigate(path, { state })}
              sx={{ backgroundColor: 'secondary.main' }}
            >
              {t(start && end ? editName : start ? endName : name)}
            </Button>
          ))}
    </Box>
  )
}
