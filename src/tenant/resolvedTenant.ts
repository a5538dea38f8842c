import { Environment } from '#/lib/environment.ts'
import { getSelectedTenantId, getStoredTenantAlias } from '#/store/storage.ts'
import { findTenant, findTenantOfBrand, tenantTable } from '#/tenant/tenantTable.ts'

/** The tenant of this run; a change of tenant restarts the app. */
export interface ResolvedTenant {
  tenantId: number
  tenantAlias: string
  tenantName: string
  /** The build's own tenant, taken while the user has chosen none. */
  isDefault: boolean
}

/** One alias a tenant, as the build's settings give them: {"halvex": "…"}. */
const aliases = JSON.parse(Environment.tenantAliases || '{}') as Partial<Record<string, string>>

export const defaultTenantEntry = findTenantOfBrand(Environment.brand) ?? tenantTable[0]!

const tenantAliasForId = (id: number | string) => aliases[findTenant(Number(id))?.key ?? '']

/** An earlier choice wins, also one that the table doesn't know: otherwise the picker would return for ever. */
export const resolveTenant = (): ResolvedTenant => {
  const chosen = getSelectedTenantId()
  const tenantId = chosen ? Number(chosen) : defaultTenantEntry.id
  return {
    tenantId,
    tenantAlias: tenantAliasForId(tenantId) ?? getStoredTenantAlias() ?? '',
    tenantName: findTenant(tenantId)?.key ?? '',
    isDefault: !chosen,
  }
}
