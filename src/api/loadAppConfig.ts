import { apiService } from '#/api/apiService.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store } from '#/store/store.ts'

let asked: { tenantId: number; reply: Promise<unknown> } | undefined

/** Whoever needs the tenant's configuration while it is on its way waits for the same request. */
export const loadAppConfig = async (tenantId: number) => {
  if (store.getState().tenant.appConfig) return
  if (asked?.tenantId !== tenantId) {
    const reply = apiService.fetchTenant(tenantId, storeUpdate(tenant.actions, 'fetchAppConfigStatus', 'setAppConfig'))
    const forget = () => (asked = undefined)
    reply.then(forget, forget)
    asked = { tenantId, reply }
  }
  await asked.reply
}
