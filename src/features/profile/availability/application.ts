import type { Dayjs } from 'dayjs'
import { readDay } from '#/i18n/dates.ts'
import { ReasonsUnAvailability, RepeatFrequency } from '#/lib/enumerations.ts'
import type { UnavailabilityOffer } from '#/lib/records/availability.ts'
import type { Translate } from '#/lib/translate.ts'

const { Booked, Sick, Vacation, Halvex } = ReasonsUnAvailability

/** What can be given as the reason for the days between these two, and what repetition is offered. */
export const buildUnavailabilityReasons = (first: Dayjs, last: Dayjs): UnavailabilityOffer => {
  const isSameWeek = first.isSame(last, 'week')
  const isSameMonth = first.isSame(last, 'month')
  return {
    reasons: isSameWeek ? [Booked, Sick, Vacation, Halvex] : [Booked, Sick, Vacation],
    hasRepeatEveryWeek: isSameMonth,
    hasRepeatName: isSameMonth && !isSameWeek ? RepeatFrequency.RepeatEveryMonth : RepeatFrequency.RepeatEveryWeek,
    defaultValue: Booked,
  }
}

/** "05 Mar", "05 - 07 Mar", "30 Apr - 02 May", or that there are several. The dates are in their order. */
export const formatSelectedDaysLabel = (dates: string[], t: Translate) => {
  const days = dates.flatMap((date) => readDay(date)?.locale('en') ?? [])
  const [first, last] = [days[0], days.at(-1)]
  if (!first || !last) return ''
  if (days.length === 1) return first.format('DD MMM')
  const isRow = days.every((day, index) => index === 0 || days[index - 1]!.add(1, 'day').isSame(day, 'day'))
  if (!isRow) return t('availability:multipleDays')
  return `${first.format(first.month() === last.month() ? 'DD' : 'DD MMM')} - ${last.format('DD MMM')}`
}
