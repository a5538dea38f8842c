import { useEffect, useState } from 'react'

const usualMargin = 100

/** A phone's scroll offset has fractions: the last one of a pixel counts as the end. */
const isAtEnd = (margin: number) =>
  window.innerHeight + window.scrollY >= document.documentElement.scrollHeight - Math.max(margin, 1)

/**
 * Whether the window shows the end of the page, or nearly. A page that holds no more than the window is read at once, and
 * one that grows has to be read on.
 */
export const useReadToEnd = (margin = usualMargin) => {
  const [isRead, setRead] = useState(false)
  useEffect(() => {
    const test = () => setRead(isAtEnd(margin))
    const observer = new ResizeObserver(test)
    observer.observe(document.body)
    window.addEventListener('scroll', test, { passive: true })
    window.addEventListener('resize', test)
    return () => {
      observer.disconnect()
      window.removeEventListener('scroll', test)
      window.removeEventListener('resize', test)
    }
  }, [margin])
  return isRead
}

const wantsCalm = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches

/** Goes on by what the window shows, less what its footer covers. */
export const scrollOneScreen = (covered = 0) =>
  window.scrollBy({ top: window.innerHeight - covered, behavior: wantsCalm() ? 'instant' : 'smooth' })
