import { readText, writeText } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

/**
 * Outside pages know by their cookies who has signed in there. Whoever has got them keeps them, and nobody else finds them:
 * asked before each page that opens, this tells whether they must go first.
 */
export const hasOthersCookies = () => {
  const userId = store.getState().auth.userId ?? ''
  const isAnother = readText('cookieOwner') !== userId
  writeText('cookieOwner', userId)
  return isAnother
}
