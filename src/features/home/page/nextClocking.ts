import dayjs from 'dayjs'
import { kindOfDay } from '#/data/workingDays.ts'
import { calendarDay, formatDate } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

const atTime = (time: string | undefined, day: dayjs.Dayjs) =>
  [formatDate(time, 'HH:mm'), formatDate(day)].filter(Boolean).join(' - ')

/** The last moment of an assignment: one that ends at midnight sharp names its last day. */
const endOf = (checkOut: string) =>
  [checkOut.slice(11, 16), formatDate(checkOut, 'HH:mm')].includes('00:00') ? dayjs(checkOut).endOf('day') : checkOut

/** When the associate checks in or out next, as a text's key and its date; nothing when the assignment has ended. */
export const nextClocking = (assignment: Assignment, detail?: TimesheetDetail) => {
  const { contractedStartTime, contractedEndTime, checkOut } = assignment
  const day = calendarDay(detail?.weekDay)
  if (!detail || !day.isValid() || (detail.endTime && dayjs().isSame(checkOut ?? null, 'day'))) return undefined
  if (detail.startTime && !detail.endTime) {
    const end = formatDate(contractedEndTime, 'HH:mm')
    const isNextMorning = end && end < formatDate(detail.startTime, 'HH:mm')
    return { key: 'home.nextCheckOut', date: atTime(contractedEndTime, isNextMorning ? day.add(1, 'day') : day) }
  }
  const first = detail.startTime ? day.add(1, 'day') : day
  const following = Array.from({ length: 31 }, (_, days) => first.add(days, 'day'))
  // Where it isn't known which days are worked, each can be.
  const next = following.find((one) => kindOfDay(one, assignment) === 'weekday') ?? first
  const start = dayjs(`${next.format('YYYY-MM-DD')}T${formatDate(contractedStartTime, 'HH:mm') || '00:00'}`)
  if (checkOut && start.isAfter(endOf(checkOut))) return undefined
  return { key: 'home.nextCheckIn', date: atTime(contractedStartTime, next) }
}
