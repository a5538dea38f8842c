import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { JobAlert, JobAlertList } from '#/lib/records/job.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { flag, same, status } from '#/store/reducers.ts'

interface JobAlertsState {
  hasJobAlerts: boolean
  newJobCreated: boolean
  allJobAlerts: JobAlertList
  /** The alert being edited; else the one created last. Of the two the other is empty. */
  editJobAlert?: Partial<JobAlert>
  addJobAlert?: Partial<JobAlert>
  getAllJobAlerts: RequestStatus
  updateJobAlerts: RequestStatus
}

const initialState: JobAlertsState = {
  hasJobAlerts: false,
  newJobCreated: false,
  allJobAlerts: {},
  getAllJobAlerts: RequestStatus.none,
  updateJobAlerts: RequestStatus.none,
}

export const jobAlerts = createSlice({
  name: 'job-alert',
  initialState,
  reducers: {
    setStatus: status(),
    setJobAlerts: flag,
    setAllJobAlerts: (state, { payload }: PayloadAction<JobAlertList | null>) => {
      state.allJobAlerts = payload ?? {}
    },
    setEditJobAlert: (state, { payload }: PayloadAction<Partial<JobAlert>>) => {
      state.editJobAlert = payload
      state.addJobAlert = {}
    },
    setAddJobAlert: (state, { payload }: PayloadAction<Partial<JobAlert>>) => {
      state.addJobAlert = payload
      state.editJobAlert = {}
    },
    noop: same,
  },
})
