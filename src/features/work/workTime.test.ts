/*
 * Checks that working times keep their meaning on their way from a record to the screen and back.
 * Tables cover durations, clock times and minutes worked; the zone tests send a day through
 * display conversion and then feed that result to the conversion for sending. The phone's zone is
 * simulated through `process.env.TZ`, state that the whole process shares, so a test has to set it
 * before it converts anything.
 */
import { afterEach, describe, expect, test } from 'vitest'
import {
  calculateWorkingHours,
  clockTimeOn,
  convertDayForDisplay,
  convertDayForSending,
  durationToMinutes,
  minutesToDuration,
  shortWorkingTime,
} from '#/features/work/workTime.ts'

/**
 * Read while the file loads, before a test has put another zone in its place.
 */
const own = process.env.TZ
afterEach(() => {
  process.env.TZ = own
})

/**
 * The conversions replace only `startTime` and `endTime`, so the tests spread this day and add
 * just those two.
 */
const day = { id: 'd1', weekDay: '2026-03-02T00:00:00' }
const at = (time: string) => `2026-03-02T${time}`

// The last column is the normal form, not an echo: "P0DT1H5M0S" comes back without its empty
// parts, and null comes back as the zero duration "P0D".
test.each([
  ['PT1H30M', 90, 'PT1H30M'],
  ['PT45M', 45, 'PT45M'],
  ['PT8H', 480, 'PT8H'],
  ['P0DT1H5M0S', 65, 'PT1H5M'],
  ['P0D', 0, 'P0D'],
  [null, 0, 'P0D'],
])('the duration %s is %i minutes', (text, minutes, sent) => {
  expect(durationToMinutes(text)).toBe(minutes)
  expect(minutesToDuration(minutes)).toBe(sent)
})

test('a duration shows as a clock time of its day', () => {
  expect(clockTimeOn(day.weekDay, 90)).toBe(at('01:30'))
})

test.each([
  { worked: ['08:00', '16:00'], total: '8h 00m' },
  { worked: ['22:00', '06:00'], total: '8h 00m' },
  { worked: ['22:00', '06:00'], pause: 'PT30M', total: '7h 30m' },
  { worked: ['08:00', '16:00'], pause: 'PT8H', total: '0h 00m' },
  { worked: ['08:00', '16:00'], pause: 'PT9H', total: '0h 00m' },
  { worked: ['08:00', '15:35'], pause: 'PT30M', absence: 'PT2H', isAbsent: true, total: '5h 05m' },
  { worked: ['08:00', '16:00'], absence: 'PT2H', isAbsent: false, total: '8h 00m' },
  { worked: ['08:00', null], total: undefined },
])('$worked less $pause and $absence is $total', ({ worked: [start, end], pause, absence, isAbsent, total }) => {
  // Null passes through `&&` and stays a missing time. From 22:00 to 06:00 the span is 360 - 1320
  // + 1440 = 480 minutes; a pause longer than the span stops at 0.
  const minutes = calculateWorkingHours({
    startTime: start && at(start),
    endTime: end && at(end),
    breakDayTime: pause,
    absentTotalTime: absence,
    absentDayFlag: isAbsent,
  })
  // An unfinished day has no total, which must stay distinct from "0h 00m".
  expect(minutes === undefined ? undefined : shortWorkingTime(minutes)).toBe(total)
})

/** Each phone stands in another zone; on some of these nights its own clocks change as well. */
describe.each(['UTC', 'America/New_York', 'Europe/Berlin', 'Pacific/Auckland'])('on a phone in %s', (phone) => {
  // Columns are zone, text received, clock time shown and instant sent. At 02:30 on 8 March in
  // Toronto neither neighbouring day's offset reads back as 02:30, so the earlier day's, five
  // hours, gives 07:30Z.
  test.each([
    ['America/Toronto', '2026-03-02T12:00:30Z', '2026-03-02T07:00', '2026-03-02T12:00:00.000Z'],
    ['America/Toronto', '2026-03-02T12:00:00+01:00', '2026-03-02T06:00', '2026-03-02T11:00:00.000Z'],
    ['America/Toronto', '2026-03-02 07:00:00', '2026-03-02T07:00', '2026-03-02T12:00:00.000Z'],
    ['Asia/Kolkata', '2026-03-02T20:15:00Z', '2026-03-03T01:45', '2026-03-02T20:15:00.000Z'],
    // Before, in and after the hour that is left out in Toronto and New York.
    ['America/Toronto', '2026-03-08T06:30:00Z', '2026-03-08T01:30', '2026-03-08T06:30:00.000Z'],
    ['America/Toronto', '2026-03-08T02:30:00', '2026-03-08T02:30', '2026-03-08T07:30:00.000Z'],
    ['America/Toronto', '2026-03-08T07:30:00Z', '2026-03-08T03:30', '2026-03-08T07:30:00.000Z'],
    // A clock time that doesn't exist where the phone is.
    ['America/Bogota', '2026-03-08T07:30:00Z', '2026-03-08T02:30', '2026-03-08T07:30:00.000Z'],
    // The hour that comes twice, and the one after it.
    ['Europe/Berlin', '2026-10-25T00:30:00Z', '2026-10-25T02:30', '2026-10-25T00:30:00.000Z'],
    ['Europe/Berlin', '2026-10-25T02:30:00Z', '2026-10-25T03:30', '2026-10-25T02:30:00.000Z'],
  ])('%s shows %s as %s, and sends %s', (zone, received, shown, sent) => {
    // Set in the test itself, since the body of `describe` runs while tests are still being
    // collected.
    process.env.TZ = phone
    const displayed = convertDayForDisplay({ ...day, startTime: received, endTime: null }, zone)
    expect(displayed).toMatchObject({ startTime: shown, endTime: null })
    // Without a former day the instant is worked out from the clock time alone, so the 30 seconds
    // of the first case are gone.
    expect(convertDayForSending(displayed, zone)).toMatchObject({ startTime: sent, endTime: null })
  })
})

test('in the hour that comes twice, a time that nobody has changed stays the moment that it was', () => {
  // 06:30Z is the second 01:30 of that night in Toronto; worked out from the clock time alone, it
  // would become 05:30Z.
  const former = { ...day, startTime: '2026-11-01T06:30:20.000Z', endTime: '2026-11-01T14:00:00.000Z' }
  // Only the end is typed anew. The start still shows what the former one shows, so that instant
  // is kept, cut to the minute.
  const typed = { ...convertDayForDisplay(former, 'America/Toronto'), endTime: '2026-11-01T09:30' }
  expect(convertDayForSending(typed, 'America/Toronto', former)).toMatchObject({
    startTime: '2026-11-01T06:30:00.000Z',
    endTime: '2026-11-01T14:30:00.000Z',
  })
})

test.each([undefined, 'Nowhere/Atlantis'])('with the zone %s the phone’s own holds', (zone) => {
  // Undefined leaves `Intl` to its default zone, and an unknown name makes it throw, which ends in
  // the same default. Both therefore show Toronto's 07:00 for 12:00Z.
  process.env.TZ = 'America/Toronto'
  const displayed = convertDayForDisplay({ ...day, startTime: '2026-03-02T12:00:00.000Z' }, zone)
  expect(displayed.startTime).toBe(at('07:00'))
  expect(convertDayForSending(displayed, zone).startTime).toBe('2026-03-02T12:00:00.000Z')
})
