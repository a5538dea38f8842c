import type { JobsConfig } from '#/lib/records/workConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

const onlyAssignments = { config: { renderOnlyAssignments: true } satisfies JobsConfig }

export const jobsArea: ConfigurationEntry = {
  feature: 'jobs',
  config: {},
  tenants: {
    101: { config: { multiApplyJobs: true } satisfies JobsConfig },
    // Candidates have no assignments.
    106: { roles: { associate: onlyAssignments, linkedAssociate: onlyAssignments } },
  },
}
