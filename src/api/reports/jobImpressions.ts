/*
 * Describes jobs as e-commerce products and reports what users do with them as analytics events.
 * Each exported function chooses an action name and the matching e-commerce part, and `track` adds
 * the shared category before `pushGaEvent` takes over. No position is remembered here, so callers
 * pass it in.
 */
import { AnalyticsCategory, pushGaEvent } from '#/api/reports/analytics.ts'
import type { Job } from '#/lib/records/job.ts'

const list = 'job search results'

const product = (job: Job) => ({
  id: job.id,
  name: job.title,
  category: job.category,
  location: job.location,
  dimension21: job.contractType,
  dimension22: job.shiftType,
  dimension23: job.company,
  dimension24: job.minSalary,
  dimension25: job.postedDate,
  dimension26: job.maxSalary,
})

const track = (eventAction: string, ecommerce: object) =>
  pushGaEvent({ eventCategory: AnalyticsCategory.ecommerce, eventAction, eventLabel: '', ecommerce })

const oneOf = (job: Job) => ({ products: [{ ...product(job), quantity: 1 }] })

/**
 * Positions count from 1 across batches: with offset 20 the first job gets 21, and the action name
 * marks it as later content.
 */
export const trackJobImpressions = (jobs: Job[], offset = 0) =>
  track(offset === 0 ? 'job impressions' : 'job impressions - ajax content', {
    impressions: jobs.map((job, index) => ({ ...product(job), position: offset + index + 1, price: '', list })),
  })

export const trackJobClick = (job: Job, index: number) =>
  track('job click', { click: { actionField: { list }, products: [{ ...product(job), position: index + 1 }] } })

/**
 * The position goes out as given, without the 1 that `trackJobClick` adds to its index.
 */
export const trackJobView = (job: Job, position?: number) =>
  track('job view', { detail: { actionField: { list }, products: [{ ...product(job), position }] } })

export const trackAddToFavorite = (job: Job) => track('add to favorite', { add: oneOf(job) })

export const trackRemoveFromFavorite = (job: Job) => track('remove from favorite', { remove: oneOf(job) })

export const trackCheckout = (job: Job, step: number) =>
  track('checkout', { checkout: { actionField: { step }, ...oneOf(job) } })
