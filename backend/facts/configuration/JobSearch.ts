import type { ConfigurationEntry } from './entry.ts'

export const jobSearch: ConfigurationEntry = { feature: 'JobSearch', config: { showRecommendedJobs: true } }
