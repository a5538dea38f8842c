import { alike, type ConfigurationEntry } from './entry.ts'

/** Only associates chat. */
const withChat = { config: { footerPage: { included: ['home', 'jobs', 'chat'] } } }

const withoutChat = { config: { footerPage: { included: ['home', 'jobs'] } } }

/** The brands of these tenants have pictures for the other tabs only: the menu leads to the chat. */
const withoutPicture = { roles: { associate: withoutChat, linkedAssociate: withoutChat } }

export const footerPage: ConfigurationEntry = {
  feature: 'footerPage',
  ...withoutChat,
  roles: { associate: withChat, linkedAssociate: withChat },
  tenants: alike([106, 116, 139, 196, 197], withoutPicture),
}
