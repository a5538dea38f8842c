import { useEffect, useRef } from 'react'

const never = Symbol('never')

/**
 * Runs the effect once for each value of its cause: on the first visit, and again only when the cause changes. React
 * repeats effects in development; requests, codes and confirmations must go out once all the same.
 */
export const useOnce = (effect: () => unknown, cause?: unknown) => {
  const ranFor = useRef<unknown>(never)
  useEffect(() => {
    if (Object.is(ranFor.current, cause)) return
    ranFor.current = cause
    effect()
    // The effect belongs to its cause, not to each new closure.
    // eslint-disable-next-line react/exhaustive-deps
  }, [cause])
}
