/*
 * Sets the password rules, session timeout and lockout for all tenants alike. The minimum of four
 * character groups equals the number of groups listed, so change both together.
 */
import type { SecurityConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

export const security: ConfigurationEntry = {
  feature: 'Security',
  config: {
    slidingTimeout: 1800,
    minimumPasswordAge: 1,
    maximumPasswordAge: 90,
    minimumPasswordLength: 8,
    minimumPasswordCharacterGroups: 4,
    requiredPasswordCharacterGroups: ['uppercase', 'lowercase', 'numbers', 'symbols'],
    requiredPasswordSymbols: '!@#$%^&*()-+?',
    loginAttemptsBeforeLockout: 6,
    lockoutDuration: 1800,
  } satisfies SecurityConfig,
}
