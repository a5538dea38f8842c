import dayjs, { type ConfigType, type Dayjs } from 'dayjs'
import { isWhole, type TimeEntry } from '#/features/work/TimeField.tsx'
import { durationToMinutes, minutesToDuration } from '#/features/work/workTime.ts'
import { calendarDay } from '#/i18n/dates.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

/** What the form of today's hours holds: times on the phone's clock, and the length of the break. */
export interface CheckInTimes {
  checkIn: TimeEntry
  checkOut: TimeEntry
  breakStart: TimeEntry
  breakEnd: TimeEntry
  breakTotal: TimeEntry
}

export interface Recording {
  /** When the form was opened. */
  now: Date
  /** Breaks are recorded as their start and end, in place of their length. */
  useTimeBreak?: boolean
  /** A break begins or ends, not the work. */
  isBreak?: boolean
}

const minutesOf = (time: ConfigType) => dayjs(time).hour() * 60 + dayjs(time).minute()
const read = (time?: string | null) => (time ? minutesOf(time) : null)

/** The times recorded so far. The one to be recorded next is now. */
export const readTimes = (day: TimesheetDetail, { now, useTimeBreak, isBreak }: Recording): CheckInTimes => {
  const isRunning = Boolean(day.startTime && !day.endTime)
  const moment = minutesOf(now)
  const next = (recorded: TimeEntry, isDue: unknown) => recorded ?? (isDue ? moment : null)
  const breakStart = useTimeBreak ? read(day.breakStartTime) : null
  const breakEnd = useTimeBreak ? read(day.breakEndTime) : null
  return {
    checkIn: next(read(day.startTime), !isBreak),
    checkOut: next(read(day.endTime), !isBreak && isRunning),
    breakStart: next(breakStart, isBreak),
    breakEnd: next(breakEnd, isBreak && breakStart !== null),
    breakTotal: day.breakDayTime
      ? durationToMinutes(day.breakDayTime)
      : isRunning && (isBreak || !useTimeBreak)
        ? 0
        : null,
  }
}

const hour = 60
const halfDay = 12 * hour

/** Cut off the instant itself: in the hour that comes twice, a clock time would be the first one's. */
const wholeMinutes = (time: ConfigType) => Math.floor(dayjs(time).valueOf() / 60_000)

/** As the clock counts them, also in a night in which it is changed. */
const minutesBetween = (start: ConfigType, end: ConfigType) => dayjs(end).diff(start, 'day', true) * 24 * hour

/**
 * Which moment each time on the clock is: for the check-in that of its day, for the others the first one after it. A time that
 * nobody has changed stays the instant that it was, also where a clock shows it twice that night.
 */
const findMoments = (day: TimesheetDetail, times: CheckInTimes, now: Date) => {
  const on = (date: Dayjs, entry: number) => date.hour(Math.floor(entry / 60)).minute(entry % 60)
  const findStart = (entry: TimeEntry) => {
    if (!isWhole(entry)) return null
    const known = day.startTime || now.toISOString()
    if (minutesOf(known) === entry) return known
    const date = calendarDay(day.weekDay)
    const nextDay = on(date.add(1, 'day'), entry)
    // Who checks in at 23:50 for midnight means the one that follows. A correction may lie further off.
    const isAfterMidnight = minutesBetween(known, nextDay) <= (day.startTime ? 3 * hour : hour)
    return (isAfterMidnight ? nextDay : on(date, entry)).toISOString()
  }
  const startTime = findStart(times.checkIn)
  const start = startTime ? dayjs(wholeMinutes(startTime) * 60_000) : null
  const find = (entry: TimeEntry, recorded?: string | null) => {
    if (!isWhole(entry) || !start) return null
    const known = recorded || now.toISOString()
    if (minutesOf(known) === entry && !start.isAfter(known)) return known
    return (on(start, entry).isBefore(start) ? on(start.add(1, 'day'), entry) : on(start, entry)).toISOString()
  }
  return {
    startTime,
    endTime: find(times.checkOut, day.endTime),
    breakStartTime: find(times.breakStart, day.breakStartTime),
    breakEndTime: find(times.breakEnd, day.breakEndTime),
  }
}

/**
 * Nobody checks in half a day ahead, nor hours ahead for a shift that ends half a day from now, nor corrects a check-in to more
 * than eight hours later: those were the day before. The end alone doesn't tell, as a long shift may be typed just before it
 * begins.
 */
export const isDayBefore = (day: TimesheetDetail, times: CheckInTimes, now: Date) => {
  // A shift that was written down whole before it begins is corrected where it stands.
  if (day.endTime && dayjs(day.startTime).isAfter(now)) return false
  const { startTime, endTime } = findMoments(day, times, now)
  const toStart = minutesBetween(now, startTime)
  const isFarOff = day.startTime ? minutesBetween(day.startTime, startTime) > 8 * hour : toStart > halfDay
  return toStart > 3 * hour && (isFarOff || minutesBetween(now, endTime) > halfDay)
}

/** Without the check-out that was filled in, where the check-in has become a later one: that work hasn't ended yet. */
export const withoutEarlyEnd = (day: TimesheetDetail, times: CheckInTimes, now: Date): CheckInTimes => {
  const { startTime } = findMoments(day, times, now)
  return !day.endTime && wholeMinutes(startTime) > wholeMinutes(now) ? { ...times, checkOut: null } : times
}

/** The break, the minutes worked as soon as there is a check-out, and what is wrong with the times. */
export const judgeTimes = (day: TimesheetDetail, times: CheckInTimes, now: Date) => {
  const { startTime, endTime, breakStartTime, breakEndTime } = findMoments(day, times, now)
  /** In whole minutes from the check-in on. */
  const spanTo = (time: Date | string | null) => (time ? wholeMinutes(time) - wholeMinutes(startTime) : undefined)
  const [checkOut, breakStart, breakEnd] = [spanTo(endTime), spanTo(breakStartTime), spanTo(breakEndTime)]
  const latest = checkOut ?? spanTo(now)! + halfDay

  const rangeError =
    breakStart !== undefined && breakStart > latest
      ? 'breakStartTimeError'
      : breakEnd !== undefined && (breakEnd < (breakStart ?? 0) || breakEnd > latest)
        ? 'breakEndTimeError'
        : undefined
  const hasBreakTimes = breakStart !== undefined && breakEnd !== undefined && !rangeError
  // A length that was recorded otherwise, as in the timesheet, holds until the break's times change.
  const isRecorded = day.breakDayTime && breakStartTime === day.breakStartTime && breakEndTime === day.breakEndTime
  const total = isWhole(times.breakTotal) ? times.breakTotal : undefined
  const pause = hasBreakTimes && !isRecorded ? breakEnd - breakStart : total

  const worked = checkOut === undefined ? undefined : checkOut - (pause ?? 0)
  const isTooShort = worked !== undefined && worked < 1
  return { pause, rangeError, isTooShort, worked: isTooShort ? undefined : worked }
}

/** A field that shows anything but a whole time, or nothing where nothing was, would send an older one unseen. */
export const isSettled = (edits: Partial<CheckInTimes>, recorded: CheckInTimes) =>
  Object.entries(edits).every(
    ([name, entry]) => isWhole(entry) || (entry === null && recorded[name as keyof CheckInTimes] === null),
  )

/** The day with the times in it; the given one stays as it is. */
export const writeTimes = (
  day: TimesheetDetail,
  times: CheckInTimes,
  { now, useTimeBreak }: Recording,
): TimesheetDetail => {
  const { startTime, endTime, ...breakTimes } = findMoments(day, times, now)
  const { pause } = judgeTimes(day, times, now)
  return {
    ...day,
    startTime,
    endTime,
    ...(useTimeBreak && breakTimes),
    breakDayTime: pause === undefined ? null : minutesToDuration(pause),
  }
}

/** What is left of a day whose hours turn out to be another's. */
export const noHours = {
  startTime: null,
  endTime: null,
  breakStartTime: null,
  breakEndTime: null,
  breakDayTime: null,
  checkInLatitude: null,
  checkInLongitude: null,
  checkOutLatitude: null,
  checkOutLongitude: null,
} satisfies Partial<TimesheetDetail>
