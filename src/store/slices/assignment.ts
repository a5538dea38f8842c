import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { reset, set, status } from '#/store/reducers.ts'

/** Where the associate records today's hours. */
export interface CurrentTimesheet {
  /** Hours must never go to another assignment: two can have begun at the same moment. */
  assignmentId: string
  timesheet: Timesheet
  /** The days of that timesheet that fall on today. */
  days: TimesheetDetail[]
}

interface AssignmentState {
  assignments: Assignment[]
  fetchAssignmentsStatus: RequestStatus
  fetchAssignmentStatus: RequestStatus
  /** The assignment the associate is looking at. */
  currentAssignment?: Assignment
  assignmentCurrentTimesheet?: CurrentTimesheet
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
    /** A saved day takes the place of what was known of it. */
    setCurrentTimesheetDay: ({ assignmentCurrentTimesheet }, { payload }: PayloadAction<TimesheetDetail>) => {
      const day = assignmentCurrentTimesheet?.days.find(({ id }) => id === payload.id)
      if (day) Object.assign(day, payload)
    },
    resetAssignmentsState: reset(initialState),
  },
})
