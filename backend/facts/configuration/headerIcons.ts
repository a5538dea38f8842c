/*
 * Turns on the favorite and notification icons of the header and leaves the back text off.
 */
import type { ConfigurationEntry } from './entry.ts'

export const headerIcons: ConfigurationEntry = {
  feature: 'headerIcons',
  config: {
    favorite: { isEnabled: true },
    notification: { isEnabled: true, loadFrom: '/notifications' },
    backText: { isEnabled: false },
  },
}
