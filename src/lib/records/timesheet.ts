/*
 * Describes the timesheet of an assignment's period and the days that belong to it. A day refers
 * to its sheet by `timesheetId` and may have a status of its own.
 */
import type { AbsenceReason, StatusType } from '#/lib/enumerations.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

/** One period of one assignment. */
export interface Timesheet {
  id: string
  tenantId?: number
  userId?: string
  status: StatusType
  startDate: string
  endDate: string
  absentFlag?: boolean
  comment?: string
  caseNumber?: string
  assignment?: Assignment | null
}

/** One day of a timesheet. Durations are ISO 8601 texts such as "PT1H30M". */
export interface TimesheetDetail {
  id: string
  tenantId?: number
  userId?: string
  timesheetId?: string
  weekDay: string
  startTime?: string | null
  endTime?: string | null
  breakStartTime?: string | null
  breakEndTime?: string | null
  breakDayTime?: string | null
  absentDayFlag?: boolean
  absenceReason?: AbsenceReason
  absentTotalTime?: string | null
  status?: StatusType
  /**
   * Compare coordinates with null instead of testing for truth: 0 is a valid latitude or
   * longitude.
   */
  checkInLatitude?: number | null
  checkInLongitude?: number | null
  checkOutLatitude?: number | null
  checkOutLongitude?: number | null
  /**
   * Carries just the assignment's edit timestamp, not the full assignment that a timesheet may
   * hold.
   */
  timesheet?: { assignment?: Pick<Assignment, 'associatesEditTimestamp'> | null }
}
