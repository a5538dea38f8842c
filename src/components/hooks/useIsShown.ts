import { useEffect, useRef } from 'react'

/** Tells whether the screen is still there: what it waits for must lead nobody away from the next one. */
export const useIsShown = () => {
  const isShown = useRef(false)
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])
  return isShown
}
