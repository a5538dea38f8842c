import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { flag, same, set } from '#/store/reducers.ts'

interface JobAlertsState {
  hasJobAlerts: boolean
  newJobCreated: boolean
  allJobAlerts: Record<string, unknown>
  editJobAlert?: object
  addJobAlert?: object
}

const initialState: JobAlertsState = { hasJobAlerts: false, newJobCreated: false, allJobAlerts: {} }

export const jobAlerts = createSlice({
  name: 'job-alert',
  initialState,
  reducers: {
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
