import { Environment } from '#/lib/environment.ts'

/** An outside web product that is shown inside the app. */
export interface Product {
  /** The product's bare origin, and the page of it. */
  origin: string
  page: string
  /** The last part of the title's key. */
  title: string
}

const shifts = Environment.getHalvexDirectUrl()
const marketplace = Environment.getMarketplaceAppUrl()

const rows: [path: string, origin: string, page: string, title: string][] = [
  ['/halvex-direct/my-shifts', shifts, '/app/shifts', 'my-shifts'],
  ['/halvex-direct/job-matches', shifts, '/app', 'job-matches'],
  ['/halvex-direct/contact-us', shifts, '/app/contact-us', 'contact-us'],
  ['/halvex-direct/notifications', shifts, '/app/notifications', 'notifications'],
  ['/marketplace/search', marketplace, '/app/search', 'job-search'],
  ['/marketplace/jobs', marketplace, '/app/jobs', 'jobs'],
]

/** By the route that shows it. */
export const products = new Map<string, Product>(
  rows.map(([path, origin, page, title]) => [path, { origin, page, title }]),
)
