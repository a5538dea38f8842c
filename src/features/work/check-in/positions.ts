import { useState } from 'react'
import { useOnce } from '#/components/hooks/useOnce.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'
import { getPosition } from '#/phone/location.ts'

type Position = Awaited<ReturnType<typeof getPosition>>

/** Where the phone is, asked for once it is needed. Nothing while that isn't known, or when the user keeps it private. */
export const useDevicePosition = (isNeeded: boolean) => {
  const [position, setPosition] = useState<Position>()
  useOnce(() => {
    if (isNeeded) getPosition().then(setPosition, () => undefined)
  }, isNeeded)
  return position
}

const isMissing = (...coordinates: (number | null | undefined)[]) =>
  coordinates.some((coordinate) => coordinate === undefined || coordinate === null)

/** Adds where the check-in and the check-out were made. Once recorded that stays; 0 is a place too. */
export const withPositions = (day: TimesheetDetail, position?: Position): TimesheetDetail => {
  if (!position) return day
  const { latitude, longitude } = position
  return {
    ...day,
    ...(day.startTime &&
      isMissing(day.checkInLatitude, day.checkInLongitude) && {
        checkInLatitude: latitude,
        checkInLongitude: longitude,
      }),
    ...(day.endTime &&
      isMissing(day.checkOutLatitude, day.checkOutLongitude) && {
        checkOutLatitude: latitude,
        checkOutLongitude: longitude,
      }),
  }
}
