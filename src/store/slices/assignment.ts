import { createSlice } from '@reduxjs/toolkit'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { reset, set, status } from '#/store/reducers.ts'

interface AssignmentState {
  assignments: Assignment[]
  fetchAssignmentsStatus: RequestStatus
  fetchAssignmentStatus: RequestStatus
  /** The assignment the associate is looking at. */
  currentAssignment?: Assignment
  /** While its request runs, and after a failure, it holds the request's status instead. */
  assignmentCurrentTimesheet?: Timesheet | RequestStatus
  /** The days of that timesheet that fall on today. */
  currentTimesheetDays?: TimesheetDetail[]
  currentTimesheetDay?: TimesheetDetail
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
    setAssignmentCurrentTimesheet: set('assignmentCurrentTimesheet'),
    setCurrentTimesheetDay: set('currentTimesheetDay'),
    setCurrentTimesheetDays: set('currentTimesheetDays'),
    resetAssignmentsState: reset(initialState),
  },
})
