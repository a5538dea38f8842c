import dayjs from 'dayjs'
import { calculateWorkingHours, instantToClock, spanOf } from '#/features/work/workTime.ts'
import { periodPhase } from '#/i18n/dates.ts'
import { StatusType } from '#/lib/enumerations.ts'
import { formatFullName } from '#/lib/people.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'

const { Open, Submitted, Rejected, Aproved, Expired } = StatusType

/** The associate can still change, save and submit it. */
export const isEditable = ({ status }: Timesheet) => ([Open, Expired, Rejected] as StatusType[]).includes(status)

/** Recorded times stay as they are, unless the assignment lets its associate change them. */
const isLocked = (day: TimesheetDetail) => Boolean(day.startTime) && !day.timesheet?.assignment?.associatesEditTimestamp

/** Whether a tap on the day opens its hours. */
export const mayOpenDay = (timesheet: Timesheet, day: TimesheetDetail) =>
  !isLocked(day) && timesheet.status !== Aproved && day.status !== Aproved && day.status !== Submitted

/** The contact on site, else whoever approves today: a deputy goes before the usual approver. */
export const approverName = (assignment?: Assignment | null) => {
  const { reportToFirstName, reportToLastName, directApprovers, delegatedDirectApprovers } = assignment ?? {}
  const contact = formatFullName(reportToFirstName, reportToLastName)
  if (contact) return contact
  const deputy = delegatedDirectApprovers?.find((one) => periodPhase(one) === 'current')
  const approver = deputy ?? directApprovers?.[0]
  return formatFullName(approver?.approverUserFirstName, approver?.approverUserLastName)
}

/** The contracted times of day, and the weekdays on which more has been worked. Nothing where there was no such day. */
export const findExtraHours = ({ assignment }: Timesheet, days: TimesheetDetail[]) => {
  const { contractedStartTime, contractedEndTime, timezone } = assignment ?? {}
  if (!contractedStartTime || !contractedEndTime) return undefined
  const [start, end] = [instantToClock(contractedStartTime, timezone), instantToClock(contractedEndTime, timezone)]
  const weekdays = days
    .filter((day) => (calculateWorkingHours(day) ?? 0) > spanOf(start, end))
    .map(({ startTime }) => dayjs(startTime).format('dddd'))
  return weekdays.length ? { weekdays, start: start.slice(11), end: end.slice(11) } : undefined
}
