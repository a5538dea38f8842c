import { createSlice } from '@reduxjs/toolkit'
import type { Assignment } from '#/lib/records/assignment.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { reset, set, status } from '#/store/reducers.ts'

interface AssignmentState {
  assignments: Assignment[]
  fetchAssignmentsStatus: RequestStatus
  fetchAssignmentStatus: RequestStatus
  /** The assignment the associate is looking at. */
  currentAssignment?: Assignment
}

const initialState: AssignmentState = {
  assignments: [],
  fetchAssignmentsStatus: RequestStatus.none,
  fetchAssignmentStatus: RequestStatus.none,
}

/** Shares its action prefix with `toastr`: none of its reducers may bear a name that one of those has. */
export const assignment = createSlice({
  name: 'assignment',
  initialState,
  reducers: {
    setStatus: status(),
    setAssignments: set('assignments'),
    setCurrentAssignment: set('currentAssignment'),
    resetAssignmentsState: reset(initialState),
  },
})
