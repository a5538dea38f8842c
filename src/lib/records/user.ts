import type { RoleName } from '#/lib/records/role.ts'

export interface User {
  id: string
  tenantId: number
  email: string
  roleId: number
  role: { name: RoleName }
  clientTraceId?: string
  namCandidateId?: string | null
  availableForWork?: AvailableForWork | null
}

/** Whether and since when the associate has declared to be free for work. */
export interface AvailableForWork {
  isAvailable?: boolean
  [member: string]: unknown
}

/** A document of the user: its type may carry the number of the case it belongs to. */
export interface UserDocument {
  id: string
  tenantId?: number
  type: string
  title?: string
  fileName?: string
  url?: string
  createdAt?: string
  updatedAt?: string
  number?: string
  expiration?: string | null
  comment?: string
}

export interface UserProfile {
  userId: string
  tenantId: number
  firstName: string
  lastName: string
  preferredLanguage?: string
  documents?: UserDocument[]
  phone?: string
  callingCode?: string
  postCode?: string
  country?: string
  city?: string
  payStubUrl?: string
  [member: string]: unknown
}
