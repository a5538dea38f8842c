import { createSlice } from '@reduxjs/toolkit'
import type { Job, JobPage } from '#/lib/records/job.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { reset, set, status } from '#/store/reducers.ts'

interface JobState {
  jobs: JobPage
  fetchJobsStatus: RequestStatus
  /** The criteria last run. */
  currentSearch?: Record<string, unknown>
  fetchAppliedJobStatus: RequestStatus
  /** The job being applied for. */
  appliedJob?: Job
  initialSearch: boolean
  locations: unknown[]
  jobTitle: string
  fillInPageSearch: boolean
  hasFilterOptionsChanged: boolean
}

const initialState: JobState = {
  jobs: { hasMore: false, nextIndex: 0, result: [], total: 0 },
  fetchJobsStatus: RequestStatus.none,
  fetchAppliedJobStatus: RequestStatus.none,
  initialSearch: true,
  locations: [],
  jobTitle: '',
  fillInPageSearch: false,
  hasFilterOptionsChanged: true,
}

export const job = createSlice({
  name: 'job',
  initialState,
  reducers: {
    setStatus: status(),
    setJobs: set('jobs'),
    setCurrentSearch: set('currentSearch'),
    applyForJob: set('appliedJob'),
    setInitialSearch: set('initialSearch'),
    setLocations: set('locations'),
    setCurrentJobTitle: set('jobTitle'),
    setFillInPageSearch: set('fillInPageSearch'),
    setFilterOptionsChanged: set('hasFilterOptionsChanged'),
    resetJobsState: reset(initialState),
  },
})
