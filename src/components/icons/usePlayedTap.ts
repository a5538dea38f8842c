import { useEffect, useEffectEvent, useRef, useState } from 'react'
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
    const isLast = mayLeadOn.current?.()
    mayLeadOn.current = undefined
    setTapped(false)
    if (isLast) leadOn?.()
  }
  // The page of a former tap may arrive while the icon plays, and take the control away.
  const finishAtOnce = useEffectEvent(finish)
  useEffect(() => () => finishAtOnce(), [])
  return { isTapped, tap, finish }
}
