import { useEffect, useRef } from 'react'
import { AnalyticsCategory, trackEvent } from '#/api/analytics.ts'

/** Counts the cards of a list as the user gets to see them whole. Another list, with another first entry, starts anew. */
export const useScrollAnalytics = (entries: object[]) => {
  const [first] = entries
  const watched = useRef<{ observer: IntersectionObserver; count: number }>(undefined)

  useEffect(() => {
    let seen = 0
    const observer = new IntersectionObserver(
      (sightings) => {
        for (const { isIntersecting, target } of sightings) {
          if (!isIntersecting) continue
          observer.unobserve(target)
          trackEvent(AnalyticsCategory.scroll, 'job-search-results', String(++seen), undefined, true)
        }
      },
      // Not all of a card counts on screens whose pixels are smaller than a pixel.
      { threshold: 0.99 },
    )
    watched.current = { observer, count: 0 }
    return () => observer.disconnect()
  }, [first])

  useEffect(() => {
    const current = watched.current!
    const cards = document.querySelectorAll('.ga-scroll')
    for (const card of [...cards].slice(current.count)) current.observer.observe(card)
    current.count = cards.length
  }, [entries])
}
