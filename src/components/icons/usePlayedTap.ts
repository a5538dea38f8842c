import { useRef, useState } from 'react'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { noteTap } from '#/lib/lastTap.ts'

/**
 * For a control that leads on when its icon has played. A second tap meanwhile changes nothing; a tap on another one or a
 * link takes its place.
 */
export const usePlayedTap = (leadOn?: () => unknown) => {
  const [isTapped, setTapped] = useState(false)
  const isLast = useRef<ReturnType<typeof noteTap>>(undefined)
  const isShown = useIsShown()
  const tap = () => {
    isLast.current = noteTap()
    setTapped(true)
  }
  const finish = () => {
    setTapped(false)
    if (isLast.current?.() && isShown.current) leadOn?.()
  }
  return { isTapped, tap, finish }
}
