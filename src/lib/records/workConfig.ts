import type { EntrySelection } from '#/lib/records/featureConfig.ts'

/** What tenants decide about assignments, hours and absences. Whatever is missing is off. */

export interface JobsConfig {
  /** The jobs area shows applications as cards that lead to their jobs, and no tabs. */
  multiApplyJobs?: boolean
  renderOnlyAssignments?: boolean
}

export interface AssignmentConfig {
  hideJobSearch?: boolean
  assignmentCardAreReadonly?: boolean
  navigateToJobDetails?: boolean
}

export interface CheckInConfig {
  enableCheckInAction?: boolean
  enableCheckInOutGeolocation?: boolean
  /** The entries of the check-in card, in their order. */
  menuItems?: EntrySelection
}

export interface TimesheetsConfig {
  /** Off where an outside service keeps the timesheets. */
  useLocalTimesheets?: boolean
  isTimesheetEnabled?: boolean
  /** Breaks are recorded as their start and end, in place of their length. */
  useTimeBreak?: boolean
  useCaseManagementForComments?: boolean
  hideApprover?: boolean
  hideAbsence?: boolean
  hideNightShiftLabel?: boolean
}

export interface AbsenceInfoConfig {
  /** A message to the client names a reason. */
  showAbsenseReason?: boolean
}

export interface AllowedDocumentExtensionConfig {
  /** File extensions without their dots. Where there are none, absence requests have no attachments. */
  documentFileTypes?: { eventRequestDocuments?: string[] }
}
