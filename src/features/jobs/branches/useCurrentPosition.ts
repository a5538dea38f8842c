import { useEffect, useState } from 'react'
import type { Position } from '#/features/jobs/branches/maps.ts'
import { wait } from '#/lib/wait.ts'
import { getPosition } from '#/phone/location.ts'

/** Stands in for a user's place that nobody knows. */
export const branchFallbackPosition: Position = { lat: 49.28, lng: 123.12 }

/** A question that nobody answers never ends, and under a roof the exact place takes its time. */
const patience = 5000

const askForPosition = async (options?: Parameters<typeof getPosition>[0]): Promise<Position> => {
  const { latitude, longitude } = await getPosition(options)
  return { lat: latitude, lng: longitude }
}

/** Where the user stands; the place that is known already when the phone can't tell in time. */
export const findExactPosition = (known: Position) =>
  Promise.race([askForPosition({ isExact: true }), wait(patience).then(() => known)]).catch(() => known)

/** Where the user is, as far as the phone knows at once. When they don't say so, another place stands in, until they do. */
export const useCurrentPosition = () => {
  const [position, setPosition] = useState<Position>()
  useEffect(() => {
    let isCurrent = true
    const fallBack = () => isCurrent && setPosition((known) => known ?? branchFallbackPosition)
    const timer = setTimeout(fallBack, patience)
    askForPosition().then(
      (found) => isCurrent && setPosition(found),
      (error: unknown) => {
        console.warn('geolocation error', error)
        fallBack()
      },
    )
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [])
  return position
}
