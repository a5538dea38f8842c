/*
 * Loads the tenants on offer, narrows and sorts them for display, and hands out `choose`. Given
 * ids are fetched one by one and shown, while a whole brand may be settled without anybody
 * picking, because `load` then calls `choose` itself. Any failure while loading ends in
 * `hasFailed`.
 */
import { startTransition, useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { signOut } from '#/auth/logout.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { reloadApp } from '#/lib/addresses.ts'
import type { TenantRecord } from '#/lib/records/tenant.ts'
import { isGuest } from '#/store/roles.ts'
import { getStoredTenantId, setSelectedTenantId, setStoredTenantAlias, setStoredTenantId } from '#/store/storage.ts'
import { useAppSelector } from '#/store/store.ts'

const brandName = 'Halvex'

/** The tenants to choose from, and the choice: it signs the user out, remembers the tenant and restarts the app. */
export const useTenantChoice = (tenantsToDisplay?: number[]) => {
  const { tenantId, tenantAlias } = useAppSelector((state) => state.tenant)
  const [tenants, setTenants] = useState<TenantRecord[]>()
  const [hasFailed, setFailed] = useState(false)

  // `load` passes its fresh list as `known`, because the `tenants` of its own render are still
  // undefined. An id that isn't in the list keeps the present alias.
  const choose = (id: number, known = tenants ?? []) => {
    const store = () => {
      setStoredTenantAlias(known.find((tenant) => tenant.id === id)?.alias ?? tenantAlias ?? '')
      setStoredTenantId(id)
      setSelectedTenantId(id)
      reloadApp()
    }
    return isGuest() ? store() : signOut({ afterwards: store })
  }

  // A long list is drawn in steps.
  const show = (list: TenantRecord[]) => startTransition(() => setTenants(list))
  const load = async () => {
    if (tenantsToDisplay) return show(await Promise.all(tenantsToDisplay.map((id) => apiService.fetchTenant(id))))
    const all = await apiService.fetchAllTenantByBrandName(brandName)
    // An empty list is no answer: it must not sign the user out.
    if (!all.length) return setFailed(true)
    if (all.length === 1) return choose(all[0]!.id, all)
    // With nothing stored, `stored` is 0 or NaN and the list is shown. If 117 is stored, the list
    // is shown as long as 117 is in it and enabled; otherwise 117 is chosen again, which signs a
    // user out.
    const stored = Number(getStoredTenantId())
    const isOpen = !stored || all.some(({ id, isEnabled }) => isEnabled && id === stored)
    return isOpen ? show(all) : choose(stored, all)
  }
  useOnce(() => void load().catch(() => setFailed(true)), String(tenantsToDisplay))

  const offered = tenants
    ?.filter(({ id }) => isGuest() || id !== tenantId)
    .toSorted((one, other) => (one.country?.name ?? '').localeCompare(other.country?.name ?? ''))
  return { tenants: offered, hasFailed, choose }
}
