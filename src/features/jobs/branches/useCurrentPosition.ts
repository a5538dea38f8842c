import { useEffect, useState } from 'react'
import type { Position } from '#/features/jobs/branches/maps.ts'
import { getPosition } from '#/phone/location.ts'

/** Stands in for a user's place that nobody knows. */
export const branchFallbackPosition: Position = { lat: 49.28, lng: 123.12 }

/** A question that nobody answers never ends. */
const patience = 5000

export const askForPosition = async (options?: Parameters<typeof getPosition>[0]): Promise<Position> => {
  const { latitude, longitude } = await getPosition(options)
  return { lat: latitude, lng: longitude }
}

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
