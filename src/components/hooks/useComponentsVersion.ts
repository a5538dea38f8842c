import { useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppSelector } from '#/store/store.ts'

/** The newest design generation: what a tenant gets whose own can't be had. */
const latest = 2

let asked: { tenantId: number; reply: Promise<unknown> } | undefined

/** Header, fields and each day of a calendar ask at the same moment, as a page opens: that is one request. */
const loadAppConfig = (tenantId: number) => {
  if (asked?.tenantId !== tenantId) {
    const reply = apiService.fetchTenant(tenantId, storeUpdate(tenant.actions, 'fetchAppConfigStatus', 'setAppConfig'))
    const forget = () => (asked = undefined)
    reply.then(forget, forget)
    asked = { tenantId, reply }
  }
  return asked.reply
}

/**
 * The tenant's design generation, and a setter for this screen alone. Until it is known the value is `initial`; -1 there
 * means that the screen waits for the answer.
 */
export const useComponentsVersion = (initial: number) => {
  const { tenantId, appConfig } = useAppSelector((state) => state.tenant)
  const [own, setOwn] = useState<number>()
  const [hasFailed, setFailed] = useState(false)

  useLoad(async () => {
    if (appConfig || !tenantId) return
    await loadAppConfig(tenantId).catch(() => setFailed(true))
  }, tenantId)

  const unknown = initial === -1 && (hasFailed || appConfig) ? latest : initial
  return [own ?? appConfig?.componentsVersion ?? unknown, setOwn] as const
}
