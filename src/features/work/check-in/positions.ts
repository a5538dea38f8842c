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

/** Where the check-in and the check-out of a changed day were made: one that isn't new keeps what it has. 0 is a place too. */
export const placesOf = (
  day: TimesheetDetail,
  recorded: TimesheetDetail,
  position: Position | void,
): Partial<TimesheetDetail> => {
  const { latitude, longitude } = position ?? {}
  const isNew = (name: 'startTime' | 'endTime') => day[name] && day[name] !== recorded[name]
  return {
    // An empty place isn't sent: the right one can still be on its way.
    ...(isMissing(day.checkInLatitude, day.checkInLongitude) && {
      checkInLatitude: isNew('startTime') ? latitude : undefined,
      checkInLongitude: isNew('startTime') ? longitude : undefined,
    }),
    ...(isMissing(day.checkOutLatitude, day.checkOutLongitude) && {
      checkOutLatitude: isNew('endTime') ? latitude : undefined,
      checkOutLongitude: isNew('endTime') ? longitude : undefined,
    }),
  }
}
