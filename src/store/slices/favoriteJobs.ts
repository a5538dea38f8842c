/*
 * Holds the user's favourite jobs and the status of fetching them; a fetched page replaces the
 * list, while single jobs are added or removed.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Job, JobPage } from '#/lib/records/job.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { listOf, reset, status } from '#/store/reducers.ts'

const initialState = {
  favoriteJobs: [] as Job[],
  fetchFavoriteJobsStatus: RequestStatus.none as RequestStatus,
}

export const favoriteJobs = createSlice({
  name: 'favoriteJob',
  initialState,
  reducers: {
    setStatus: status(),
    setFavoriteJobs: (state, { payload }: PayloadAction<Partial<JobPage>>) => {
      // A page without `result` empties the list instead of leaving it undefined.
      state.favoriteJobs = payload.result ?? []
    },
    addToFavoriteJobs: (state, { payload }: PayloadAction<Job>) => {
      // A job whose id is already listed is ignored, and the stored copy stays as it was.
      if (!state.favoriteJobs.some(({ id }) => id === payload.id)) state.favoriteJobs.push(payload)
    },
    removeFromFavoriteJobs: listOf('favoriteJobs').remove,
    resetState: reset(initialState),
  },
})
