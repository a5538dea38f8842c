import type { ContractType, SortOrder, Weekday } from '#/lib/enumerations.ts'
import type { Page } from '#/lib/records/page.ts'

export interface Job {
  id: string
  tenantId?: number
  title: string
  location?: string
  contractType?: ContractType
  /** A number of `WorkingHours`, or a text of the backend's own. */
  shiftType?: string | number
  minSalary?: number | null
  maxSalary?: number | null
  /** Names the text for the period, such as "hour". */
  salaryPeriod?: string
  postedDate?: string
  category?: string
  company?: string
}

/** A job as its own page and the application for it show it. */
export interface JobDescription extends Job {
  subcategory?: string
  referenceId?: string
  startDate?: string
  /** Markup. */
  description?: string
  /** The contract in words of its own. */
  contract?: string
}

type OptionId = string | number

/** One option of a category by which found jobs can be narrowed down. */
export interface FilterOption {
  id: OptionId
  name: string
  /** How many jobs match. */
  count?: number
  enabled?: boolean
  subCategory?: FilterOption[]
  /** The sub-options that are on. */
  embeddedIds?: OptionId[]
}

/** The options of each category, by its name. */
export type JobFilter = Record<string, FilterOption[]>

/** What a job search looks for; job alerts keep it as well. */
export interface JobSearchCriteria {
  title: string
  location: string
  userId?: string
  orderBy?: SortOrder
  days?: Weekday[]
  salary?: number
  customFilter?: JobFilter
  contract?: string
  shift?: string
}

export interface JobPage extends Page<JobDescription> {
  filterData?: JobFilter
}

export type PreviousJobSearch = Pick<JobSearchCriteria, 'title' | 'location' | 'userId' | 'orderBy'>

/** A place chosen for the search. */
export interface SelectedLocation {
  id: OptionId
  name: string
}

export interface LocationSuggestion {
  place_id: OptionId
  description: string
}

export interface FavoriteJobRequest {
  tenantId: number
  userId: string
  jobId: string
}

/** A saved search: the backend tells the user of new jobs that match it. */
export interface JobAlert {
  id: OptionId
  name: string
  frequencyId: string
  alertTypeId: string
  /** The criteria, as JSON. */
  filterMetadata?: string
}

/** The user's alerts, and the answers that their form offers: each a record of one value and the key of its text. */
export interface JobAlertList {
  jobAlerts?: JobAlert[]
  frequencies?: Record<string, string>[]
  alertTypes?: Record<string, string>[]
}
