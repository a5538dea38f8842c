import type { BranchesConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

const withCases = { config: { personalBranchEnabled: false } }

export const branches: ConfigurationEntry = {
  feature: 'Branches',
  config: {
    personalBranchEnabled: false,
    showWorkingHours: true,
    useNativeNavigation: false,
    useTypeaHeadEnabled: false,
    minAutoFillLength: 3,
  } satisfies BranchesConfig,
  // Whoever signs up chooses a branch.
  roles: { guest: { config: { personalBranchEnabled: true } } },
  tenants: {
    // Candidates choose their branch, and turn to it with their questions; whoever works has support cases.
    101: {
      config: { personalBranchEnabled: true, useNativeNavigation: true },
      roles: { associate: withCases, linkedAssociate: withCases },
    },
    116: { config: { useTypeaHeadEnabled: true } },
  },
}
