import { lazyScreen } from '#/app/lazyScreen.ts'
import { EmptyPage } from '#/app/routes/EmptyPage.tsx'
import { getSelectedTenantId } from '#/store/storage.ts'
import { webEnabledTenantIds } from '#/tenant/tenantTable.ts'

const TenantPicker = lazyScreen(() => import('#/app/tenantPicker/TenantPicker.tsx'))

/** The start page of the chosen tenant; until one is chosen, the choice. */
export function StartRoute() {
  return getSelectedTenantId() ? <EmptyPage /> : <TenantPicker />
}

/** The entry for desktop browsers: it offers the tenants that may be used there. */
export function WebStartRoute() {
  const isWebTenant = webEnabledTenantIds.includes(Number(getSelectedTenantId()))
  return isWebTenant ? <EmptyPage /> : <TenantPicker tenantsToDisplay={webEnabledTenantIds} hideFlags />
}
