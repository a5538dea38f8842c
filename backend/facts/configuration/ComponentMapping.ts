import type { ComponentMappingConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

/** "login-ca" asks for a confirmed email address; "signup" is the standard form, any other the eligibility form.
 * With "personalDetails" an applicant stays within the application to fill in theirs. */
export const componentMapping: ConfigurationEntry = {
  feature: 'ComponentMapping',
  config: { login: 'login-ca', signup: 'signup-ca' } satisfies ComponentMappingConfig,
  tenants: {
    101: { config: { personalDetails: 'personalDetails' } },
    116: { config: { login: 'login', signup: 'signup' } },
    174: { config: { login: 'login', signup: 'signup' } },
  },
}
