import { useLayoutEffect, useMemo, useRef } from 'react'
import { isLeaving } from '#/store/pageHistory.ts'

/**
 * Tells whether the user is still at the screen: what it waits for must lead nobody away from the next one. Whatever stays
 * for all pages of an area names its path.
 */
export const useIsShown = (area?: string) => {
  const isMounted = useRef(false)
  useLayoutEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return useMemo(
    () => ({
      get current() {
        return isMounted.current && !isLeaving(area)
      },
    }),
    [area],
  )
}
