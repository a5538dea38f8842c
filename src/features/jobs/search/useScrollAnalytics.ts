import { type RefCallback, useMemo } from 'react'
import { AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'

const countCards = (): RefCallback<HTMLElement> => {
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
  return (card) => {
    if (!card) return
    observer.observe(card)
    return () => observer.unobserve(card)
  }
}

/** Counts the cards of a list as the user gets to see them whole. Another list, with another first entry, starts anew. */
export const useScrollAnalytics = ([first]: object[]) =>
  // eslint-disable-next-line react/exhaustive-deps
  useMemo(() => countCards(), [first])
