import type { ConfigurationEntry } from './entry.ts'

export const idleScreen: ConfigurationEntry = { feature: 'IdleScreen', config: { type: 'lottie', data: 'halvex' } }
