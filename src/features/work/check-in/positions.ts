import { useRef } from 'react'
import { useOnce } from '#/components/hooks/useOnce.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'
import { getPosition } from '#/phone/location.ts'

type Position = Awaited<ReturnType<typeof getPosition>>

/** Asks where the phone is once that is needed. There is no answer when the user keeps it private. */
export const useDevicePosition = (isNeeded: boolean) => {
  const answer = useRef<Promise<Position | undefined>>(undefined)
  useOnce(() => {
    answer.current = isNeeded ? getPosition({ isExact: true }).catch(() => undefined) : undefined
  }, isNeeded)
  return answer
}

const isMissing = (...coordinates: (number | null | undefined)[]) =>
  coordinates.some((coordinate) => coordinate === undefined || coordinate === null)

/** The day with the places that the newest record of it has. */
export const withPlaces = (day: TimesheetDetail, newest = day): TimesheetDetail => {
  const { checkInLatitude, checkInLongitude, checkOutLatitude, checkOutLongitude } = newest
  return { ...day, checkInLatitude, checkInLongitude, checkOutLatitude, checkOutLongitude }
}

/** Where a new check-in or check-out of a changed day was made: one that has a place keeps it. 0 is a place too. */
export const placesOf = (
  day: TimesheetDetail,
  recorded: TimesheetDetail,
  position: Position | void,
): Partial<TimesheetDetail> => {
  if (!position) return {}
  const { latitude, longitude } = position
  const isNew = (name: 'startTime' | 'endTime') => day[name] && day[name] !== recorded[name]
  return {
    ...(isNew('startTime') &&
      isMissing(day.checkInLatitude, day.checkInLongitude) && {
        checkInLatitude: latitude,
        checkInLongitude: longitude,
      }),
    ...(isNew('endTime') &&
      isMissing(day.checkOutLatitude, day.checkOutLongitude) && {
        checkOutLatitude: latitude,
        checkOutLongitude: longitude,
      }),
  }
}
