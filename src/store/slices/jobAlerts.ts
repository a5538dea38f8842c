/*
 * Tracks whether the user has job alerts and which alert is being edited or was just added. The
 * two alert setters exclude each other: each stores its payload and empties the other member.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { JobAlert } from '#/lib/records/job.ts'
import { flag, same } from '#/store/reducers.ts'

interface JobAlertsState {
  hasJobAlerts: boolean
  newJobCreated: boolean
  /** The alert being edited; else the one created last. Of the two the other is empty. */
  editJobAlert?: Partial<JobAlert>
  addJobAlert?: Partial<JobAlert>
}

const initialState: JobAlertsState = {
  hasJobAlerts: false,
  newJobCreated: false,
}

export const jobAlerts = createSlice({
  name: 'job-alert',
  initialState,
  reducers: {
    setJobAlerts: flag,
    setEditJobAlert: (state, { payload }: PayloadAction<Partial<JobAlert>>) => {
      state.editJobAlert = payload
      // Emptied to an object, not to undefined, so after this a truthiness test can't tell which
      // one is in use.
      state.addJobAlert = {}
    },
    setAddJobAlert: (state, { payload }: PayloadAction<Partial<JobAlert>>) => {
      state.addJobAlert = payload
      state.editJobAlert = {}
    },
    noop: same,
  },
})
