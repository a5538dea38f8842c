import { AbsenceReason, StatusType } from '../../src/lib/enumerations.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import { assignments } from './assignments.ts'
import { dayIn, inDaysAt } from './dates.ts'
import type { Owned } from './owned.ts'

interface Period {
  id: string
  assignmentId: string
  /** In days from today. */
  start: number
  weeks?: number
  status: StatusType
  more?: Partial<Timesheet>
}

/** Monday of this week, in days from today. */
const monday = -((new Date().getDay() + 6) % 7)

const { Open, Submitted, Rejected, Aproved, Expired, Overdue } = StatusType

/** Two-week periods that have begun a week ago show a state on any day of this week. */
const periods: Period[] = [
  { id: 's1w1', assignmentId: 's1', start: monday - 28, status: Expired },
  { id: 's1w2', assignmentId: 's1', start: monday - 21, status: Aproved },
  { id: 's1w3', assignmentId: 's1', start: monday - 14, status: Aproved },
  { id: 's1w4', assignmentId: 's1', start: monday - 7, status: Submitted },
  { id: 's1w5', assignmentId: 's1', start: monday, status: Open },
  { id: 's1w6', assignmentId: 's1', start: monday + 7, status: Open },
  {
    id: 's2w1',
    assignmentId: 's2',
    start: monday - 7,
    weeks: 2,
    status: Rejected,
    more: { comment: 'Please check the hours of last Wednesday.', caseNumber: '00004711' },
  },
  { id: 's6w1', assignmentId: 's6', start: monday - 7, weeks: 2, status: Overdue },
  { id: 's5w1', assignmentId: 's5', start: monday - 7, status: Submitted },
  { id: 's5w2', assignmentId: 's5', start: monday, status: Open },
]

export const timesheets: Owned<Timesheet>[] = periods.map(
  ({ id, assignmentId, start, weeks = 1, status, more }): Owned<Timesheet> => {
    const assignment = assignments.find((one) => one.id === assignmentId)!
    return {
      id,
      userId: assignment.userId,
      status,
      startDate: dayIn(start),
      endDate: dayIn(start + weeks * 7 - 1),
      absentFlag: false,
      comment: '',
      assignment,
      ...more,
    }
  },
)

/** The state of a day that has been worked, where it isn't that of its timesheet. */
const workedDayStatus: Partial<Record<StatusType, StatusType>> = { [Expired]: Open, [Overdue]: Open }

/** The working days of every period, and today, so that there is always somewhere to check in. Past days are filled in. */
export const timesheetDetails: Owned<TimesheetDetail>[] = periods.flatMap(({ start, weeks = 1, status }, index) => {
  const timesheet = timesheets[index]!
  const weekdays = Array.from({ length: weeks * 7 }, (_, day) => day).filter((day) => day % 7 < 5 || start + day === 0)
  return weekdays.map((weekday, number) => {
    const day = start + weekday
    const isWorked = day < 0
    const isLong = status === Rejected && weekday === 2
    const isPartlyAbsent = status === Aproved && weekday === 3
    return {
      id: `${timesheet.id}d${number + 1}`,
      userId: timesheet.userId,
      timesheetId: timesheet.id,
      weekDay: dayIn(day),
      startTime: isWorked ? inDaysAt(day, '12:00') : null,
      endTime: isWorked ? inDaysAt(day, isLong ? '23:15' : '20:30') : null,
      breakStartTime: isWorked ? inDaysAt(day, '16:00') : null,
      breakEndTime: isWorked ? inDaysAt(day, '16:30') : null,
      breakDayTime: isWorked ? 'PT30M' : null,
      absentDayFlag: isPartlyAbsent,
      absenceReason: AbsenceReason.Sickness,
      absentTotalTime: isPartlyAbsent ? 'PT2H' : null,
      status: isWorked ? (workedDayStatus[status] ?? status) : Open,
      timesheet: { assignment: timesheet.assignment },
    }
  })
})
