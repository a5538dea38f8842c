import dayjs, { type Dayjs, type ManipulateType } from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import localizedFormat from 'dayjs/plugin/localizedFormat'
import { getI18nConfig } from '#/store/storage.ts'
import type { Translate } from '#/lib/translate.ts'

// "5th", texts in the user's format, and the order of a language's own dates.
dayjs.extend(advancedFormat)
dayjs.extend(customParseFormat)
dayjs.extend(localizedFormat)

type DateLike = string | Date | Dayjs

const defaultFormat = 'DD MMM YYYY'

/** The date pattern of the user's language. */
export const getDateFormat = () => {
  const { featureConfigLanguages = [], language } = getI18nConfig() ?? {}
  return featureConfigLanguages.find(({ code }) => code === language)?.dateFormat || defaultFormat
}

/** For fields that write the month out: "December 24th, 2026", and in other languages as those do. */
export const getLongDateFormat = () => (dayjs.locale() === 'en' ? 'MMMM Do, YYYY' : 'LL')

/** The date as the user's language writes it; nothing for a missing or unreadable one, so that no line is drawn. */
export const formatDate = (date?: DateLike | null, format = getDateFormat()) =>
  date && dayjs(date).isValid() ? dayjs(date).format(format) : ''

/** A day for the backend in the user's pattern, with English names whatever the language. */
export const toEnglishDate = (day: Dayjs | null) => formatDate(day?.locale('en'))

/** The user's pattern, and those of languages which the user may have spoken before. */
const knownPatterns = () => {
  const languages = getI18nConfig()?.featureConfigLanguages ?? []
  return [getDateFormat(), ...languages.map(({ dateFormat }) => dateFormat || defaultFormat), defaultFormat]
}

/** All forms of the months' names, the longest first: many languages change them beside a day. */
const monthsOf = (names: string, token: string) =>
  Array.from({ length: 12 }, (_, month) => dayjs(new Date(2000, month)).locale(names))
    .flatMap((first) =>
      [first.format(token), first.format(`D ${token}`).slice(2)].map((name) => ({ name, number: first.format('MM') })),
    )
    .toSorted((one, other) => other.name.length - one.name.length)

/** The day in a text that keeps to the pattern, whichever form of its month's name it has. */
export const parseDay = (text: string, pattern: string, names = dayjs.locale()) => {
  const [token] = /MMMM?/.exec(pattern) ?? []
  const month = token && monthsOf(names, token).find(({ name }) => text.includes(name))
  if (!month) return dayjs(text, pattern, names, true)
  return dayjs(text.replace(month.name, month.number), pattern.replace(token, 'MM'), names, true)
}

/**
 * The day that a record names, as a timesheet or an absence does: midnight is that of the date beside it, whatever zone
 * follows, any other moment falls on a day of the phone's.
 */
export const calendarDay = (text?: string | null) =>
  dayjs(text?.replace(/T00:00[:0.]*(Z|[+-][\d:]+)$/, '') || null).startOf('day')

/**
 * The date for which a day was stored, whoever reads it. One with a zone was midnight where it was chosen: thirteen hours
 * later that date has come in UTC and hasn't ended, from Honolulu to Auckland's summer. Noon in UTC is from `writeDay`.
 */
const storedDate = (text: string) => {
  const isMoment = /T.*(Z|[+-][\d:]+)$/.test(text) && !/T12:00[:0.]*(Z|\+00:?00)$/.test(text)
  return (isMoment ? dayjs(text).add(13, 'hours').toJSON() : text)?.slice(0, 10)
}

/** A day of the profile, which can also be written as the user does. */
export const readDay = (text?: string | null) => {
  const written = text ?? ''
  // Strictly: a text in another pattern would pass for some other day.
  const read = (names: string) => knownPatterns().map((pattern) => parseDay(written, pattern, names))
  const readings = /^\d{4}-\d{2}-\d{2}/.test(written)
    ? [calendarDay(storedDate(written))]
    : [...read('en'), ...read(dayjs.locale())]
  return readings.find((day) => day.isValid())?.locale(dayjs.locale()) ?? null
}

/**
 * A day as the backend takes it. One that hasn't been changed goes back as it came; noon keeps another the same day
 * wherever the text is read.
 */
export const writeDay = (day: Dayjs, former?: string | null) =>
  former && readDay(former)?.isSame(day, 'day') ? former : `${day.format('YYYY-MM-DD')}T12:00:00.000Z`

/** "12 Dec 2026 - 14 Dec 2026", or one date where the other is missing or the same day. */
export const formatPeriod = (start?: string | null, end?: string | null, format?: string) =>
  [...new Set([start, end].map((text) => formatDate(text, format)))].filter(Boolean).join(' - ')

/** The whole units from the date to the other, positive when it lies before. */
const dateDiff = (date: DateLike, other: DateLike = dayjs(), unit: ManipulateType = 'days') =>
  dayjs(other).diff(date, unit)

export const formatDateInDays = (days: number) => dayjs().add(days, 'days').format(getDateFormat())

/** "Posted today", "Posted yesterday" or "Posted 12 Dec 2026": `key` has the placeholder `date`. No date, no text. */
export const formatRelativeDate = (
  date: DateLike | null | undefined,
  key: string,
  todayKey: string,
  translate: Translate,
  otherKey: string,
) => {
  const written = formatDate(date)
  if (!date || !written) return ''
  const days = dateDiff(date)
  const text = days > 1 ? written : translate(days === 0 && !dayjs().isBefore(date) ? todayKey : otherKey)
  return translate(key, { date: text })
}

interface Booking {
  checkIn?: DateLike
  checkOut?: DateLike | null
}

/** Its ends are moments, on days of the phone's calendar; nothing for a booking whose first one can't be read. */
export const bookingPhase = ({ checkIn, checkOut }: Booking) => {
  if (!checkIn || !dayjs(checkIn).isValid()) return undefined
  const today = dayjs()
  if (today.isAfter(checkOut, 'day')) return 'past'
  return today.isBefore(checkIn, 'day') ? 'upcoming' : 'current'
}

/** The same for what has a first and a last day. */
export const periodPhase = ({ startDate, endDate }: { startDate?: string; endDate?: string }) =>
  bookingPhase({ checkIn: calendarDay(startDate), checkOut: calendarDay(endDate) })

/** Sorts bookings into those whose last day is over, those that have begun and those to come. */
export const splitBookingsByDay = <T extends Booking>(bookings: T[] = []) => {
  const groups = { past: [] as T[], current: [] as T[], upcoming: [] as T[] }
  for (const booking of bookings) {
    const phase = bookingPhase(booking)
    if (phase) groups[phase].push(booking)
  }
  return groups
}
