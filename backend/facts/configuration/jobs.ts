/*
 * Leaves the common settings empty, turning on one switch for the associates of tenant 106 and
 * another for all of tenant 117.
 */
import type { JobsConfig } from '#/lib/records/workConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

const onlyAssignments = { config: { renderOnlyAssignments: true } satisfies JobsConfig }

export const jobsArea: ConfigurationEntry = {
  feature: 'jobs',
  config: {},
  tenants: {
    // Candidates have no assignments.
    106: { roles: { associate: onlyAssignments, linkedAssociate: onlyAssignments } },
    117: { config: { multiApplyJobs: true } satisfies JobsConfig },
  },
}
