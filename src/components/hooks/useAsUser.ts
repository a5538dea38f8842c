import { useSession } from '#/store/session.ts'
import { store } from '#/store/store.ts'

/**
 * For taps: `asUser((tenantId, userId) => …)` hands over the signed-in user's ids. While nobody is signed in nothing runs, nor
 * once that user has left, and the promise is rejected, so that no save reads as done. What a screen loads takes `useUserLoad`
 * or `useOwnRead`.
 */
export const useAsUser = () => {
  const [tenantId, userId] = useSession()
  return async <Result>(act: (tenantId: number, userId: string) => Promise<Result> | Result) => {
    if (!tenantId || !userId || store.getState().auth.userId !== userId) throw new Error('Nobody is signed in')
    return act(tenantId, userId)
  }
}
