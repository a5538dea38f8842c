import { calendarDay, periodPhase } from '#/i18n/dates.ts'
import { StatusType } from '#/lib/enumerations.ts'
import type { Timesheet } from '#/lib/records/timesheet.ts'

const { Aproved, Submitted, Expired } = StatusType

/** The states by which the history can be narrowed. */
export const historyFilter: StatusType[] = [Aproved, Expired]

export const currentTimesheets = (timesheets: Timesheet[]) =>
  timesheets.filter((timesheet) => timesheet.status !== Expired && periodPhase(timesheet) === 'current')

/** Without chosen states the history has them all. `found` are also those whose period isn't over. */
export const timesheetHistory = (timesheets: Timesheet[], chosen: StatusType[]) => {
  const wanted = chosen.length ? chosen : [Aproved, Submitted, Expired]
  const found = timesheets.filter(({ status }) => wanted.includes(status))
  return { found, previous: found.filter((timesheet) => periodPhase(timesheet) === 'past') }
}

/** "01 Mar 2021 - 07 Mar 2021", with the months of a locale; one that the phone doesn't know counts as English. */
export const periodText = ({ startDate, endDate }: Timesheet, locale: string) => {
  const monthOf = (date: Date) => {
    try {
      return date.toLocaleDateString(locale, { month: 'short' })
    } catch {
      return date.toLocaleDateString('en', { month: 'short' })
    }
  }
  return [startDate, endDate]
    .map(calendarDay)
    .filter((date) => date.isValid())
    .map((date) => `${date.format('DD')} ${monthOf(date.toDate())} ${date.format('YYYY')}`)
    .join(' - ')
}
