import { type PointerEvent, useRef } from 'react'

/** Farther than a finger trembles in a tap. */
const swipeDistance = 40

/** What an element takes to hear of swipes and drags: 1 to the left, for what comes next, and -1 to the right. */
export const useSwipe = (turn: (step: 1 | -1) => void) => {
  const start = useRef<number>(undefined)
  return {
    onPointerDown: ({ clientX }: PointerEvent) => {
      start.current = clientX
    },
    onPointerUp: ({ clientX }: PointerEvent) => {
      const distance = clientX - (start.current ?? clientX)
      start.current = undefined
      if (Math.abs(distance) >= swipeDistance) turn(distance < 0 ? 1 : -1)
    },
    onPointerCancel: () => {
      start.current = undefined
    },
    // Up and down the page still scrolls.
    style: { touchAction: 'pan-y', userSelect: 'none' },
  } as const
}
