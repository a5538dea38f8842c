import { useLayoutEffect, useRef, useState } from 'react'
import { useFocusReturn } from '#/components/hooks/useFocusReturn.ts'
import { isLeaving } from '#/store/pageHistory.ts'

/**
 * Lets an action count once: `act(work)` ignores every further call until the work's promise has ended and what follows it has
 * been drawn, be that another page. The second value says that it runs, to close the controls meanwhile. What is refused was
 * reported by the client.
 */
export const useAction = () => {
  const [state, setState] = useState({ isRunning: false })
  const isTaken = useRef(false)
  const hasEnded = useRef(false)
  const keepFocus = useFocusReturn(state.isRunning)

  useLayoutEffect(() => {
    isTaken.current = state.isRunning
  }, [state])

  const act = (work: () => unknown) => {
    if (isTaken.current || (hasEnded.current && isLeaving())) return
    isTaken.current = true
    keepFocus()
    let ending: unknown
    try {
      ending = work()
    } finally {
      setState({ isRunning: ending instanceof Promise })
    }
    if (!(ending instanceof Promise)) return
    ending
      // The error itself can hold what the user typed.
      .catch((error: unknown) => console.error('An action failed:', (error as Error | undefined)?.name))
      .finally(() => {
        hasEnded.current = true
        setState({ isRunning: false })
      })
  }
  return [act, state.isRunning] as const
}
