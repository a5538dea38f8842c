import type { Branch } from '#/lib/records/branch.ts'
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
interface AvailableForWork {
  isAvailable?: boolean
  [member: string]: unknown
}

/** A document as the profile lists it: its type may carry the number of the case it belongs to. */
export interface UserDocument {
  id: string
  tenantId: number
  userId: string
  type: string
  /** Its title. */
  name: string
  createdAt: string
}

export interface StoredFile {
  id: string
  filename: string
  createdAt: string
}

/** A document with its files, as the backend sends a single one. */
export interface UserDocumentWithUrls extends Omit<UserDocument, 'createdAt'> {
  number?: string | null
  expiration?: string | null
  comment?: string | null
  urls: StoredFile[]
}

export interface Industry {
  id: string | number
  name: string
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
  state?: string
  payStubUrl?: string
  countryId?: string | number | null
  dateOfBirth?: string | null
  branch?: Partial<Branch> | null
  industries?: Industry[] | null
  workExperiences?: { jobTitle?: string | null }[]
  [member: string]: unknown
}
