import type { StoredFile } from '#/lib/records/user.ts'

/** The unit of a type's amounts; it is also shown beside the amount. */
type AbsenceUnit = 'Days' | 'Hours' | 'Min' | 'Km'

interface AbsenceType {
  id: string
  name: string
  unitType: AbsenceUnit
}

/** One type of absence that an assignment allows. */
export interface EnabledAbsenceType {
  eventRequestType: AbsenceType
  /** Takes precedence over that of the type. */
  unitType?: AbsenceUnit
  minAmount?: number | string | null
  maxAmount?: number | string | null
  filterByExpectedWorkingDays?: boolean
  subtractHolidays?: boolean
}

interface AbsenceAttachment {
  attachment: { urls: StoredFile[] }
}

/** An absence as its form holds and sends it. */
export interface AbsenceValues {
  endDate: string
  startDate: string
  /** A number, in the unit of the type. */
  amount: string
  comment: string
  eventRequestTypeId: string
  assignmentId: string
  /** "Approved" locks a request. */
  status: string
  eventRequestAttachments?: AbsenceAttachment[] | null
  amountModified: boolean
  /** The support case in which the request is talked over. */
  caseNumber?: string
}

/** An absence as the backend keeps it. */
export interface AbsenceRequest extends Partial<AbsenceValues> {
  id: string
  createdAt?: string
  eventRequestType?: AbsenceType
}

/** The days that the user has left. */
export interface UserBalance {
  vacation?: number
  floatingDays?: number
}
