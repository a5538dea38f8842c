import type { ConfigurationEntry } from './entry.ts'

export const footerPage: ConfigurationEntry = {
  feature: 'footerPage',
  config: { footerPage: { included: ['home', 'jobs', 'chat'] } },
}
