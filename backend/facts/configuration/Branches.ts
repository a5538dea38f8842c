import type { ConfigurationEntry } from './entry.ts'

export const branches: ConfigurationEntry = {
  feature: 'Branches',
  config: {},
  roles: { guest: { config: { personalBranchEnabled: true } } },
}
