import type { UnavailabilityEntry } from '#/lib/records/availability.ts'
import { inDays } from './dates.ts'

const days = (userId: string, reason: UnavailabilityEntry['reason'], from: number, to = from) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ userId, reason, date: inDays(from + index) }))

/** The days on which people have said that they can't work. */
export const unavailability = [
  ...days('u2', 'booked', 4, 5),
  ...days('u2', 'vacation', 12, 16),
  ...days('u2', 'sick', -3, -2),
]
