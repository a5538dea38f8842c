import { assignment } from '#/store/slices/assignment.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

/** For requests whose reply is the list that home and both lists of assignments show. */
export const assignmentsUpdate = storeUpdate(assignment.actions, 'fetchAssignmentsStatus', 'setAssignments')
