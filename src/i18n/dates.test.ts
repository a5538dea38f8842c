/*
 * Checks that a day stays the same day however it was written, in whichever zone and language it
 * is read, and that dates and bookings are shown and sorted by it. The functions under test depend
 * on surroundings that the whole file shares: the stored language settings, the global locale of
 * dayjs, the system clock and `process.env.TZ`. Tests set what they need of these before they call
 * anything, and the hooks reset them between tests.
 */
import dayjs from 'dayjs'
import 'dayjs/locale/fr-ca'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { loadNames } from '#/i18n/dateLocales.ts'
import {
  bookingPhase,
  calendarDay,
  formatDate,
  formatRelativeDate,
  getDateFormat,
  getLongDateFormat,
  periodPhase,
  readDay,
  splitBookingsByDay,
  toEnglishDate,
  writeDay,
} from '#/i18n/dates.ts'
import { stubStorage } from '../../tests/helpers/storage.ts'

const entries = stubStorage()
/**
 * Written as JSON under the key from which the date functions get the user's language and
 * patterns.
 */
const remember = (config: object) => entries.set('i18nConfig', JSON.stringify(config))

beforeEach(() => {
  // Noon on 22 December, as months count from 0. The relative dates and the bookings further down
  // are reckoned from this moment.
  vi.useFakeTimers({ now: new Date(2026, 11, 22, 12) })
})
afterEach(() => {
  entries.clear()
  // The locale is global to dayjs, so a language chosen in one test would otherwise carry over to
  // the next.
  dayjs.locale('en')
  vi.useRealTimers()
})

test.each([
  { config: {}, format: 'DD MMM YYYY' },
  {
    config: { language: 'fr-CA', featureConfigLanguages: [{ code: 'fr-CA', dateFormat: 'YYYY-MM-DD' }] },
    format: 'YYYY-MM-DD',
  },
  { config: { language: 'fr-CA', featureConfigLanguages: [{ code: 'fr-CA' }] }, format: 'DD MMM YYYY' },
])('the date pattern of $config', ({ config, format }) => {
  remember(config)
  expect(getDateFormat()).toBe(format)
})

// `calendarDay` has to turn a missing text into null, because dayjs takes undefined for the
// present moment.
test.each([null, '', 'soon'])('there is no day in %j', (text) => {
  expect(readDay(text)).toBeNull()
  expect(calendarDay(text).isValid()).toBe(false)
})

const ownZone = process.env.TZ
afterEach(() => {
  process.env.TZ = ownZone
})

// Beside each zone stands the instant at which 25 December begins there.
describe.each([
  // West of Greenwich, east of it, and where noon in UTC is the next day.
  ['Pacific/Honolulu', '2026-12-25T10:00:00.000Z'],
  ['America/Los_Angeles', '2026-12-25T08:00:00.000Z'],
  ['America/Toronto', '2026-12-25T05:00:00.000Z'],
  ['UTC', '2026-12-25T00:00:00.000Z'],
  ['Europe/Warsaw', '2026-12-24T23:00:00.000Z'],
  ['Pacific/Auckland', '2026-12-24T11:00:00.000Z'],
])('in %s', (zone, midnight) => {
  beforeEach(() => {
    process.env.TZ = zone
  })
  // Midnight with any offset names the date beside it: "+02:00" is not converted, though that
  // moment is still the 24th in UTC.
  const dates = ['', 'T00:00:00', 'T00:00:00.000Z', 'T00:00:00+00:00', 'T00:00:00+02:00'].map(
    (end) => `2026-12-25${end}`,
  )

  test.each([midnight, ...dates])('Christmas Day can be written as %s', (text) => {
    expect(calendarDay(text).format('YYYY-MM-DD HH:mm')).toBe('2026-12-25 00:00')
    expect(readDay(text)?.format('YYYY-MM-DD HH:mm')).toBe('2026-12-25 00:00')
    // The last minute of the day itself, and below, the last one of the day before: the phase must
    // turn exactly at the phone's midnight.
    vi.setSystemTime(new Date(2026, 11, 25, 23, 59))
    expect(periodPhase({ startDate: text, endDate: text })).toBe('current')
    vi.setSystemTime(new Date(2026, 11, 24, 23, 59))
    expect(periodPhase({ startDate: text, endDate: text })).toBe('upcoming')
  })

  test('a day that the app has written stays that day, and goes back as it came', () => {
    // Written as noon in UTC, which is already 01:00 on the 26th in Auckland. `readDay` therefore
    // takes the date from the text and doesn't convert it.
    const written = writeDay(dayjs('2026-12-25'))
    expect(readDay(written)?.format('YYYY-MM-DD')).toBe('2026-12-25')
    // The day is unchanged, so the former text is returned as it was, not rewritten to noon.
    expect(writeDay(readDay(midnight)!, midnight)).toBe(midnight)
  })

  test('an assignment is current from its first evening to its last, whatever time that is in UTC', () => {
    // 19:00 in Toronto is midnight of the next day in UTC. Day 32 rolls over to 1 January.
    const evening = (day: number) => new Date(2026, 11, day, 19)
    const assignment = { checkIn: evening(30).toISOString(), checkOut: evening(31).toISOString() }
    const phases = [29, 30, 31, 32].map((day) => {
      vi.setSystemTime(evening(day))
      return bookingPhase(assignment)
    })
    expect(phases).toEqual(['upcoming', 'current', 'current', 'past'])
  })
})

const zones = [
  'Pacific/Honolulu',
  'America/Los_Angeles',
  'America/Toronto',
  'UTC',
  'Europe/Warsaw',
  'Asia/Kolkata',
  'Pacific/Auckland',
]

// Thirteen hours are added before the date is read: Honolulu's 15T10:00Z becomes 23:00 on the
// 15th, and Auckland's 14T11:00Z becomes 00:00 on the 15th, the two ends of what fits.
test.each([
  // Each midnight in the order of the zones.
  { day: '1990-01-15', midnights: ['15T10', '15T08', '15T05', '15T00', '14T23', '14T18:30', '14T11'] },
  // Midnight of Auckland's winter is noon in UTC, which is the day's own.
  { day: '1990-07-15', midnights: ['15T10', '15T07', '15T04', '15T00', '14T22', '14T18:30'] },
])('$day is the same day for every reader, wherever it was chosen', ({ day, midnights }) => {
  // "15T10" is padded to "15T10:00", while "14T18:30" already has its eight characters.
  const stored = midnights.map((time) => `${day.slice(0, 8)}${time.padEnd(8, ':00')}:00.000Z`)
  const dates = [day, `${day}T00:00:00`, `${day}T00:00:00+02:00`, `${day}T12:00:00.000Z`, `${day}T12:00:00+00:00`]
  for (const zone of zones) {
    process.env.TZ = zone
    // Each text stays beside its reading, so that a failure shows which one was misread.
    const read = [...stored, ...dates].map((text) => [text, readDay(text)?.format('YYYY-MM-DD HH:mm')])
    expect(read, zone).toEqual([...stored, ...dates].map((text) => [text, `${day} 00:00`]))
  }
})

test('dates are sent with English names, shown with those of the language, and read in both', () => {
  const featureConfigLanguages = [
    { code: 'en-US', dateFormat: 'MMM D, YYYY' },
    { code: 'fr-CA', dateFormat: 'D MMM YYYY' },
  ]
  remember({ language: 'fr-CA', featureConfigLanguages })
  dayjs.locale('fr-ca')
  const day = readDay('2026-12-30')
  expect([toEnglishDate(day), formatDate(day)]).toEqual(['30 Dec 2026', '30 déc. 2026'])
  // The third text keeps to the American pattern. It is read because the patterns of all
  // configured languages are tried, not just the user's.
  const readBack = ['30 Dec 2026', '30 déc. 2026', 'Dec 30, 2026'].map((text) => formatDate(readDay(text)))
  expect(new Set(readBack)).toEqual(new Set(['30 déc. 2026']))

  remember({ language: 'en-US', featureConfigLanguages })
  dayjs.locale('en')
  expect(formatDate(readDay('30 Dec 2026'))).toBe('Dec 30, 2026')
})

// Polish writes "grudzień" alone but "27 grudnia" beside a day, so the written date can be read
// back only if both forms are known.
test('a month is read in the form that it has beside a day', async () => {
  remember({ language: 'pl-PL', featureConfigLanguages: [{ code: 'pl-PL', dateFormat: 'D MMMM YYYY' }] })
  dayjs.locale(await loadNames('pl-PL'))
  expect(formatDate(readDay(formatDate('2026-12-27')), 'YYYY-MM-DD')).toBe('2026-12-27')
})

test.each([
  ['fr-CA', '5 mars 2026'],
  ['ms-MY', '5 Mac 2026'],
  ['ga-IE', '5 Márta 2026'],
  ['lb-LU', '5. Mäerz 2026'],
  ['no', '5. mars 2026'],
])('a date in %s is written as that language does: %s', async (language, written) => {
  // The code is resolved first: "ms-MY" falls back to "ms", and "no" becomes "nb".
  dayjs.locale(await loadNames(language))
  expect(formatDate('2026-03-05', getLongDateFormat())).toBe(written)
})

test.each([undefined, null, '', 'soon'])('the date %j draws no line', (date) => {
  expect(formatDate(date)).toBe('')
  // `String` merely fills the translator's place; the empty text is returned before it is called.
  expect(formatRelativeDate(date, 'posted', 'today', String, 'other')).toBe('')
})

/**
 * Negative hours lie ahead. It has to be called inside a test, where the clock is already the fake
 * one.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000)

// Whole days count: 36 hours are one day and 49 are two, from which on the date is written out.
// Two hours ahead also counts as 0 days, but is kept from reading "today" because it hasn't come
// yet.
test.each([
  { hours: 1, text: 'today' },
  { hours: 36, text: 'other' },
  { hours: 49, text: '20 Dec 2026' },
  { hours: -2, text: 'other' },
])('a date $hours hours ago reads "$text"', ({ hours, text }) => {
  // The inner call passes only a key and gets it back; the outer one passes `date`, which is the
  // text to compare.
  const translate = (key: string, values?: object) => (values ? (values as { date: string }).date : key)
  expect(formatRelativeDate(hoursAgo(hours), 'posted', 'today', translate, 'other')).toBe(text)
})

test('a booking is over the day after its last one, and begins on its first', () => {
  const [endsToday, endedYesterday, beginsTomorrow, isOpen] = [
    { checkIn: '2026-12-01', checkOut: '2026-12-22' },
    { checkIn: '2026-12-01', checkOut: '2026-12-21' },
    { checkIn: '2026-12-23' },
    { checkIn: '2026-12-22', checkOut: null },
  ]
  // "soon" and the empty booking have no readable first day and land in no group. Without a last
  // day a booking never counts as past.
  expect(splitBookingsByDay([endsToday, endedYesterday, beginsTomorrow, isOpen, { checkIn: 'soon' }, {}])).toEqual({
    past: [endedYesterday],
    current: [endsToday, isOpen],
    upcoming: [beginsTomorrow],
  })
  expect(splitBookingsByDay()).toEqual({ past: [], current: [], upcoming: [] })
})
