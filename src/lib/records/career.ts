interface Owned {
  id?: string
  tenantId?: number
  userId?: string
}

export interface EducationRecord extends Owned {
  qualificationName?: string | null
  qualificationType?: string | null
  /** Date-time texts. */
  startDate?: string | null
  endDate?: string | null
}

/** A past job; tenants may ask for more than this. */
export interface WorkExperienceRecord extends Owned {
  company?: string | null
  jobTitle?: string | null
  description?: string | null
  /** The work was found through an agency. */
  staffingAgency?: boolean | null
  staffingAgencyName?: string | null
  otherStaffingAgencyName?: string | null
  updatedAt?: string | null
  [field: string]: unknown
}
