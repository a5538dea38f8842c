import type { RoleName } from '#/lib/records/role.ts'

/**
 * One feature's settings. Members that differ for a tenant or a role are laid over the common ones: the tenant's,
 * the role's, and those of the role in that tenant.
 * A feature that is off somewhere has `isEnabled: false` there.
 */
export interface ConfigurationEntry {
  feature: string
  isEnabled?: boolean
  config: object
  tenants?: Record<number, Difference & { roles?: Roles }>
  roles?: Roles
}

interface Difference {
  isEnabled?: boolean
  config?: object
}

type Roles = Partial<Record<RoleName, Difference>>

/** Several tenants differ in the same way. */
export const alike = <Same>(ids: number[], difference: Same) => Object.fromEntries(ids.map((id) => [id, difference]))
