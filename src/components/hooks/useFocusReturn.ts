import { useLayoutEffect, useRef } from 'react'

/**
 * Gives the focus back to the control that was pressed, once `isAway` ends: a control that is closed or hidden meanwhile
 * loses it. Returned is what to call on the press.
 */
export const useFocusReturn = (isAway: boolean) => {
  const pressed = useRef<Element>(null)
  useLayoutEffect(() => {
    if (isAway) return
    const control = pressed.current
    pressed.current = null
    // By now the user may be somewhere else.
    if (document.activeElement?.contains(control)) (control as HTMLElement).focus()
  }, [isAway])
  return () => {
    pressed.current = document.activeElement
  }
}
