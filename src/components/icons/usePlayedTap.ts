import { useRef, useState } from 'react'
import { noteTap } from '#/lib/lastTap.ts'

/**
 * For a control that leads on when its icon has played. A second tap meanwhile changes nothing; a tap on another one or a
 * link takes its place.
 */
export const usePlayedTap = (leadOn?: () => unknown) => {
  const [isTapped, setTapped] = useState(false)
  const mayLeadOn = useRef<ReturnType<typeof noteTap>>(undefined)
  const tap = () => {
    mayLeadOn.current = noteTap()
    setTapped(true)
  }
  const finish = () => {
    setTapped(false)
    if (mayLeadOn.current?.()) leadOn?.()
  }
  return { isTapped, tap, finish }
}
