/*
 * Hides status and resolve selection for tenant 117 and names its screen "contact-us".
 */
import type { ConfigurationEntry } from './entry.ts'

export const caseManagement: ConfigurationEntry = {
  feature: 'CaseManagement',
  config: {},
  tenants: {
    117: { config: { hideStatus: true, hideCaseResolveSelect: true, screenName: 'contact-us' } },
  },
}
