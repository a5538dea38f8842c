/*
 * Defines the slides for guests and for signed-in users, holding text keys made from each slide's
 * name instead of the texts themselves.
 */
import type { NewsGroup, NewsItem } from '#/lib/records/news.ts'

/** A slide whose texts stand under its name in the "splash-news" namespace. */
const slide = (name: string, more: Partial<NewsItem> = {}): NewsItem => ({
  imageUrl: `${name}.imageUrl`,
  title: `${name}.title`,
  description: `${name}.description`,
  hasBackground: false,
  button: { primary: 'next', secondary: 'done' },
  ...more,
})

/**
 * Both groups hold this same array, so changing it in one changes the other.
 */
const tips = [slide('tipSearch'), slide('tipFavorites'), slide('tipNotifications')]

/**
 * Only each group's first slide has a background.
 */
export const news: Record<'guest' | 'user', NewsGroup> = {
  guest: { name: 'guest-1', news: [slide('welcome', { hasBackground: true }), slide('newJobs')], newsTips: tips },
  user: {
    name: 'user-1',
    news: [slide('newDesign', { hasBackground: true }), slide('timesheets'), slide('newJobs')],
    newsTips: tips,
  },
}
