import { useRef } from 'react'
import { useLocation, useNavigate } from 'react-router'

/** Goes back one step. Where the app was opened on this very screen, by a link or a message, that is its start page. */
export const useGoBack = (otherwise = '/') => {
  const navigate = useNavigate()
  const { key } = useLocation()
  const left = useRef<string>(undefined)
  return () => {
    // The browser goes back a moment later: a second tap until then must not lead further.
    if (left.current === key) return
    left.current = key
    // The router counts its entries there.
    const { idx } = (history.state ?? {}) as { idx?: number }
    return idx === 0 ? navigate(otherwise, { replace: true }) : navigate(-1)
  }
}
