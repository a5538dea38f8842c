import type { ConfigurationEntry } from './entry.ts'
import { localization } from './Localization.ts'
import { login } from './Login.ts'

/** Every feature's settings, in the order in which the backend sends them. */
export const configuration: ConfigurationEntry[] = [localization, login]
