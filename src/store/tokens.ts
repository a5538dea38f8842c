import type { RefreshTokenState, StoredToken } from '#/lib/records/token.ts'
import { readSecure, removeSecure, writeSecure } from '#/phone/secureStorage.ts'
import { getStoredTenantId } from '#/store/storage.ts'

/** A record that outlives the app in the phone's secure storage and is read from memory meanwhile. */
const secureRecord = <T>(key: string) => {
  let held: T | undefined
  return {
    load: async () => {
      const text = await readSecure(key)
      held = text ? (JSON.parse(text) as T) : undefined
    },
    get: () => held,
    set: (value: T) => {
      held = value
      void writeSecure(key, JSON.stringify(value))
    },
    clear: () => {
      held = undefined
      void removeSecure(key)
    },
  }
}

const idToken = secureRecord<StoredToken>('idToken')
const refreshTokenState = secureRecord<RefreshTokenState>('refreshTokenState')

export const getIdToken = idToken.get
export const setIdToken = idToken.set
export const clearIdToken = idToken.clear
export const getRefreshTokenState = refreshTokenState.get
export const setRefreshTokenState = refreshTokenState.set
export const clearRefreshTokenState = refreshTokenState.clear

export const clearTokens = () => {
  clearIdToken()
  clearRefreshTokenState()
}

/**
 * Reads both records; runs before anything asks for them. Secure storage outlives the app's removal on some phones:
 * without a stored tenant this is a new installation, and the records are somebody's past.
 */
export const loadTokens = async () => {
  if (!getStoredTenantId()) return clearTokens()
  await Promise.all([idToken.load(), refreshTokenState.load()])
}

/** Forgets everything that the app has stored, the tokens included. */
export const clearStorage = () => {
  localStorage.clear()
  clearTokens()
}
