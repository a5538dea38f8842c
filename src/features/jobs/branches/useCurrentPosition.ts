import { useEffect, useState } from 'react'
import type { Position } from '#/features/jobs/branches/maps.ts'
import { getPosition } from '#/phone/location.ts'

/** Stands in for a user's place that nobody knows. */
export const branchFallbackPosition: Position = { lat: 49.28, lng: 123.12 }

/** A question that nobody answers never ends. */
const patience = 5000

/** Where the user is. When they don't say so, another place stands in, until they do. */
export const useCurrentPosition = () => {
  const [position, setPosition] = useState<Position>()
  useEffect(() => {
    let isCurrent = true
    const fallBack = () => isCurrent && setPosition((known) => known ?? branchFallbackPosition)
    const timer = setTimeout(fallBack, patience)
    getPosition().then(
      ({ latitude, longitude }) => isCurrent && setPosition({ lat: latitude, lng: longitude }),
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
