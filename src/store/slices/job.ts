import { createSlice } from '@reduxjs/toolkit'
import type { JobDescription, JobPage, JobSearchCriteria, SelectedLocation } from '#/lib/records/job.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { reset, set, status } from '#/store/reducers.ts'

interface JobState {
  jobs: JobPage
  fetchJobsStatus: RequestStatus
  /** What `jobs` were searched with. */
  currentSearch?: JobSearchCriteria
  /** What the newest search looks for: the replies to others come too late. */
  newestSearch?: JobSearchCriteria
  fetchAppliedJobStatus: RequestStatus
  /** The job being applied for. */
  appliedJob?: JobDescription
  /** Nothing has been searched yet. */
  initialSearch: boolean
  /** The texts of the search form. */
  locations: SelectedLocation[]
  jobTitle: string
  /** A location has been chosen that no search knows of yet. */
  fillInPageSearch: boolean
  hasFilterOptionsChanged: boolean
  /** The user has applied for a job before. Nothing until that is known. */
  hasApplied?: boolean
  recommendedJobs?: JobPage
  /** How many of them are on show. */
  shownRecommendedJobs: number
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
  shownRecommendedJobs: 10,
}

export const job = createSlice({
  name: 'job',
  initialState,
  reducers: {
    setStatus: status(),
    setJobs: set('jobs'),
    setCurrentSearch: set('currentSearch'),
    setNewestSearch: set('newestSearch'),
    applyForJob: set('appliedJob'),
    setInitialSearch: set('initialSearch'),
    setLocations: set('locations'),
    setCurrentJobTitle: set('jobTitle'),
    setFillInPageSearch: set('fillInPageSearch'),
    setFilterOptionsChanged: set('hasFilterOptionsChanged'),
    setApplied: set('hasApplied'),
    setRecommendedJobs: set('recommendedJobs'),
    showMoreRecommendedJobs: (state) => {
      state.shownRecommendedJobs += 10
    },
    resetJobsState: reset(initialState),
  },
})
