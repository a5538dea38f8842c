/*
 * Checks how career records are sorted and cut down to the newest. Records get their input
 * position as id, so an expected string such as '210' reads as the third input first.
 */
import { expect, test } from 'vitest'
import { keepNewest, orderEducations, orderWorkExperiences } from '#/features/profile/career/order.ts'

const educations = (...ends: (string | null)[]) => ends.map((endDate, index) => ({ id: String(index), endDate }))
const jobs = (...changes: (string | undefined)[]) =>
  changes.map((updatedAt, index) => ({ id: String(index), updatedAt }))

test.each([
  ['without an end first, then the latest', orderEducations(educations('2018-06-30', '2022-06-30', null)), '210'],
  ['equal ends as they came', orderEducations(educations('2018-06-30', '2018-06-30', null, null)), '2301'],
  ['the latest change first', orderWorkExperiences(jobs('2024-01-01', '2026-01-01', undefined)), '210'],
  [
    'the newest three, the oldest first',
    keepNewest(jobs('2026-01-01', '2022-01-01', '2025-01-01', '2020-01-01', '2024-01-01'), 3),
    '420',
  ],
  ['never dated counts as new', keepNewest(jobs(undefined, '2022-01-01', '2025-01-01'), 2), '20'],
  ['fewer than the most', keepNewest(jobs('2026-01-01', '2022-01-01'), 3), '10'],
])('%s', (_name, records, ids) => {
  // With a most of 3, '420' means that inputs 3 and 1, from 2020 and 2022, were dropped and 2024,
  // 2025 and 2026 remain in rising order.
  expect(records.map(({ id }) => id).join('')).toBe(ids)
})
