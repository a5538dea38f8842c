import dayjs, { type Dayjs } from 'dayjs'
import * as yup from 'yup'
import { validationText } from '#/components/forms/schema.ts'
import { kindOfDay } from '#/data/workingDays.ts'
import { calendarDay } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { AbsenceValues, EnabledAbsenceType, UserBalance } from '#/lib/records/absence.ts'
import type { Translate } from '#/lib/translate.ts'

/** The first and the last day of an absence, as its form holds them. */
type Period = Pick<AbsenceValues, 'startDate' | 'endDate'>

type Offer = Partial<EnabledAbsenceType>

/** A chosen day as the backend takes it. One in the afternoon is the same day in UTC wherever a tenant works. */
export const dayText = (day: Dayjs) => String(day.startOf('day').hour(13).toDate())

/** Absences can be asked for at assignments that have begun, and at those that aren't over. */
export const isOffered = ({ checkIn, checkOut }: Assignment) => {
  const today = dayjs()
  const hasBegun = Boolean(checkIn) && !today.isBefore(checkIn, 'day')
  return hasBegun || (Boolean(checkOut) && !today.isAfter(checkOut, 'day'))
}

export const unitOf = ({ unitType, eventRequestType }: Offer = {}) => unitType ?? eventRequestType?.unitType

/** The calendar days of a period, both ends included, whatever times they carry. Not a number while one is missing. */
const lengthOf = ({ startDate, endDate }: Partial<Period>) =>
  calendarDay(endDate).diff(calendarDay(startDate), 'day') + 1

/** The days that an absence takes, as its type counts them. */
export const countDays = (period: Period, type: Offer, assignment: Partial<Assignment> = {}) => {
  const counts = (day: Dayjs) => {
    const kind = kindOfDay(day, assignment)
    return (!type.filterByExpectedWorkingDays || kind) && (!type.subtractHolidays || kind !== 'holiday')
  }
  const days = Array.from({ length: Math.max(0, lengthOf(period)) }, (_, index) =>
    calendarDay(period.startDate).add(index, 'day'),
  )
  return days.filter(counts).length
}

/** Hours must need all the days of the absence, and days fit into them. */
const isPossible = (amount: number, unit: string | undefined, period: Period) => {
  const days = lengthOf(period)
  if (Number.isNaN(days)) return true
  if (unit === 'Hours') return amount > 24 * (days - 1) && amount <= 24 * days
  return unit !== 'Days' || (amount >= 0.5 && amount <= days)
}

/** What a request must be like to be sent. */
export const absenceSchema = (t: Translate, type?: Offer, { checkIn, checkOut }: Partial<Assignment> = {}) => {
  const unit = unitOf(type)
  const isWithin = (text?: string) => {
    const day = calendarDay(text)
    return !checkIn || !checkOut || !(day.isBefore(checkIn, 'day') || day.isAfter(checkOut, 'day'))
  }
  const choice = yup.string().required().max(255)
  const date = yup.string().required().test('within', t('dateValidation'), isWithin)
  // For hours the days alone decide.
  const [least, most] = unit === 'Hours' ? [0, 0] : [Number(type?.minAmount), Number(type?.maxAmount)]
  const amount = yup
    .number()
    .label(t('amount'))
    .typeError(validationText('mixed.required'))
    .required()
    .test('possible', t('amountValidation'), (value, { parent }) => isPossible(value, unit, parent as Period))
    .min(least || 0)
  return yup.object({
    assignmentId: choice,
    eventRequestTypeId: choice,
    startDate: date,
    endDate: date.test('order', t('dateValidation'), (_end, { parent }) => !(lengthOf(parent as Period) < 1)),
    amount: most ? amount.max(most) : amount,
  })
}

/** The types whose requests take from the days that the user has left, by tenant. */
const balanceTypeIdsByTenant: Partial<Record<number, { VACATION?: string; FLOATING_DAYS?: string }>> = {
  106: { VACATION: '00000000-0000-4000-0000-000000000001', FLOATING_DAYS: '00000000-0000-4000-0000-000000000002' },
  196: { VACATION: '00000000-0000-4000-0000-000000000004' },
}

export const balanceText = (tenantId: number | null, typeId: string, balance?: UserBalance | null) => {
  const { VACATION, FLOATING_DAYS } = balanceTypeIdsByTenant[tenantId ?? 0] ?? {}
  if (!typeId || !balance) return undefined
  if (typeId === VACATION) return `${balance.vacation ?? 0} vacation days left`
  return typeId === FLOATING_DAYS ? `${balance.floatingDays ?? 0} floating days left` : undefined
}
