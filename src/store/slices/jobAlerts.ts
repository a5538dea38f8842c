import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { flag, same, set, status } from '#/store/reducers.ts'

interface JobAlertsState {
  hasJobAlerts: boolean
  newJobCreated: boolean
  allJobAlerts: Record<string, unknown>
  editJobAlert?: object
  addJobAlert?: object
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
    setAllJobAlerts: set('allJobAlerts'),
    setEditJobAlert: (state, { payload }: PayloadAction<object>) => {
      state.editJobAlert = payload
      state.addJobAlert = {}
    },
    setAddJobAlert: (state, { payload }: PayloadAction<object>) => {
      state.addJobAlert = payload
      state.editJobAlert = {}
    },
    noop: same,
  },
})
