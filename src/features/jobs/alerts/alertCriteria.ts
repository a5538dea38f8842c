import { parseJson } from '#/lib/json.ts'
import type { JobAlert, JobSearchCriteria } from '#/lib/records/job.ts'

/** What an alert looks for; nothing where it doesn't say, or not legibly. */
export const criteriaOf = ({ filterMetadata }: JobAlert) => parseJson<JobSearchCriteria>(filterMetadata)

const textOf = (criteria: JobSearchCriteria) => JSON.stringify(criteria).toLowerCase()

/** An alert matches the search from which it was made, whatever the case of its texts. */
export const matchesSearch = (alert: JobAlert, search: JobSearchCriteria) => {
  const criteria = criteriaOf(alert)
  return Boolean(criteria) && textOf(criteria!) === textOf(search)
}
