/*
 * Checks nextClocking under a clock that stands at 18:00 on 22 December 2026. A small helper
 * builds each moment from local time, and tables go through the choice between check-in and
 * check-out, nights that pass midnight, the search for a working day and the end of the
 * assignment.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { nextClocking } from '#/features/home/page/nextClocking.ts'
import { stubStorage } from '../../../../tests/helpers/storage.ts'

stubStorage()
// Months count from zero, so 11 is December. nextClocking itself asks the clock only whether
// checkOut falls today, and only for a day with an endTime.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 11, 22, 18) }))
afterEach(() => void vi.useRealTimers())

const at = (day: number, hour: number) => new Date(2026, 11, day, hour).toISOString()
const today = at(22, 0)
const [begun, ended] = [{ startTime: at(22, 8) }, { endTime: at(22, 16) }]

test.each([
  { when: 'before the shift', day: {}, key: 'home.nextCheckIn', date: '08:00 - 22 Dec 2026' },
  { when: 'during the shift', day: begun, key: 'home.nextCheckOut', date: '16:00 - 22 Dec 2026' },
  { when: 'after the shift', day: { ...begun, ...ended }, key: 'home.nextCheckIn', date: '08:00 - 23 Dec 2026' },
])('$when an assignment names its next check-in or check-out', ({ day, key, date }) => {
  // The contracted times lie on the 1st, yet only their time of day counts: 08:00 is joined to the
  // 22nd or the 23rd.
  const assignment = { id: 's1', contractedStartTime: at(1, 8), contractedEndTime: at(1, 16), checkOut: at(31, 16) }
  expect(nextClocking(assignment, { id: 'd1', weekDay: today, ...day })).toEqual({ key, date })
})

test.each([
  { start: at(22, 22), contractedEndTime: at(2, 6), date: '06:00 - 23 Dec 2026' },
  { start: at(22, 0), contractedEndTime: at(2, 6), date: '06:00 - 22 Dec 2026' },
  { start: at(22, 22), contractedEndTime: undefined, date: '22 Dec 2026' },
])('a night that has begun at $start ends in the morning after: $date', ({ start, contractedEndTime, date }) => {
  // An end that reads earlier than the start belongs to the next morning: 06:00 comes before
  // 22:00, so the 22nd becomes the 23rd, but not before 00:00.
  const next = nextClocking({ id: 's1', contractedEndTime }, { id: 'd1', weekDay: today, startTime: start })
  expect(next).toEqual({ key: 'home.nextCheckOut', date })
})

const workdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday']

/** The 25th of that December is a Friday, and so is the first day of the next year. */
test.each([
  { weekDay: at(22, 0), date: '23 Dec 2026' },
  { weekDay: at(25, 0), date: '28 Dec 2026' },
  { weekDay: at(31, 0), date: '04 Jan 2027' },
  { weekDay: at(26, 0), isBlank: true, date: '28 Dec 2026' },
  { weekDay: at(25, 0), recurrenceDays: [], date: '26 Dec 2026' },
  { weekDay: at(25, 0), holidays: null, date: '26 Dec 2026' },
  { weekDay: at(25, 0), checkOut: at(27, 12), date: undefined },
])('the next check-in lies on a day that is worked: %o', ({ weekDay, isBlank, date, ...assignment }) => {
  const holidays = [{ date: '2027-01-01T00:00:00.000Z', status: 'active' }]
  // A blank day may itself be the next one; a finished day starts the search on the day after. So
  // the 31st, worked, passes over the holiday and the weekend to the 4th.
  const detail = { id: 'd1', weekDay, ...(!isBlank && { ...begun, ...ended }) }
  expect(nextClocking({ id: 's1', recurrenceDays: workdays, holidays, ...assignment }, detail)?.date).toBe(date)
})

test.each([
  { what: 'the last night', checkOut: at(22, 6), date: undefined },
  { what: 'a night before the last', checkOut: at(23, 6), date: '22:00 - 22 Dec 2026' },
  { what: 'a last day without its time', checkOut: '2026-12-22T00:00:00', date: '22:00 - 22 Dec 2026' },
])('a check-in is named only where the assignment still lasts: $what', ({ checkOut, date }) => {
  // The check-in would be at 22:00 on the 22nd. Midnight sharp as checkOut stretches to the end of
  // that day, so 22:00 still fits.
  const next = nextClocking({ id: 's1', contractedStartTime: at(1, 22), checkOut }, { id: 'd1', weekDay: today })
  expect(next?.date).toBe(date)
})

test('nothing follows the last shift, nor a day that is not known', () => {
  const assignment = { id: 's1', checkOut: at(22, 16) }
  expect(nextClocking(assignment, { id: 'd1', weekDay: today, ...begun, ...ended })).toBeUndefined()
  expect(nextClocking(assignment)).toBeUndefined()
  expect(nextClocking({ id: 's1' }, { id: 'd1', weekDay: 'soon' })).toBeUndefined()
})
