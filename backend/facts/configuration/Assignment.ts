/*
 * Leaves the assignment settings empty by default and sets one flag each for three tenants.
 */
import type { AssignmentConfig } from '#/lib/records/workConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

/**
 * Its parameter type lets the compiler check each tenant's flags.
 */
const differing = (config: AssignmentConfig) => ({ config })

export const assignment: ConfigurationEntry = {
  feature: 'Assignment',
  config: {},
  tenants: {
    101: differing({ navigateToJobDetails: true }),
    116: differing({ assignmentCardAreReadonly: true }),
    139: differing({ hideJobSearch: true }),
  },
}
