import { StatusType } from '../../src/lib/enumerations.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import type { Owned } from '../records.ts'
import { assignments } from './assignments.ts'
import { inDays, inDaysAt } from './dates.ts'

/** Monday of this week, in days from today. */
const monday = -((new Date().getUTCDay() + 6) % 7)

const weeks: { start: number; status: StatusType }[] = [
  { start: monday - 21, status: StatusType.Aproved },
  { start: monday - 14, status: StatusType.Rejected },
  { start: monday - 7, status: StatusType.Submitted },
  { start: monday, status: StatusType.Open },
  { start: monday + 7, status: StatusType.Open },
]

const isCurrent = ({ checkIn = '', checkOut }: { checkIn?: string; checkOut?: string | null }) =>
  checkIn.slice(0, 10) <= inDays(0) && (!checkOut || checkOut.slice(0, 10) >= inDays(0))

export const timesheets: Owned<Timesheet>[] = assignments.filter(isCurrent).flatMap((assignment) =>
  weeks.map(({ start, status }, week) => ({
    id: `${assignment.id}w${week + 1}`,
    userId: assignment.userId,
    status,
    startDate: inDaysAt(start, '00:00'),
    endDate: inDaysAt(start + 6, '00:00'),
    absentFlag: false,
    comment: status === StatusType.Rejected ? 'Please check the break on Wednesday.' : '',
    assignment,
  })),
)

/** The working days of every week; those up to yesterday are filled in. */
export const timesheetDetails: Owned<TimesheetDetail>[] = timesheets.flatMap((timesheet) => {
  const start = weeks.find((week) => inDaysAt(week.start, '00:00') === timesheet.startDate)?.start ?? monday
  return [0, 1, 2, 3, 4].map((weekday) => {
    const day = start + weekday
    const isWorked = day < 0
    return {
      id: `${timesheet.id}d${weekday + 1}`,
      userId: timesheet.userId,
      timesheetId: timesheet.id,
      weekDay: inDaysAt(day, '00:00'),
      startTime: isWorked ? inDaysAt(day, '12:00') : null,
      endTime: isWorked ? inDaysAt(day, '20:30') : null,
      breakStartTime: null,
      breakEndTime: null,
      breakDayTime: isWorked ? 'PT30M' : null,
      absentDayFlag: false,
      absentTotalTime: null,
      status: timesheet.status,
    }
  })
})
