import { type PointerEvent, useRef } from 'react'

/** How much of its own width an element must be dragged to go. */
const share = 0.6

/** Lets an element follow the finger sideways and go when it has been dragged far enough. */
export const useDragAway = (onGone: () => void) => {
  const start = useRef<number>(undefined)

  const settle = ({ currentTarget, clientX }: PointerEvent<HTMLElement>) => {
    if (start.current === undefined) return
    const isGone = Math.abs(clientX - start.current) > currentTarget.offsetWidth * share
    start.current = undefined
    currentTarget.style.transform = ''
    if (isGone) onGone()
  }

  return {
    onPointerDown: ({ clientX }: PointerEvent<HTMLElement>) => {
      start.current = clientX
    },
    onPointerMove: ({ currentTarget, clientX }: PointerEvent<HTMLElement>) => {
      if (start.current !== undefined) currentTarget.style.transform = `translateX(${clientX - start.current}px)`
    },
    onPointerUp: settle,
    onPointerCancel: settle,
    onPointerLeave: settle,
  }
}
