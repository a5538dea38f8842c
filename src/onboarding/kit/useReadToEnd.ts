import { useEffect, useState } from 'react'
import { wantsLessMotion } from '#/lib/motion.ts'

interface Reading {
  /** How far from its end the page counts as read, in pixels. */
  margin?: number
  /**
   * The page can't be completed before it is read: one that holds no more than the window is read at once, and one that
   * grows has to be read on. Other pages are read by scrolling alone.
   */
  isGated?: boolean
}

/** A phone's scroll offset has fractions: the last one of a pixel counts as the end. */
const isAtEnd = (margin: number) =>
  window.innerHeight + window.scrollY >= document.documentElement.scrollHeight - Math.max(margin, 1)

/** Whether the window shows the end of the page, or nearly. */
export const useReadToEnd = ({ margin = 100, isGated }: Reading) => {
  const [isRead, setRead] = useState(false)
  useEffect(() => {
    const test = () => setRead(isAtEnd(margin))
    const observer = isGated && new ResizeObserver(test)
    if (observer) observer.observe(document.body)
    window.addEventListener('scroll', test, { passive: true })
    return () => {
      if (observer) observer.disconnect()
      window.removeEventListener('scroll', test)
    }
  }, [margin, isGated])

  /** Goes on by what the window shows, less what lies over it. */
  const readOn = (covered = 0) => {
    if (isAtEnd(margin)) setRead(true)
    else window.scrollBy({ top: window.innerHeight - covered, behavior: wantsLessMotion() ? 'instant' : 'smooth' })
  }
  return { isRead, readOn }
}
