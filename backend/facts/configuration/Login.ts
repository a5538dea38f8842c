import type { LoginConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

export const login: ConfigurationEntry = {
  feature: 'Login',
  config: { isIdpEnabled: false, isBiometricEnabled: true, authMethods: [] } satisfies LoginConfig,
}
