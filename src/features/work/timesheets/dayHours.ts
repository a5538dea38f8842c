import { isWhole, type TimeEntry } from '#/features/work/TimeField.tsx'
import {
  calculateWorkingHours,
  clockTimeOn,
  clockToMinutes,
  durationToMinutes,
  minutesToDuration,
} from '#/features/work/workTime.ts'
import type { AbsenceReason } from '#/lib/enumerations.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

/** What the editor of a day's hours holds. */
export interface DayHours {
  start: TimeEntry
  end: TimeEntry
  breakTime: TimeEntry
  isAbsent: boolean
  reason?: AbsenceReason
  absentTime: TimeEntry
}

/** A length of time that a day's total is short of. */
export type Deduction = 'breakTime' | 'absentTime'

const clockEntry = (time?: string | null) => (time ? clockToMinutes(time) : null)
const durationEntry = (duration?: string | null) => (duration ? durationToMinutes(duration) : null)

export const readHours = (day: TimesheetDetail): DayHours => ({
  start: clockEntry(day.startTime),
  end: clockEntry(day.endTime),
  breakTime: durationEntry(day.breakDayTime),
  isAbsent: day.absentDayFlag ?? false,
  reason: day.absenceReason,
  absentTime: durationEntry(day.absentTotalTime),
})

/** Every time lies on the day's own date, but for one that hasn't been changed: that goes back as it came. */
const writeClock = (entry: TimeEntry, day: TimesheetDetail, former?: string | null) => {
  if (!isWhole(entry)) return null
  return former && clockToMinutes(former) === entry ? former : clockTimeOn(day.weekDay, entry)
}

const writeDuration = (entry: TimeEntry) => (isWhole(entry) ? minutesToDuration(entry) : null)

/** The day with the hours in it; the given one stays as it is. */
export const writeHours = (day: TimesheetDetail, hours: DayHours): TimesheetDetail => ({
  ...day,
  startTime: writeClock(hours.start, day, day.startTime),
  endTime: writeClock(hours.end, day, day.endTime),
  breakDayTime: writeDuration(hours.breakTime),
  absentDayFlag: hours.isAbsent,
  absenceReason: hours.reason,
  absentTotalTime: hours.isAbsent ? writeDuration(hours.absentTime) : null,
})

/**
 * The minutes worked, nothing while start or end is missing, and what leaves nothing of them: the deduction that was
 * edited last, or the other where that one takes nothing.
 */
export const judgeHours = (day: TimesheetDetail, hours: DayHours, lastEdited: Deduction = 'breakTime') => {
  const total = calculateWorkingHours(writeHours(day, hours))
  const other: Deduction = lastEdited === 'breakTime' ? 'absentTime' : 'breakTime'
  const takes = (deduction: Deduction) =>
    isWhole(hours[deduction]) && hours[deduction] > 0 && (deduction === 'breakTime' || hours.isAbsent)
  const blamed = total === 0 ? [lastEdited, other].find(takes) : undefined
  const entries = [hours.start, hours.end, hours.breakTime, hours.isAbsent && hours.absentTime]
  return { total, blamed, canBeSaved: total !== undefined && !blamed && !entries.includes('unfinished') }
}

/** Work that goes on into the next morning, or that begins before six. */
export const isNightShift = ({ start, end }: DayHours) =>
  isWhole(start) && isWhole(end) && (end < start || start < 6 * 60)
