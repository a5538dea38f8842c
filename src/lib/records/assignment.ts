import type { ApplicationStatus, ApproverTypeEnum } from '#/lib/enumerations.ts'

interface Approver {
  type?: ApproverTypeEnum
  approverUserFirstName?: string
  approverUserLastName?: string
  /** Only a delegated approver stands in for a period. */
  startDate?: string
  endDate?: string
}

/** One placement of an associate. Dates are ISO 8601 texts. */
export interface Assignment {
  id: string
  tenantId?: number
  userId?: string
  jobId?: string
  job?: { id?: string; title?: string; minSalary?: number }
  jobTitle?: string
  company?: string
  companyEmail?: string
  companyContactFirstName?: string
  companyContactLastName?: string
  companyContactPhone?: string
  companyContactEmail?: string
  contactPhone?: string
  reportToFirstName?: string
  reportToLastName?: string
  directions?: string
  latitude?: string
  longitude?: string
  onboarding?: string
  offboarding?: string
  onboardingInstructionConfirmed?: boolean
  offboardingInstructionConfirmed?: boolean
  checkIn?: string
  checkOut?: string | null
  contractedStartTime?: string
  contractedEndTime?: string
  /** "active" ones only count. */
  holidays?: { date: string; status: string }[] | null
  /** The working days: "monday" to "sunday". */
  recurrenceDays?: string[] | null
  timezone?: string
  associatesEditTimestamp?: unknown
  validateCheckInOutLocation?: boolean
  directApprovers?: Approver[]
  delegatedDirectApprovers?: Approver[]
}

/** One application of the user for a job. */
export interface Application {
  id: string
  tenantId?: number
  userId?: string
  jobId?: string
  job?: { id?: string; title?: string; location?: string }
  status?: ApplicationStatus
  history?: { createdAt: string; title: string }[]
  applicationDate?: string
  directions?: string
  tenantCompany?: string
  tenantContactPerson?: string
  tenantContactPhone?: string
  tenantContactEmail?: string
}

export interface BoardingInstructions {
  onboardingInstruction?: string
  offboardingInstruction?: string
}

export type BoardingConfirmation = { onboardingInstructionConfirmed: true } | { offboardingInstructionConfirmed: true }

/** A message from the associate to the contacts on site. */
export interface AssignmentMessage {
  tenantId?: number
  userId?: string
  jobId?: string
  assignmentId: string
  to: string
  cc: string
  reason: string
  text: string
}
