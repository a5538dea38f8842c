import type { RoleName } from '#/lib/records/role.ts'

/**
 * One feature's settings. Members that differ for a tenant or a role are laid over the common ones, the role's last.
 * A feature that is off somewhere has `isEnabled: false` there.
 */
export interface ConfigurationEntry {
  feature: string
  isEnabled?: boolean
  config: object
  tenants?: Record<number, { isEnabled?: boolean; config?: object }>
  roles?: Partial<Record<RoleName, { isEnabled?: boolean; config?: object }>>
}
