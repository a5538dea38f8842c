import { useEffect, useEffectEvent, useRef } from 'react'

interface EndOfListProps {
  hasMore: boolean
  onReached: () => void
}

/** Marks the end of a list: scrolling to it asks for the next page, and again after each page that leaves it in view. */
export function EndOfList({ hasMore, onReached }: EndOfListProps) {
  const mark = useRef<HTMLDivElement>(null)
  const reached = useEffectEvent(onReached)
  useEffect(() => {
    if (!hasMore || !mark.current) return
    const observer = new IntersectionObserver(([entry]) => entry?.isIntersecting && reached(), { rootMargin: '1px' })
    observer.observe(mark.current)
    return () => observer.disconnect()
  })
  return <div ref={mark} style={{ height: 1 }} />
}
