/*
 * Holds the assignments of a workplace and the status of fetching them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Assignment } from '#/lib/records/assignment.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { set } from '#/store/reducers.ts'

export const workplace = createSlice({
  name: 'workplace',
  initialState: {
    workplaceId: '',
    assignments: [] as Assignment[],
    fetchAssignmentsStatus: RequestStatus.none as RequestStatus,
  },
  reducers: {
    // Status and workplace id are written together, so a reader can tell which workplace the
    // status is about. `assignments` stays as it was until `setAssignments` runs.
    setStatus: (state, { payload }: PayloadAction<{ value: RequestStatus; workplaceId: string }>) => {
      state.fetchAssignmentsStatus = payload.value
      state.workplaceId = payload.workplaceId
    },
    setAssignments: set('assignments'),
  },
})
