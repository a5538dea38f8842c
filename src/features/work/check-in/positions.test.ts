/*
 * Checks which coordinates placesOf adds to a changed day, by comparing it with the recorded one
 * at a fixed position. Each case also runs without a position, which must add nothing.
 */
import { expect, test } from 'vitest'
import { placesOf } from '#/features/work/check-in/positions.ts'

const here = { latitude: 43.6, longitude: -79.7 }
const day = { id: 'd1', weekDay: '2026-03-02T00:00:00' }
const begun = { ...day, startTime: '2026-03-02T13:00:00.000Z' }
const ended = { ...begun, endTime: '2026-03-02T21:00:00.000Z' }
const begunHere = { checkInLatitude: 43.6, checkInLongitude: -79.7 }
const endedHere = { checkOutLatitude: 43.6, checkOutLongitude: -79.7 }
/**
 * Both zeros are falsy, so a plain truthiness test would take this place for a missing one and
 * overwrite it.
 */
const onTheEquator = { checkInLatitude: 0, checkInLongitude: 0 }

// In the last case the start time does change, so only the place already held keeps the result
// empty.
test.each([
  { what: 'a check-in', recorded: day, changed: begun, places: begunHere },
  { what: 'a check-out after a check-in without a place', recorded: begun, changed: ended, places: endedHere },
  { what: 'a whole day', recorded: day, changed: ended, places: { ...begunHere, ...endedHere } },
  {
    what: 'a check-in that has its place',
    recorded: { ...begun, ...onTheEquator },
    changed: { ...begun, ...onTheEquator, startTime: '2026-03-02T12:00:00.000Z' },
    places: {},
  },
])('$what is given its own place', ({ recorded, changed, places }) => {
  expect(placesOf(changed, recorded, here)).toEqual(places)
  expect(placesOf(changed, recorded, undefined)).toEqual({})
})
