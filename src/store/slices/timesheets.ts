import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { status } from '#/store/reducers.ts'

export const timesheets = createSlice({
  name: 'timesheets',
  initialState: {
    /** The page of the outside service with which some tenants keep their timesheets. Others have none: an empty text. */
    timesheetUrl: null as string | null,
    fetchTimesheetUrlStatus: RequestStatus.none as RequestStatus,
  },
  reducers: {
    setStatus: status(),
    setTimesheetUrl: (state, { payload }: PayloadAction<{ timesheetUrl?: string }>) => {
      state.timesheetUrl = payload.timesheetUrl ?? ''
    },
  },
})
