import type { ConfigurationEntry } from './entry.ts'

/** Only associates chat. */
const withChat = { config: { footerPage: { included: ['home', 'jobs', 'chat'] } } }

export const footerPage: ConfigurationEntry = {
  feature: 'footerPage',
  config: { footerPage: { included: ['home', 'jobs'] } },
  roles: { associate: withChat, linkedAssociate: withChat },
}
