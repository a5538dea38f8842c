import { parseJson } from '#/lib/json.ts'
import type { RefreshTokenState, StoredToken } from '#/lib/records/token.ts'
import { readSecure, removeSecure, writeSecure } from '#/phone/secureStorage.ts'
import { getStoredTenantId, readText, removeStored, writeText } from '#/store/storage.ts'

const logged = (error: unknown) => console.error('The secure storage failed', error)

/** A record that outlives the app in the phone's secure storage and is read from memory meanwhile. */
const secureRecord = <T>(key: string) => {
  let held: T | undefined
  let isResting = false
  /** The phone couldn't say whether it keeps one. */
  let isUnread = false
  let stored = Promise.resolve()
  /** One change after the other: a slow write must not bring back what was removed. */
  const change = (write: () => Promise<void>) => {
    stored = stored.then(write).catch(logged)
    return stored
  }
  return {
    load: async () => {
      isUnread = true
      const text = await readSecure(key)
      // Meanwhile somebody may have signed in.
      if (isUnread) held = parseJson<T>(text)
      isUnread = false
    },
    isUnread: () => isUnread,
    get: () => (isResting ? undefined : held),
    /** What the phone keeps, in use or not. */
    getKept: () => held,
    /** Out of use until somebody needs it again, or the next start reads it. */
    setResting: (rests: boolean) => {
      isResting = rests
    },
    set: (value: T) => {
      held = value
      isResting = false
      isUnread = false
      void change(() => writeSecure(key, JSON.stringify(value)))
    },
    /** Forgotten at once; resolves when the phone has forgotten it too, which a restart must wait for. */
    clear: () => {
      held = undefined
      isUnread = false
      return change(() => removeSecure(key))
    },
  }
}

const idToken = secureRecord<StoredToken>('idToken')
const refreshTokenState = secureRecord<RefreshTokenState>('refreshTokenState')

export const getIdToken = idToken.get
export const setIdToken = (token: StoredToken) => {
  // The finger or face of another user opens nothing here, however their session has ended.
  if (readText('touchIdOwner') !== token.sub) removeStored('touchIdEnabled')
  writeText('touchIdOwner', token.sub)
  idToken.set(token)
}
export const letIdTokenRest = () => idToken.setResting(true)
/** Takes a resting token into use again, or one that the phone can read only now; answers whether there was one. */
export const wakeIdToken = async () => {
  const unread = [idToken, refreshTokenState].filter((record) => record.isUnread())
  await Promise.all(unread.map((record) => record.load())).catch(logged)
  if (idToken.get() || !idToken.getKept()) return false
  idToken.setResting(false)
  return true
}
export const clearIdToken = idToken.clear
export const getRefreshTokenState = refreshTokenState.get
export const setRefreshTokenState = refreshTokenState.set
export const clearRefreshTokenState = refreshTokenState.clear

export const clearTokens = () => Promise.all([clearIdToken(), clearRefreshTokenState()])

/**
 * Reads both records; runs before anything asks for them. Secure storage outlives the app's removal on some phones:
 * without a stored tenant this is a new installation, and the records are somebody's past.
 */
export const loadTokens = async () => {
  await (getStoredTenantId() ? Promise.all([idToken.load(), refreshTokenState.load()]) : clearTokens())
  // An earlier version kept the switch without its user, and signed them out before it made room for this one.
  const owner = readText('touchIdOwner') ?? idToken.getKept()?.sub ?? readText('pushTokenOwner')
  if (owner) writeText('touchIdOwner', owner)
}

/** Forgets everything that the app has stored, the tokens included. */
export const clearStorage = () => {
  localStorage.clear()
  return clearTokens()
}
