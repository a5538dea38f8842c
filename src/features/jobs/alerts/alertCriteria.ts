import { parseJson } from '#/lib/json.ts'
import type { JobAlert, JobSearchCriteria } from '#/lib/records/job.ts'

/** The state with which an alert's form, its search and the list lead to one another. */
export interface AlertState {
  alertId?: JobAlert['id']
  /** What it looks for, as its user has just set it, or searched. */
  criteria?: JobSearchCriteria
}

/** What an alert looks for; nothing where it doesn't say, or not legibly. */
export const criteriaOf = ({ filterMetadata }: JobAlert) => parseJson<JobSearchCriteria>(filterMetadata)

const textOf = (criteria: JobSearchCriteria) => JSON.stringify(criteria).toLowerCase()

/** An alert matches the search from which it was made, whatever the case of its texts. */
export const matchesSearch = (alert: JobAlert, search: JobSearchCriteria) => {
  const criteria = criteriaOf(alert)
  return Boolean(criteria) && textOf(criteria!) === textOf(search)
}
