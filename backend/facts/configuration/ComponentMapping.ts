import type { ComponentMappingConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

/** "login-ca" asks for a confirmed e-mail address; "signup" is the standard form, any other the eligibility form. */
export const componentMapping: ConfigurationEntry = {
  feature: 'ComponentMapping',
  config: { login: 'login-ca', signup: 'signup-ca' } satisfies ComponentMappingConfig,
  tenants: {
    116: { config: { login: 'login', signup: 'signup' } },
    174: { config: { login: 'login', signup: 'signup' } },
  },
}
