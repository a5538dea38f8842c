/*
 * Fetches a tenant's configuration into the store at most once at a time: callers who ask for the
 * same tenant meanwhile share one promise, and its failure reaches each of them.
 */
import { apiService } from '#/api/apiService.ts'
import { orRememberedReply } from '#/api/rememberedReply.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store } from '#/store/store.ts'

let asked: { tenantId: number; reply: Promise<unknown> } | undefined

/** Whoever needs the tenant's configuration while it is on its way waits for the same request. */
export const loadAppConfig = async (tenantId: number) => {
  if (store.getState().tenant.appConfig) return
  if (asked?.tenantId !== tenantId) {
    const update = storeUpdate(tenant.actions, 'fetchAppConfigStatus', 'setAppConfig')
    const reply = orRememberedReply('tenantRecord', tenantId, apiService.fetchTenant(tenantId, update), (record) =>
      store.dispatch(tenant.actions.setAppConfig(record)),
    )
    const forget = () => (asked = undefined)
    // Forgetting on failure too lets the next call ask again. Both callbacks run only after the
    // assignment below, even if the reply has settled already.
    reply.then(forget, forget)
    asked = { tenantId, reply }
  }
  await asked.reply
}
