import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs'
import type { Dayjs } from 'dayjs'

const daysSinceMonday = (day: Dayjs) => (day.day() + 6) % 7

/** Gives a calendar weeks that begin on Monday, whatever the language says. */
export class MondayWeeks extends AdapterDayjs {
  override startOfWeek = (day: Dayjs) => this.startOfDay(this.addDays(day, -daysSinceMonday(day)))
  override endOfWeek = (day: Dayjs) => this.endOfDay(this.addDays(day, 6 - daysSinceMonday(day)))
}
