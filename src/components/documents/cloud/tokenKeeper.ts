import { store } from '#/store/store.ts'

export interface Grant {
  token: string
  /** For how long. */
  seconds: number
}

/**
 * Asks for leave to read a store, and again only when it has run out. It holds for the user who gave it: the next one of
 * this phone mustn't see their files.
 */
export const keepToken = (ask: (onOpen: () => void) => Promise<Grant | undefined>) => {
  let held: { userId: string | null; token: string; until: number } | undefined
  return async (onOpen: () => void) => {
    const { userId } = store.getState().auth
    if (held?.userId === userId && held.until > Date.now()) return held.token
    held = undefined
    const grant = await ask(onOpen)
    if (!grant) return undefined
    held = { userId, token: grant.token, until: Date.now() + grant.seconds * 1000 }
    return grant.token
  }
}
