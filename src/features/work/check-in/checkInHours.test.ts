import { afterEach, beforeEach, expect, test } from 'vitest'
import {
  type CheckInTimes,
  isSettled,
  judgeTimes,
  readTimes,
  writeTimes,
} from '#/features/work/check-in/checkInHours.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

const own = process.env.TZ
beforeEach(() => {
  process.env.TZ = 'America/Toronto'
})
afterEach(() => {
  process.env.TZ = own
})

const at = (hours: number, minutes = 0) => hours * 60 + minutes
const blank: TimesheetDetail = { id: 'd1', weekDay: '2026-03-02T00:00:00' }
const begun = { ...blank, startTime: '2026-03-02T13:00:20.000Z' }
const onBreak = { ...begun, breakStartTime: '2026-03-02T17:00:00.000Z' }
const now = new Date('2026-03-02T22:05:30.000Z')
const none: CheckInTimes = { checkIn: null, checkOut: null, breakStart: null, breakEnd: null, breakTotal: null }

test.each<{ what: string; day: TimesheetDetail; useTimeBreak?: boolean; isBreak?: boolean; times: object }>([
  { what: 'check-in', day: blank, times: { checkIn: at(17, 5) } },
  { what: 'check-out', day: begun, times: { checkIn: at(8), checkOut: at(17, 5), breakTotal: 0 } },
  { what: 'check-out', day: begun, useTimeBreak: true, times: { checkIn: at(8), checkOut: at(17, 5) } },
  {
    what: 'break',
    day: begun,
    useTimeBreak: true,
    isBreak: true,
    times: { checkIn: at(8), breakStart: at(17, 5), breakTotal: 0 },
  },
  {
    what: 'end of the break',
    day: onBreak,
    useTimeBreak: true,
    isBreak: true,
    times: { checkIn: at(8), breakStart: at(12), breakEnd: at(17, 5), breakTotal: 0 },
  },
])('the $what is now, all else as recorded', ({ day, times, ...recording }) => {
  expect(readTimes(day, { now, ...recording })).toEqual({ ...none, ...times })
})

test.each<[times: Partial<CheckInTimes>, result: object]>([
  [{ checkIn: at(8) }, { isTooShort: false }],
  [{ checkIn: at(8, 30), checkOut: at(17), breakTotal: 45 }, { worked: at(7, 45) }],
  [{ checkIn: at(8, 30), checkOut: at(17), breakTotal: at(8, 29) }, { worked: 1 }],
  [{ checkIn: at(8, 30), checkOut: at(17), breakTotal: at(8, 30) }, { isTooShort: true }],
  [{ checkIn: at(9), checkOut: at(9) }, { isTooShort: true }],
  [
    { checkIn: at(8), checkOut: at(16), breakStart: at(12), breakEnd: at(12, 30) },
    { pause: 30, worked: at(7, 30) },
  ],
  [{ checkIn: at(8), breakStart: at(7) }, { rangeError: 'breakStartTimeError' }],
  [
    { checkIn: at(8), checkOut: at(16), breakStart: at(12), breakEnd: at(17) },
    { rangeError: 'breakEndTimeError', worked: at(8) },
  ],
  [{ checkIn: at(8), breakStart: at(12), breakEnd: at(11) }, { rangeError: 'breakEndTimeError' }],
  [{ checkIn: at(22), checkOut: at(6) }, { worked: at(8) }],
  // On a night shift the break is the next morning's, or goes on into it.
  [
    { checkIn: at(22), checkOut: at(6), breakStart: at(2), breakEnd: at(3) },
    { pause: 60, worked: at(7) },
  ],
  [
    { checkIn: at(22), checkOut: at(6), breakStart: at(23, 45), breakEnd: at(0, 15) },
    { pause: 30, worked: at(7, 30) },
  ],
  [
    { checkIn: at(22), checkOut: at(6), breakStart: at(12) },
    { rangeError: 'breakStartTimeError', worked: at(8) },
  ],
])('%o: %o', (times, result) => {
  const expected = { pause: times.breakTotal ?? undefined, rangeError: undefined, isTooShort: false, worked: undefined }
  expect(judgeTimes({ ...none, ...times })).toMatchObject({ ...expected, ...result })
})

test('recorded instants go back as they came, others on their date, and nothing in between', () => {
  const recording = { now, useTimeBreak: true }
  const times = { ...readTimes(onBreak, recording), breakEnd: at(12, 30) }
  expect(writeTimes(onBreak, times, recording)).toEqual({
    ...onBreak,
    endTime: now.toISOString(),
    breakEndTime: '2026-03-02T17:30:00.000Z',
    breakDayTime: 'PT30M',
  })
  expect(writeTimes(blank, readTimes(blank, { now }), { now })).toEqual({
    ...blank,
    startTime: now.toISOString(),
    endTime: null,
    breakDayTime: null,
  })
})

test('a check-in in the hour that comes twice is the one that it is', () => {
  const second = new Date('2026-11-01T06:30:00.000Z')
  expect(writeTimes(blank, readTimes(blank, { now: second }), { now: second }).startTime).toBe(second.toISOString())
})

test.each<[Partial<CheckInTimes>, boolean]>([
  [{}, true],
  [{ checkOut: at(16) }, true],
  [{ checkOut: null }, true],
  [{ checkOut: 'unfinished' }, false],
  [{ checkIn: null }, false],
])('with %o the fields show what would be sent: %s', (edits, isSent) => {
  expect(isSettled(edits, readTimes(blank, { now }))).toBe(isSent)
})
