import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs'
import type { Dayjs } from 'dayjs'
import { parseDay } from '#/i18n/dates.ts'

const daysSinceMonday = (day: Dayjs) => (day.day() + 6) % 7

/** Gives calendars weeks that begin on Monday, whatever the language says, and lets date fields read what they have written. */
export class CalendarDates extends AdapterDayjs {
  override startOfWeek = (day: Dayjs) => this.startOfDay(this.addDays(day, -daysSinceMonday(day)))
  override endOfWeek = (day: Dayjs) => this.endOfDay(this.addDays(day, 6 - daysSinceMonday(day)))
  override parse = (text: string, format: string) => (text ? parseDay(text, format, this.locale) : null)
}
