import { calendarDay } from '#/i18n/dates.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

/**
 * Working time in whole minutes. A time on a clock is a text without offset, "2030-01-31T08:00": it means the same on
 * every phone, wherever that is.
 */

type Missing = null | undefined

const minutesOfDay = 24 * 60
const dayLength = minutesOfDay * 60_000

/** "PT1H30M" is 90. */
export const durationToMinutes = (duration: string | Missing) => {
  const [, days = 0, hours = 0, minutes = 0] =
    /^P(?:(\d+)D)?(?:T(?:(\d+)H)?(?:(\d+)M)?(?:[\d.]+S)?)?$/.exec(duration ?? '') ?? []
  return Number(days) * minutesOfDay + Number(hours) * 60 + Number(minutes)
}

export const minutesToDuration = (total: number) => {
  const [hours, minutes] = [Math.floor(total / 60), total % 60]
  return total ? `PT${hours ? `${hours}H` : ''}${minutes ? `${minutes}M` : ''}` : 'P0D'
}

/** A clock time of that day: where a time field shows a duration, or holds what was picked for another day. */
export const clockTimeOn = (weekDay: string, minutes: number) => {
  const twoDigits = (value: number) => String(value).padStart(2, '0')
  return `${calendarDay(weekDay).format('YYYY-MM-DD')}T${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`
}

/** The minutes since midnight on the clock that the text shows. */
export const clockToMinutes = (clock: string) => Number(clock.slice(11, 13)) * 60 + Number(clock.slice(14, 16))

/** From one clock time to the other. One that lies before the start is the next morning's. */
export const spanOf = (start: string, end: string) =>
  (clockToMinutes(end) - clockToMinutes(start) + minutesOfDay) % minutesOfDay

type WorkedDay = Pick<TimesheetDetail, 'startTime' | 'endTime' | 'breakDayTime' | 'absentDayFlag' | 'absentTotalTime'>

/** The minutes worked on a day that has been converted for display; nothing while its start or end is missing. */
export const calculateWorkingHours = (day: WorkedDay) => {
  const { startTime, endTime, breakDayTime, absentDayFlag, absentTotalTime } = day
  if (!startTime || !endTime) return undefined
  const absence = absentDayFlag ? durationToMinutes(absentTotalTime) : 0
  return Math.max(0, spanOf(startTime, endTime) - durationToMinutes(breakDayTime) - absence)
}

/** 425 minutes are "7" and "05". */
export const hoursAndMinutes = (total: number) => ({
  hours: String(Math.floor(total / 60)),
  minutes: String(total % 60).padStart(2, '0'),
})

/** "7h 05m" */
export const shortWorkingTime = (total: number) => {
  const { hours, minutes } = hoursAndMinutes(total)
  return `${hours}h ${minutes}m`
}

/** A zone that the phone doesn't know counts as none: the phone's own. */
const clockOf = (timeZone: string | Missing) => {
  const numeric = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const
  const options = { ...numeric, hourCycle: 'h23', calendar: 'gregory', numberingSystem: 'latn' } as const
  try {
    return new Intl.DateTimeFormat('en', { ...options, timeZone: timeZone ?? undefined })
  } catch {
    return new Intl.DateTimeFormat('en', options)
  }
}

/** What the clock shows at an instant, as if it were UTC's. */
const readClock = (clock: Intl.DateTimeFormat, instant: number) => {
  const part = Object.fromEntries(clock.formatToParts(instant).map(({ type, value }) => [type, Number(value)]))
  return Date.UTC(part.year!, part.month! - 1, part.day, part.hour, part.minute)
}

const isInstant = (time: string) => /T.*(Z|[+-]\d\d(:?\d\d)?)$/i.test(time)

/** An instant as the clock time of a zone. A time without offset is one already. */
export const instantToClock = (time: string, timeZone: string | Missing) =>
  isInstant(time)
    ? new Date(readClock(clockOf(timeZone), Date.parse(time))).toISOString().slice(0, 16)
    : time.replace(' ', 'T').slice(0, 16)

/** Cut to the minute by itself: in the hour that comes twice, its clock time would be an hour earlier. */
const wholeMinute = (instant: string) => new Date(Math.floor(Date.parse(instant) / 60_000) * 60_000).toISOString()

/**
 * A clock time of a zone as the instant that the backend keeps: the former one where that shows the same. In the hour that a
 * change of clocks leaves out it is later.
 */
const clockToInstant = (time: string, timeZone: string | Missing, former: string | Missing) => {
  if (former && isInstant(former) && instantToClock(former, timeZone) === time) return wholeMinute(former)
  const clock = clockOf(timeZone)
  const shown = Date.parse(`${time}Z`)
  const offsetAt = (instant: number) => readClock(clock, instant) - instant
  const offsets = [offsetAt(shown - dayLength), offsetAt(shown + dayLength)] as const
  const offset = offsets.find((one) => readClock(clock, shown - one) === shown) ?? offsets[0]
  return new Date(shown - offset).toISOString()
}

const converted = (
  day: TimesheetDetail,
  convert: (time: string, name: 'startTime' | 'endTime') => string,
): TimesheetDetail => ({
  ...day,
  startTime: day.startTime && convert(day.startTime, 'startTime'),
  endTime: day.endTime && convert(day.endTime, 'endTime'),
})

/** A day as its associate sees it: by the clock of the assignment's zone, else by the phone's. */
export const convertDayForDisplay = (day: TimesheetDetail, timeZone: string | Missing) =>
  converted(day, (time) => instantToClock(time, timeZone))

/** `former` is the day as it came. */
export const convertDayForSending = (day: TimesheetDetail, timeZone: string | Missing, former?: TimesheetDetail) =>
  converted(day, (time, name) => clockToInstant(time, timeZone, former?.[name]))
