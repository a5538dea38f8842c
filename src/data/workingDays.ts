import type { Dayjs } from 'dayjs'
import { calendarDay } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']

/** What a calendar day is to an assignment. Without one of its lists no day is anything. */
export const kindOfDay = (day: Dayjs, { holidays = [], recurrenceDays = [] }: Partial<Assignment>) => {
  if (!holidays || !recurrenceDays) return undefined
  if (holidays.some(({ date, status }) => status === 'active' && calendarDay(date).isSame(day, 'day'))) return 'holiday'
  return recurrenceDays.includes(weekdays[day.day()]!) ? 'weekday' : undefined
}
