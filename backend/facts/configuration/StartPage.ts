/*
 * Keeps both buttons of the start page visible for every tenant.
 */
import type { ConfigurationEntry } from './entry.ts'

export const startPage: ConfigurationEntry = {
  feature: 'StartPage',
  config: { hideCreateAccountButton: false, hideSkipButton: false },
}
