/*
 * Turns the FAQ on, with no exceptions by tenant.
 */
import type { ConfigurationEntry } from './entry.ts'

export const faq: ConfigurationEntry = { feature: 'Faq', config: { isEnabled: true } }
