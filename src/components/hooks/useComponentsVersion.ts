import { useState } from 'react'
import { loadAppConfig } from '#/api/loadAppConfig.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { useAppSelector } from '#/store/store.ts'

/** The newest design generation: what a tenant gets whose own can't be had. */
const latest = 2

/**
 * The tenant's design generation, and a setter for this screen alone. Until it is known the value is `initial`; -1 there
 * means that the screen waits for the answer.
 */
export const useComponentsVersion = (initial: number) => {
  const { tenantId, appConfig } = useAppSelector((state) => state.tenant)
  const [own, setOwn] = useState<number>()
  const [hasFailed, setFailed] = useState(false)

  useLoad(async () => {
    if (tenantId) await loadAppConfig(tenantId).catch(() => setFailed(true))
  }, tenantId)

  const unknown = initial === -1 && (hasFailed || appConfig) ? latest : initial
  return [own ?? appConfig?.componentsVersion ?? unknown, setOwn] as const
}
