import type { StoredFile } from '#/lib/records/user.ts'

/** The unit of a type's amounts; it is also shown beside the amount. */
export type EventRequestUnitType = 'Days' | 'Hours' | 'Min' | 'Km'

interface EventRequestType {
  id: string
  name: string
  unitType: EventRequestUnitType
}

/** One type of absence that an assignment allows. */
export interface EnabledEventRequestType {
  eventRequestType: EventRequestType
  /** Takes precedence over that of the type. */
  unitType?: EventRequestUnitType
  minAmount?: number | string | null
  maxAmount?: number | string | null
  filterByExpectedWorkingDays?: boolean
  subtractHolidays?: boolean
}

interface EventRequestAttachment {
  attachment: { urls: StoredFile[] }
}

/** An absence as its form holds and sends it. */
export interface EventRequestValues {
  endDate: string
  startDate: string
  /** A number, in the unit of the type. */
  amount: string
  comment: string
  eventRequestTypeId: string
  assignmentId: string
  /** "Approved" locks a request. */
  status: string
  eventRequestAttachments?: EventRequestAttachment[]
  amountModified: boolean
  /** The support case in which the request is talked over. */
  caseNumber?: string
}

/** An absence as the backend keeps it. */
export interface EventRequest extends Partial<EventRequestValues> {
  id: string
  createdAt?: string
  eventRequestType?: EventRequestType
}

/** The days that the user has left. */
export interface UserBalance {
  vacation?: number
  floatingDays?: number
}
