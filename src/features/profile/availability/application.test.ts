/*
 * Checks which reasons and repetitions are offered for a span of days, and how a set of selected
 * days is worded. Each table row pairs an input with its expected outcome.
 */
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { buildUnavailabilityReasons, formatSelectedDaysLabel } from '#/features/profile/availability/application.ts'
import { stubStorage } from '../../../../tests/helpers/storage.ts'

stubStorage()

// A span counts as one week or one month by the calendar, not by its length: 31 July and 1 August
// 2026 share a week but no month.
test.each([
  ['one day', '2026-03-05', '2026-03-05', 4, true, 'repeatEveryWeek'],
  ['one week in two months', '2026-07-31', '2026-08-01', 4, false, 'repeatEveryWeek'],
  ['two weeks of a month', '2026-03-05', '2026-03-12', 3, true, 'repeatEveryMonth'],
  ['two weeks in two months', '2026-03-30', '2026-04-08', 3, false, 'repeatEveryWeek'],
  ['the same month of another year', '2026-03-05', '2027-03-05', 3, false, 'repeatEveryWeek'],
])('%s', (_name, first, last, count, hasRepeatEveryWeek, hasRepeatName) => {
  const offer = buildUnavailabilityReasons(dayjs(first), dayjs(last))
  expect(offer).toMatchObject({ hasRepeatEveryWeek, hasRepeatName, defaultValue: 'booked' })
  // A count of 3 cuts off 'halvex', which is offered just when both days share a week.
  expect(offer.reasons).toEqual(['booked', 'sick', 'vacation', 'halvex'].slice(0, count))
})

test.each([
  [['05 Mar 2026'], '05 Mar'],
  [['05 Mar 2026', '06 Mar 2026', '07 Mar 2026'], '05 - 07 Mar'],
  [['30 Apr 2026', '01 May 2026', '02 May 2026'], '30 Apr - 02 May'],
  // The clocks change between them.
  [['28 Mar 2026', '29 Mar 2026', '30 Mar 2026'], '28 - 30 Mar'],
  [['05 Mar 2026', '07 Mar 2026'], 'availability:multipleDays'],
])('%j are called "%s"', (dates, label) => {
  // The translator hands back its key, so days with a gap are expected as the bare key.
  expect(formatSelectedDaysLabel(dates, (key) => key)).toBe(label)
})
