/*
 * Builds the saved job alerts as the module loads: each search runs against the job list, and its
 * criteria are stored with the resulting filterData as one JSON string.
 */
import { SortOrder } from '../../src/lib/enumerations.ts'
import type { JobAlert } from '#/lib/records/job.ts'
import { findJobs } from '../jobSearch.ts'
import { jobs } from './jobs.ts'
import type { Owned } from './owned.ts'

/** A search as its own user ran it. */
const search = (userId: string, title: string, location: string) => {
  const criteria = { location, title, userId, orderBy: SortOrder.date }
  return JSON.stringify({ ...criteria, customFilter: findJobs(jobs, criteria).filterData })
}

/**
 * filterMetadata is a snapshot: later changes to jobs don't reach it.
 */
export const jobAlerts: Owned<JobAlert & { id: string }>[] = [
  {
    id: 'ja1',
    userId: 'u1',
    name: 'Office work in Toronto',
    frequencyId: 'weekly',
    alertTypeId: 'email',
    filterMetadata: search('u1', 'assistant', 'Toronto, ON'),
  },
]
