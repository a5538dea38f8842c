import { useCallback, useLayoutEffect, useRef } from 'react'

/**
 * The same function at every drawing, which does what its newest version does. The rows of a long list take it: only those
 * whose record has changed are drawn again.
 */
export const useSteady = <Values extends unknown[], Result>(newest: (...values: Values) => Result) => {
  const current = useRef(newest)
  useLayoutEffect(() => {
    current.current = newest
  })
  return useCallback((...values: Values) => current.current(...values), [])
}
