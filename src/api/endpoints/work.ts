/*
 * Reads and writes what a user does at work: assignments, timesheets with their details, and
 * requests for absence. Reads and deletions take separate ids, whereas changes to timesheets and
 * their details take a record that carries its own ids. Absence requests are written as FormData,
 * which the caller has to build. Ids of different kinds stand in the same places of similar
 * addresses, and Id doesn't tell them apart, so the order of the arguments needs care.
 */
import { path } from '#/api/path.ts'
import { type Extras, get, getList, type Id, patch, post, quiet, remove } from '#/api/verbs.ts'
import type { Assignment, AssignmentMessage, BoardingInstructions } from '#/lib/records/assignment.ts'
import type { AbsenceRequest, EnabledAbsenceType, UserBalance } from '#/lib/records/absence.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

/**
 * Adds the three ids that the update methods need for their addresses. The whole record, ids
 * included, is then sent as the body.
 */
type Owned<T> = T & { tenantId: Id; userId: Id; id: Id }

export const workEndpoints = {
  fetchAssignments: (t: Id, u: Id, s?: StoreUpdate) => getList<Assignment>(path`tenant/${t}/user/${u}/assignment`, s),
  fetchAssignmentsByWorkplaceId: (t: Id, u: Id, workplace: Id, s?: StoreUpdate) =>
    getList<Assignment>(path`tenant/${t}/user/${u}/assignment/workplace/${workplace}`, s),
  fetchAssignment: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    get<Assignment>(path`tenant/${t}/user/${u}/assignment/${id}`, s),
  fetchAssignmentBoardingInstructions: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    get<BoardingInstructions>(path`tenant/${t}/user/${u}/assignment/${id}/boarding`, s),
  // The body is fixed at true, so this can only confirm; there is no way to take it back through
  // this method. Offboarding below works alike, with its own flag and address.
  confirmAssignmentOnboarding: (t: Id, u: Id, id: Id) =>
    patch(path`tenant/${t}/user/${u}/assignment/${id}/onboarding`, { onboardingInstructionConfirmed: true }),
  confirmAssignmentOffboarding: (t: Id, u: Id, id: Id) =>
    patch(path`tenant/${t}/user/${u}/assignment/${id}/offboarding`, { offboardingInstructionConfirmed: true }),
  // The address names neither tenant nor user, so the message itself is all the backend gets from
  // the arguments.
  createMessage: (message: AssignmentMessage, s?: StoreUpdate) => post('message', message, s),

  /** Tenants with an outside timesheet service get its address instead of a list. */
  fetchTimesheets: (t: Id, u: Id, s?: StoreUpdate) =>
    get<Timesheet[] | { timesheetUrl: string }>(path`tenant/${t}/user/${u}/timesheets`, s),
  fetchTimesheet: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    get<Timesheet>(path`tenant/${t}/user/${u}/timesheets/${id}`, s),
  // Takes the id of an assignment, not of a timesheet; the backend decides which timesheet is the
  // current one.
  fetchCurrentTimesheetForAssignment: (t: Id, u: Id, assignment: Id, s?: StoreUpdate) =>
    get<Timesheet>(path`tenant/${t}/user/${u}/timesheets/assignment/${assignment}`, s),
  updateTimesheet: (record: Owned<Timesheet>, s?: StoreUpdate) =>
    patch<Timesheet>(path`tenant/${record.tenantId}/user/${record.userId}/timesheets/${record.id}`, record, s),
  // The last id is the timesheet's, and the reply lists all details found under it.
  fetchTimesheetDetails: (t: Id, u: Id, timesheet: Id, s?: Extras) =>
    getList<TimesheetDetail>(path`tenant/${t}/user/${u}/timesheet-details/${timesheet}`, s),
  // With showToast true, the spread below receives false, which adds no keys. With false it
  // spreads quiet, and a failure raises no toast. Leaving the argument out keeps the toast.
  fetchCurrentTimesheetDetailForAssignment: (
    t: Id,
    u: Id,
    assignment: Id,
    storeUpdate?: StoreUpdate,
    showToast = true,
  ) =>
    get<TimesheetDetail>(path`tenant/${t}/user/${u}/timesheet-details/assignment/${assignment}`, {
      storeUpdate,
      ...(!showToast && quiet),
    }),
  // Here the last part of the address is the id of the detail record, where reading and adding put
  // the timesheet's id in the same place.
  updateTimesheetDetails: (record: Owned<TimesheetDetail>, s?: Extras) =>
    patch<TimesheetDetail>(
      path`tenant/${record.tenantId}/user/${record.userId}/timesheet-details/${record.id}`,
      record,
      s,
    ),
  addTimesheetDetails: (t: Id, u: Id, timesheet: Id, body: object) =>
    post<TimesheetDetail>(path`tenant/${t}/user/${u}/timesheet-details/${timesheet}`, body),
  // Needs both ids: first the timesheet's, then the detail's. Swapped ids would still compile.
  removeTimesheetDetails: (t: Id, u: Id, timesheet: Id, id: Id) =>
    remove(path`tenant/${t}/user/${u}/timesheet-details/${timesheet}/${id}`),

  fetchEventRequests: (t: Id, u: Id, s?: Extras) => getList<AbsenceRequest>(path`tenant/${t}/user/${u}/request`, s),
  fetchEventRequest: (t: Id, u: Id, id: Id) => get<AbsenceRequest>(path`tenant/${t}/user/${u}/request/${id}`),
  // The form goes out as the caller filled it; nothing is checked or added here.
  createEventRequest: (t: Id, u: Id, form: FormData, s?: Extras) => post(path`tenant/${t}/user/${u}/request`, form, s),
  updateEventRequest: (t: Id, u: Id, id: Id, form: FormData, s?: Extras) =>
    patch(path`tenant/${t}/user/${u}/request/${id}`, form, s),
  // Undefined holds the place of the store update, so that the id reaches remove as its third
  // argument.
  deleteEventRequest: (t: Id, u: Id, id: Id) => remove(path`tenant/${t}/user/${u}/request/${id}`, undefined, { id }),
  fetchEventRequestTypes: (t: Id) => get(path`tenant/${t}/event-request-type`),
  // The types depend on the assignment, unlike fetchEventRequestTypes above, which asks for the
  // tenant as a whole.
  fetchEnabledEventRequestTypes: (t: Id, u: Id, assignment: Id) =>
    getList<EnabledAbsenceType>(path`tenant/${t}/user/${u}/assignment/${assignment}/enabled-event-request-type`),
  fetchUserBalance: (t: Id, u: Id) => get<UserBalance>(path`tenant/${t}/user/${u}/balance`),
}
