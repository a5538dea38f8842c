import { defaultTenantEntry } from '#/tenant/resolvedTenant.ts'
import { findTenant } from '#/tenant/tenantTable.ts'

const sheets = {
  1: () => import('#/tenant/styles/theme1.css'),
  2: () => import('#/tenant/styles/theme2.css'),
  3: () => import('#/tenant/styles/theme3.css'),
}

/** A tenant without a sheet of its own wears that of the build's tenant. */
export const loadStyleSheet = async (tenantId: number) => {
  const sheet = findTenant(tenantId)?.styleSheet ?? defaultTenantEntry.styleSheet
  if (sheet) await sheets[sheet]().catch(() => undefined)
}
