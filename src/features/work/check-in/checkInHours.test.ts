/*
 * Checks how times typed on a clock become stored instants, and how they are judged on the way.
 * Most tests follow the form's path: read a recorded day at a given moment, lay the typed edits
 * over it, then judge or write the result. Times typed are minutes since midnight, while recorded
 * ones are UTC instants, so each expectation depends on the time zone set before the test. The
 * hard cases are nights, breaks across midnight, clock changes and the choice between today and
 * the day before.
 */
import dayjs from 'dayjs'
import { afterEach, beforeEach, describe, expect, test } from 'vitest'
import {
  type CheckInTimes,
  isDayBefore,
  isSettled,
  judgeTimes,
  readTimes,
  withoutEarlyEnd,
  writeTimes,
} from '#/features/work/check-in/checkInHours.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

const own = process.env.TZ
// Toronto is five hours behind UTC on 2 March 2026, so 13:00Z reads as 08:00. The tests that loop
// over zones set their own after this.
beforeEach(() => {
  process.env.TZ = 'America/Toronto'
})
afterEach(() => {
  process.env.TZ = own
})

/**
 * Minutes since midnight, the unit of the form's fields: at(17, 5) is 1025.
 */
const at = (hours: number, minutes = 0) => hours * 60 + minutes
const blank: TimesheetDetail = { id: 'd1', weekDay: '2026-03-02T00:00:00' }
/**
 * 08:00:20 in Toronto. The odd seconds show whether an unchanged time goes back as the recorded
 * instant or is rebuilt from the clock, which would lose them.
 */
const begun = { ...blank, startTime: '2026-03-02T13:00:20.000Z' }
const onBreak = { ...begun, breakStartTime: '2026-03-02T17:00:00.000Z' }
/**
 * 17:05:30 in Toronto, so a field filled in with the current time holds 17:05.
 */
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
  // Spreading over the empty times makes each field that a row leaves out an expected null, so a
  // field filled in by mistake fails too.
  expect(readTimes(day, { now, ...recording })).toEqual({ ...none, ...times })
})

// Times are placed at or after the check-in, so a break at 07:00 after a check-in at 08:00 lands
// on the next morning, 1380 minutes on. Without a check-out the limit is now plus twelve hours,
// here 545 + 720 = 1265, hence the range error. At least one minute must remain: 510 minutes less
// a break of 509 passes, less 510 is too short.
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
  // What holds unless a row says otherwise: the pause is the typed length, and there is no error
  // and no time worked. A row that yields minutes worked therefore has to name them.
  const expected = { pause: times.breakTotal ?? undefined, rangeError: undefined, isTooShort: false, worked: undefined }
  expect(judgeTimes(blank, { ...none, ...times }, now)).toMatchObject({ ...expected, ...result })
})

test('recorded instants go back as they came, others on their date, and nothing in between', () => {
  const recording = { now, useTimeBreak: true }
  // The end of work is filled in from now, and only the end of the break is typed. Just that one
  // is built from the clock: 12:30 on the day of the check-in is 17:30Z.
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

/**
 * The local evening of 2 March: the check-in is at 22:00:20, the break starts at 23:45 and the
 * work ends at 06:10 on the 3rd. In UTC all three already fall on the 3rd, so taking the date from
 * the stored text would be wrong.
 */
const night = { ...blank, startTime: '2026-03-03T03:00:20.000Z' }
const nightBreak = { ...night, breakStartTime: '2026-03-03T04:45:00.000Z' }
const wholeNight = { ...night, endTime: '2026-03-03T11:10:00.000Z' }

test.each<{
  what: string
  day: TimesheetDetail
  at: string
  isBreak?: boolean
  edits?: Partial<CheckInTimes>
  sent: object
  /**
   * Left out where there is no check-out; the judgement must then give no minutes worked either.
   */
  worked?: number
}>([
  {
    what: 'a break that begins after midnight',
    day: night,
    at: '2026-03-03T05:30:10.000Z',
    isBreak: true,
    sent: { breakStartTime: '2026-03-03T05:30:10.000Z' },
  },
  {
    what: 'a break that ends after midnight',
    day: nightBreak,
    at: '2026-03-03T05:15:10.000Z',
    isBreak: true,
    sent: { breakEndTime: '2026-03-03T05:15:10.000Z', breakDayTime: 'PT30M' },
  },
  {
    what: 'the end of a break, corrected',
    day: nightBreak,
    at: '2026-03-03T05:30:10.000Z',
    isBreak: true,
    edits: { breakEnd: at(0, 15) },
    sent: { breakEndTime: '2026-03-03T05:15:00.000Z', breakDayTime: 'PT30M' },
  },
  {
    what: 'a check-out in the morning, corrected',
    day: night,
    at: '2026-03-03T11:10:30.000Z',
    edits: { checkOut: at(6) },
    sent: { startTime: night.startTime, endTime: '2026-03-03T11:00:00.000Z' },
    worked: at(8),
  },
  {
    what: 'a check-in, corrected the morning after',
    day: wholeNight,
    at: '2026-03-03T12:00:00.000Z',
    edits: { checkIn: at(21, 45) },
    sent: { startTime: '2026-03-03T02:45:00.000Z', endTime: wholeNight.endTime },
    worked: at(8, 25),
  },
  {
    what: 'a check-in before midnight, corrected to one after it',
    day: wholeNight,
    at: '2026-03-03T12:00:00.000Z',
    edits: { checkIn: at(0) },
    sent: { startTime: '2026-03-03T05:00:00.000Z', endTime: wholeNight.endTime },
    worked: at(6, 10),
  },
  {
    what: 'the end of a night that was written on the date of its start',
    day: { ...night, endTime: '2026-03-02T11:10:00.000Z' },
    at: '2026-03-03T12:00:00.000Z',
    sent: { endTime: wholeNight.endTime },
    worked: at(8, 10),
  },
  {
    what: 'a night that is an hour short',
    day: { ...blank, startTime: '2026-03-08T03:00:00.000Z' },
    at: '2026-03-08T10:10:00.000Z',
    edits: { checkOut: at(6) },
    sent: { endTime: '2026-03-08T10:00:00.000Z' },
    worked: at(7),
  },
  {
    what: 'a check-in in the hour that comes twice',
    day: blank,
    at: '2026-11-01T06:30:00.000Z',
    sent: { startTime: '2026-11-01T06:30:00.000Z' },
  },
  {
    what: 'a break from 01:45 to the second 01:15',
    day: { ...blank, startTime: '2026-11-01T02:00:00.000Z', breakStartTime: '2026-11-01T05:45:00.000Z' },
    at: '2026-11-01T06:15:00.000Z',
    isBreak: true,
    sent: { breakEndTime: '2026-11-01T06:15:00.000Z', breakDayTime: 'PT30M' },
  },
])('$what is the moment that it was', ({ day, at: time, isBreak, edits, sent, worked }) => {
  const recording = { now: new Date(time), useTimeBreak: true, isBreak }
  // Edits go over the times read, as when someone corrects a field that was filled in. Where a row
  // has none, the instants must survive the trip through clock minutes, even at the second 01:15
  // of a night when the clock is set back.
  const times = { ...readTimes(day, recording), ...edits }
  expect(judgeTimes(day, times, recording.now)).toMatchObject({ rangeError: undefined, isTooShort: false, worked })
  expect(writeTimes(day, times, recording)).toMatchObject(sent)
})

/** On some of the nights from the 9th to the 11th the clocks change, back or ahead. */
describe.each([
  ['America/Toronto', '2026-03-08'],
  ['America/Toronto', '2026-03-07'],
  ['America/Toronto', '2026-11-01'],
  ['Europe/Warsaw', '2026-03-28'],
  ['Pacific/Auckland', '2026-04-05'],
  ['Pacific/Auckland', '2026-01-10'],
])('in %s, when the 10th is %s', (zone, tenth) => {
  /** "11 06:10" */
  const on = (text: string) => {
    // Dates are counted from the 10th, so "09" is the day before it, whatever its real date. The
    // time is parsed as a local clock reading instead of being added as hours, which would be off
    // by one after a clock change.
    const [date, time] = text.split(' ') as [string, string]
    const day = dayjs(tenth).add(Number(date) - 10, 'day')
    return dayjs(`${day.format('YYYY-MM-DD')}T${time}`)
  }
  const minutes = (time?: string) => (time ? Number(time.slice(0, 2)) * 60 + Number(time.slice(3)) : null)

  // Typed at 17:30, a shift from 22:00 to 06:00 starts 270 minutes ahead, over the limit of 180,
  // and ends 750 ahead, over 720, so it was last night's. Typed at 18:40, one from 19:00 to 07:00
  // starts only 20 minutes ahead and stays today's.
  test.each<[opened: string, recorded: string | null, typed: string, stored: string, day?: string]>([
    ['10 14:00', null, '22:00 06:00', '09 22:00, 10 06:00', '09'],
    ['10 10:30', null, '22:00 06:00', '09 22:00, 10 06:00', '09'],
    ['10 17:30', null, '22:00 06:00', '09 22:00, 10 06:00', '09'],
    ['11 12:00', '11 08:00', '22:00 06:00', '10 22:00, 11 06:00', '10'],
    ['11 06:10', '10 18:05', '06:00 18:00', '10 06:00, 10 18:00'],
    ['11 02:30', null, '14:00 22:00', '10 14:00, 10 22:00', '10'],
    ['10 23:50', null, '00:00', '11 00:00'],
    ['10 06:50', null, '07:00 17:30', '10 07:00, 10 17:30'],
    ['10 06:30', null, '07:00 19:00', '10 07:00, 10 19:00'],
    ['10 06:00', null, '09:00 17:00', '10 09:00, 10 17:00'],
    ['10 21:50', null, '22:00 06:00', '10 22:00, 11 06:00'],
    ['10 18:40', null, '19:00 07:00', '10 19:00, 11 07:00'],
    ['10 23:50', null, '07:00 15:00', '10 07:00, 10 15:00'],
    ['10 23:50', null, '07:00', '10 07:00'],
    ['11 00:10', '10 23:50', '00:00', '11 00:00'],
    ['11 08:00', '10 23:50', '00:00 08:00', '11 00:00, 11 08:00'],
    ['11 00:20', '11 00:10', '23:00', '10 23:00', '10'],
    ['11 06:10', '10 22:04', '22:00 06:00', '10 22:00, 11 06:00'],
    // A correction of what was just said, and the end of a shift whose start was typed alone.
    ['10 23:55', '11 00:00', '23:45', '10 23:45'],
    ['11 06:10', '10 22:04', '00:30 06:00', '11 00:30, 11 06:00'],
    ['10 14:05', '10 22:00', '22:00 06:00', '09 22:00, 10 06:00', '09'],
    // Who checked in late, and who too early.
    ['11 07:05', '11 00:30', '19:00', '10 19:00', '10'],
    ['11 09:05', '11 09:00', '14:00', '11 14:00'],
    ['11 13:50', '11 05:30', '14:00', '11 14:00'],
  ])('at %s, with a check-in at %s, %s is %s', (opened, recorded, typed, stored, recordedIn) => {
    // Has to come before the first use of on, which reads its clock times in the zone of that
    // moment.
    process.env.TZ = zone
    const dayOn = (date: string): TimesheetDetail => ({ id: date, weekDay: on(`${date} 00:00`).format('YYYY-MM-DD') })
    const [today, yesterday] = [opened.slice(0, 2), String(Number(opened.slice(0, 2)) - 1).padStart(2, '0')]
    // A check-in dated before today belongs to yesterday's entry. Comparing text works because the
    // dates have two digits: "10 18:05" sorts before "11", and "11 00:10" after it.
    const shown = {
      ...dayOn(recorded && recorded < today ? yesterday : today),
      startTime: recorded && on(recorded).toISOString(),
    }
    const recording = { now: on(opened).toDate() }
    const [checkIn, checkOut] = typed.split(' ').map(minutes)
    const times = { ...none, checkIn: checkIn!, checkOut: checkOut ?? null }
    // Hours of the day before go to a blank yesterday, without the check-in recorded on the day
    // shown. The instants are worked out afresh from that day's date, so the choice has to come
    // before the writing.
    const target = isDayBefore(shown, times, recording.now) ? dayOn(yesterday) : shown
    const { id, startTime, endTime } = writeTimes(target, times, recording)
    // Missing times drop out, so a row that stores one moment also checks that no end was written.
    const written = [startTime, endTime].flatMap((time) => (time ? dayjs(time).format('YYYY-MM-DD HH:mm') : []))
    expect(written).toEqual(stored.split(', ').map((time) => on(time).format('YYYY-MM-DD HH:mm')))
    expect(id).toBe(recordedIn ?? shown.id)
  })
})

// Opened at 07:56 after a check-in for 08:00, the filled-in end would precede the start and is
// removed. After one at 07:50 it stays.
test.each([
  ['08:00', '2026-03-02T12:56:00.000Z', null],
  ['07:50', '2026-03-02T12:56:00.000Z', at(7, 56)],
  // Who opens it again later finds the end of the work, and before that none.
  ['08:00', '2026-03-02T21:00:00.000Z', at(16)],
])('with a check-in at %s the check-out that is filled in at %s is %s', (checkIn, opened, checkOut) => {
  const day = { ...blank, startTime: new Date(`2026-03-02T${checkIn}`).toISOString() }
  const recording = { now: new Date(opened) }
  expect(withoutEarlyEnd(day, readTimes(day, recording), recording.now).checkOut).toBe(checkOut)
})

// The rule for shifts written ahead decides this. Without it, a start 270 minutes from now and an
// end 780 minutes from now would pass both limits and move the shift to the day before.
test('a shift that was written down whole ahead of time keeps its day when its start is corrected', () => {
  const at9 = new Date('2026-03-02T09:00')
  const [startTime, endTime] = ['2026-03-02T14:00', '2026-03-02T22:00'].map((time) => new Date(time).toISOString())
  const planned = { id: 'd1', weekDay: '2026-03-02', startTime, endTime }
  expect(isDayBefore(planned, { ...none, checkIn: at(13, 30), checkOut: at(22) }, at9)).toBe(false)
})

test('the length of a break that was corrected in the timesheet stays until the times of the break change', () => {
  const day = { ...onBreak, breakEndTime: '2026-03-02T17:30:00.000Z', breakDayTime: 'PT45M' }
  const recording = { now, useTimeBreak: true }
  const times = { ...readTimes(day, recording), checkOut: at(16) }
  // The break times span 30 minutes, yet the recorded 45 stay, as only the check-out changed.
  // Moving the end of the break to 12:20 makes its times count again: 20 minutes.
  expect(writeTimes(day, times, recording).breakDayTime).toBe('PT45M')
  expect(writeTimes(day, { ...times, breakEnd: at(12, 20) }, recording).breakDayTime).toBe('PT20M')
})

test.each<[Partial<CheckInTimes>, boolean]>([
  [{}, true],
  [{ checkOut: at(16) }, true],
  [{ checkOut: null }, true],
  [{ checkOut: 'unfinished' }, false],
  [{ checkIn: null }, false],
])('with %o the fields show what would be sent: %s', (edits, isSent) => {
  // A blank day has the current time as its check-in and no check-out. Emptying the check-out
  // therefore changes nothing, while emptying the check-in would hide a time that is still sent.
  expect(isSettled(edits, readTimes(blank, { now }))).toBe(isSent)
})
