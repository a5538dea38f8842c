import { useState } from 'react'
import { useLocation } from 'react-router'
import { visitStates } from '#/store/visits.ts'

/**
 * `useState` for what is chosen on a page that leads on to others: it is still there when the user returns, and a new visit
 * begins anew. A page has one.
 */
export const useVisitState = <Value>(initial: Value) => {
  const { key } = useLocation()
  const [value, show] = useState(visitStates.has(key) ? (visitStates.get(key) as Value) : initial)
  const set = (next: Value) => {
    visitStates.set(key, next)
    show(next)
  }
  return [value, set] as const
}
