import { useOnce } from '#/components/hooks/useOnce.ts'
import type { LoadOfUser } from '#/components/hooks/useOwnRead.ts'
import { useSession } from '#/store/session.ts'

/**
 * Starts a screen's request on its visit, and again when `cause` changes. The client reports a failure. Returned is what
 * asks once more.
 */
export const useLoad = (load: () => Promise<unknown>, cause?: unknown) => {
  const start = () => void load().catch(() => undefined)
  useOnce(start, cause)
  return start
}

/**
 * `useLoad` for what belongs to the signed-in user. Nothing is asked while nobody is: a locked session keeps its role. What
 * isn't wanted yet (`isWanted && (() => …)`) is asked for as soon as it is.
 */
export const useUserLoad = (load: LoadOfUser<unknown>, cause = '') => {
  const [tenantId, userId] = useSession()
  return useLoad(
    async () => load && tenantId && userId && load(tenantId, userId),
    `${tenantId} ${userId} ${cause} ${Boolean(load)}`,
  )
}
