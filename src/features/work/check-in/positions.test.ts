import { expect, test } from 'vitest'
import { withPositions } from '#/features/work/check-in/positions.ts'

const here = { latitude: 43.6, longitude: -79.7 }
const start = { startTime: '2026-03-02T13:00:00.000Z' }
const end = { ...start, endTime: '2026-03-02T21:00:00.000Z' }
const begunHere = { checkInLatitude: 43.6, checkInLongitude: -79.7 }
const onTheEquator = { checkInLatitude: 0, checkInLongitude: 0 }

test.each([
  [start, here, { ...start, ...begunHere }],
  [{ ...end, ...onTheEquator }, here, { ...end, ...onTheEquator, checkOutLatitude: 43.6, checkOutLongitude: -79.7 }],
  [end, undefined, end],
])('%o, saved at %o, is sent as %o', (times, position, sent) => {
  const day = { id: 'd1', weekDay: '2026-03-02T00:00:00' }
  expect(withPositions({ ...day, ...times }, position)).toEqual({ ...day, ...sent })
})
