import type { BranchesConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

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
    101: { config: { personalBranchEnabled: true, useNativeNavigation: true } },
    116: { config: { useTypeaHeadEnabled: true } },
  },
}
