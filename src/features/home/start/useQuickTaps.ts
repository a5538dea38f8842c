import { useRef } from 'react'

const tapsNeeded = 8
const longestPause = 1000

/** Acts on the eighth of taps that follow one another within a second each. */
export const useQuickTaps = (act: () => void) => {
  const taps = useRef({ count: 0, last: 0 })
  return () => {
    const now = Date.now()
    const { count, last } = taps.current
    taps.current = { count: now - last < longestPause ? count + 1 : 1, last: now }
    if (taps.current.count >= tapsNeeded) act()
  }
}
