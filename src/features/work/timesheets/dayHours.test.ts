/*
 * Checks how a day's record becomes editable hours and goes back, and how those hours are judged.
 * One plain working day is the base, and the cases lay their changes over the hours read from it.
 * Judging comes first, then writing, including the date that typed times get in different time
 * zones, and last the rule for night shifts.
 */
import { expect, test } from 'vitest'
import { type DayHours, isNightShift, judgeHours, readHours, writeHours } from '#/features/work/timesheets/dayHours.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

/**
 * Eight hours less a break of 30 minutes make 450 minutes. With no absent time given, that entry
 * reads as null.
 */
const day: TimesheetDetail = {
  id: 'd1',
  weekDay: '2026-03-02T00:00:00',
  startTime: '2026-03-02T08:00',
  endTime: '2026-03-02T16:00',
  breakDayTime: 'PT30M',
  absentDayFlag: false,
  absenceReason: 0,
}
/**
 * Serves both for a time of day, as minutes since midnight, and for a length of time: `at(7, 30)`
 * is 450.
 */
const at = (hours: number, minutes = 0) => hours * 60 + minutes
const edited = (changes: Partial<DayHours>) => ({ ...readHours(day), ...changes })

// A case without `total` expects none, as when the end is missing. A break of 7 hours leaves 480 -
// 420 = 60 minutes, while one of exactly 8 leaves 0 and is already to blame.
test.each<{ changes: Partial<DayHours>; last?: 'breakTime' | 'absentTime'; total?: number; blamed?: string }>([
  { changes: {}, total: at(7, 30) },
  { changes: { breakTime: at(9) }, total: 0, blamed: 'breakTime' },
  { changes: { breakTime: at(7) }, total: at(1) },
  { changes: { isAbsent: true, absentTime: at(8) }, last: 'absentTime', total: 0, blamed: 'absentTime' },
  // What takes nothing isn't to blame, nor is an absence that is off.
  { changes: { breakTime: at(8), isAbsent: true, absentTime: 0 }, last: 'absentTime', total: 0, blamed: 'breakTime' },
  { changes: { breakTime: at(8), absentTime: at(8) }, last: 'absentTime', total: 0, blamed: 'breakTime' },
  { changes: { breakTime: null, isAbsent: true, absentTime: at(8) }, total: 0, blamed: 'absentTime' },
  { changes: { end: null } },
])('$changes make $total minutes, by the fault of $blamed', ({ changes, last, total, blamed }) => {
  const judged = judgeHours(day, edited(changes), last)
  // `toEqual` treats an undefined property like a missing one, so cases may leave out `total` and
  // `blamed`.
  expect(judged).toEqual({ total, blamed, canBeSaved: total !== undefined && !blamed })
})

test('a half-typed break holds the day back, an empty one is none', () => {
  expect(judgeHours(day, edited({ breakTime: 'unfinished' })).canBeSaved).toBe(false)
  expect(judgeHours(day, edited({ breakTime: null })).canBeSaved).toBe(true)
  // A field that isn't on show holds nothing back.
  expect(judgeHours(day, edited({ absentTime: 'unfinished' })).canBeSaved).toBe(true)
})

test('the day gets the picked times on its own date, and keeps what was not changed', () => {
  // The shift ends on the next date. Since the end isn't changed, it must come back with that date
  // and not be moved to the day's own.
  const nightShift = { ...day, startTime: '2026-03-02T22:00', endTime: '2026-03-03T06:00' }
  // The absence is off, so the hour typed for it is written as null. A break of 0 is a real entry
  // and becomes `P0D`, unlike the empty one further down, which becomes null.
  const hours = { ...readHours(nightShift), start: at(23, 5), breakTime: 0, reason: 1 as const, absentTime: at(1) }
  expect(writeHours(nightShift, hours)).toEqual({
    ...nightShift,
    startTime: '2026-03-02T23:05',
    breakDayTime: 'P0D',
    absenceReason: 1,
    absentTotalTime: null,
  })
  expect(nightShift.startTime).toBe('2026-03-02T22:00')
  expect(writeHours(day, edited({ breakTime: null, isAbsent: true, absentTime: at(1, 5) }))).toMatchObject({
    breakDayTime: null,
    absentDayFlag: true,
    absentTotalTime: 'PT1H5M',
  })
})

test.each([
  ['Europe/Warsaw', '2026-12-24T23:00:00.000Z'],
  ['America/Toronto', '2026-12-25T00:00:00.000Z'],
])('in %s hours typed for the day %s are those of Christmas Day', (zone, weekDay) => {
  // In Warsaw 23:00 UTC is midnight of the 25th, but in Toronto 00:00 UTC is still the evening of
  // the 24th. Converting to local time alone would therefore give the wrong date in the second
  // case.
  const own = process.env.TZ
  process.env.TZ = zone
  const written = writeHours({ id: 'd1', weekDay }, edited({}))
  expect(written).toMatchObject({ weekDay, startTime: '2026-12-25T08:00', endTime: '2026-12-25T16:00' })
  process.env.TZ = own
})

// A start at 05:30 counts although the work ends the same day; a start at exactly 06:00 doesn't.
test.each([
  [at(22), at(6), true],
  [at(5, 30), at(13, 30), true],
  [at(6), at(14), false],
])('work from minute %i to %i is a night shift: %s', (start, end, isNight) => {
  expect(isNightShift(edited({ start, end }))).toBe(isNight)
})
