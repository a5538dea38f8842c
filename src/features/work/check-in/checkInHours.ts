import dayjs, { type ConfigType } from 'dayjs'
import { isWhole, type TimeEntry } from '#/features/work/TimeField.tsx'
import { durationToMinutes, minutesToDuration } from '#/features/work/workTime.ts'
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

const wholeDay = 24 * 60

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

/** The break, the minutes worked as soon as there is a check-out, and what is wrong with the times. */
export const judgeTimes = (times: CheckInTimes) => {
  const whole = (name: keyof CheckInTimes) => (isWhole(times[name]) ? times[name] : undefined)
  const [checkIn = -Infinity, breakStart, breakEnd] = [whole('checkIn'), whole('breakStart'), whole('breakEnd')]
  const isNightShift = (whole('checkOut') ?? Infinity) < checkIn
  /** On a night shift, what lies before the check-in is the next morning's. */
  const inOrder = (time: number) => (isNightShift && time < checkIn ? time + wholeDay : time)
  const checkOut = inOrder(whole('checkOut') ?? Infinity)
  const isOutside = (time: number, start: number) => inOrder(time) < start || inOrder(time) > checkOut

  const rangeError =
    breakStart !== undefined && isOutside(breakStart, checkIn)
      ? 'breakStartTimeError'
      : breakEnd !== undefined && isOutside(breakEnd, breakStart === undefined ? -Infinity : inOrder(breakStart))
        ? 'breakEndTimeError'
        : undefined
  const hasBreakTimes = breakStart !== undefined && breakEnd !== undefined && !rangeError
  const pause = hasBreakTimes ? inOrder(breakEnd) - inOrder(breakStart) : whole('breakTotal')

  const worked = checkOut - checkIn - (pause ?? 0)
  const isTooShort = worked < 1
  return { pause, rangeError, isTooShort, worked: isTooShort || worked === Infinity ? undefined : worked }
}

/** A field that shows anything but a whole time, or nothing where nothing was, would send an older one unseen. */
export const isSettled = (edits: Partial<CheckInTimes>, recorded: CheckInTimes) =>
  Object.entries(edits).every(
    ([name, entry]) => isWhole(entry) || (entry === null && recorded[name as keyof CheckInTimes] === null),
  )

/**
 * The day with the times in it; the given one stays as it is. A time that hasn't been changed stays the instant that it
 * was, also where a clock shows it twice that night.
 */
export const writeTimes = (day: TimesheetDetail, times: CheckInTimes, recording: Recording): TimesheetDetail => {
  const { now, useTimeBreak } = recording
  const { pause } = judgeTimes(times)
  const write = (entry: TimeEntry, former?: string | null) => {
    if (!isWhole(entry)) return null
    if (former && read(former) === entry) return former
    if (minutesOf(now) === entry) return now.toISOString()
    const date = dayjs(day.startTime ?? now).startOf('minute')
    return date
      .hour(Math.floor(entry / 60))
      .minute(entry % 60)
      .toISOString()
  }
  return {
    ...day,
    startTime: write(times.checkIn, day.startTime),
    endTime: write(times.checkOut, day.endTime),
    ...(useTimeBreak && {
      breakStartTime: write(times.breakStart, day.breakStartTime),
      breakEndTime: write(times.breakEnd, day.breakEndTime),
    }),
    breakDayTime: pause === undefined ? null : minutesToDuration(pause),
  }
}
