import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { absenceSchema, balanceText, countDays, dayText, isOffered } from '#/features/work/absences/absenceRules.ts'
import { findErrors } from '#/components/forms/schema.ts'
import type { EnabledAbsenceType } from '#/lib/records/absence.ts'

const monday = '2026-03-02T23:00:00'
const wednesday = '2026-03-04'
const friday = '2026-03-06T01:00:00'
const workdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday']
const holiday = (date: string, status = 'active') => ({ recurrenceDays: workdays, holidays: [{ date, status }] })

test.each<[expectedDays: boolean, withoutHolidays: boolean, assignment: object, days: number]>([
  [false, false, holiday(wednesday), 5],
  [false, true, holiday(wednesday), 4],
  [true, false, holiday(wednesday), 5],
  [true, true, holiday(wednesday), 4],
  [true, true, holiday(wednesday, 'inactive'), 5],
  [true, false, { ...holiday(wednesday), recurrenceDays: ['monday'] }, 2],
  [true, false, { holidays: null, recurrenceDays: workdays }, 0],
  [true, false, {}, 0],
])(
  'working days only: %s, holidays left out: %s, at %o: %i days',
  (expectedDays, withoutHolidays, assignment, days) => {
    const type = { filterByExpectedWorkingDays: expectedDays, subtractHolidays: withoutHolidays }
    expect(countDays({ startDate: monday, endDate: friday }, type, assignment)).toBe(days)
    expect(countDays({ startDate: friday, endDate: monday }, type, assignment)).toBe(0)
  },
)

test.each([
  ['2026-03-06', '2026-03-10'],
  ['2026-10-30T20:00:00', '2026-11-03T08:00:00'],
])('a change of clocks from %s to %s leaves five days', (startDate, endDate) => {
  const own = process.env.TZ
  process.env.TZ = 'America/Toronto'
  expect(countDays({ startDate, endDate }, {})).toBe(5)
  process.env.TZ = own
})

test.each(['Pacific/Auckland', 'Europe/Warsaw', 'Pacific/Honolulu'])(
  'a day chosen in %s is the same in UTC',
  (zone) => {
    const own = process.env.TZ
    process.env.TZ = zone
    const sent = ['2026-01-11', '2026-07-11'].map((day) => new Date(dayText(dayjs(day))).toISOString().slice(0, 10))
    expect(sent).toEqual(['2026-01-11', '2026-07-11'])
    process.env.TZ = own
  },
)

const request = { assignmentId: 's1', eventRequestTypeId: 't1', startDate: monday, endDate: wednesday }
const errorsOf = (values: object, type: Partial<EnabledAbsenceType>, assignment = {}) =>
  findErrors(
    absenceSchema((key) => key, type, assignment),
    { ...request, ...values },
  )

test.each<[type: Partial<EnabledAbsenceType>, allowed: string[], refused: string[]]>([
  [{ unitType: 'Hours', minAmount: 1, maxAmount: 1 }, ['48.5', '72'], ['48', '72.5', '', 'x']],
  [{ unitType: 'Days' }, ['0.5', '3'], ['0.25', '3.5', '0']],
  [{ unitType: 'Days', minAmount: '1', maxAmount: 2 }, ['1', '2'], ['0.5', '3']],
  [{ unitType: 'Km' }, ['0', '1000'], ['-1']],
  [{ unitType: 'Km', minAmount: 5, maxAmount: 400 }, ['5', '400'], ['4', '401']],
  [{}, ['0'], ['-1']],
])('for three days, %o takes %o but not %o', async (type, allowed, refused) => {
  for (const amount of allowed) expect(await errorsOf({ amount }, type), amount).toEqual({})
  for (const amount of refused) expect(await errorsOf({ amount }, type), amount).toHaveProperty('amount')
})

test.each<[values: object, assignment: object, refused: string[]]>([
  [{}, { checkIn: monday, checkOut: wednesday }, []],
  [{}, { checkIn: '2026-03-03', checkOut: wednesday }, ['startDate']],
  [{}, { checkIn: monday, checkOut: '2026-03-03' }, ['endDate']],
  [{}, { checkIn: '2026-03-03', checkOut: null }, []],
  [{ startDate: friday }, {}, ['endDate']],
  [{ startDate: '' }, {}, ['startDate']],
])('with %o at %o these dates are refused: %o', async (values, assignment, refused) => {
  expect(Object.keys(await errorsOf({ amount: '1', ...values }, {}, assignment))).toEqual(refused)
})

test.each([
  [106, '00000000-0000-4000-0000-000000000001', '12 vacation days left'],
  [106, '00000000-0000-4000-0000-000000000002', '0 floating days left'],
  [196, '00000000-0000-4000-0000-000000000004', '12 vacation days left'],
  [196, '00000000-0000-4000-0000-000000000002', undefined],
  [100, '00000000-0000-4000-0000-000000000001', undefined],
  [196, '', undefined],
])('tenant %i tells for the type %s: %s', (tenantId, typeId, text) => {
  expect(balanceText(tenantId, typeId, { vacation: 12, floatingDays: 0 })).toBe(text)
  expect(balanceText(tenantId, typeId, null)).toBeUndefined()
})

test.each([
  [{ checkIn: '2020-01-01', checkOut: '2020-12-31' }, true],
  [{ checkIn: '2090-01-01', checkOut: '2090-12-31' }, true],
  [{ checkIn: '2090-01-01', checkOut: null }, false],
  [{}, false],
])('an assignment with %o is offered: %s', (dates, offered) => {
  expect(isOffered({ id: 's1', ...dates })).toBe(offered)
})
