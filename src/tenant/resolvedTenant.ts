import { readParameters } from '#/lib/addresses.ts'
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

/** The tenant that a mail's link names in the page's route. */
export const tenantOfLink = (route: string) =>
  findTenant(Number(readParameters(`?${route.split('?')[1] ?? ''}`).tenantId))?.id

/**
 * An earlier choice wins, also one that the table doesn't know: otherwise the picker would return for ever. Where there is
 * none, whoever comes by the link of a mail has chosen the country whose mail it is.
 */
export const resolveTenant = (route: string): ResolvedTenant => {
  const chosen = getSelectedTenantId() || tenantOfLink(route)
  const tenantId = chosen ? Number(chosen) : defaultTenantEntry.id
  return {
    tenantId,
    tenantAlias: tenantAliasForId(tenantId) ?? getStoredTenantAlias() ?? '',
    tenantName: findTenant(tenantId)?.key ?? '',
    isDefault: !chosen,
  }
}
