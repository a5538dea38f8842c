import { isPhone } from '#/phone/platform.ts'

/*
 * The phone keeps these texts encrypted, under a key that no other app can use. A browser has only the page's own
 * storage.
 */

const loadStorage = () => import('@aparajita/capacitor-secure-storage')

export const readSecure = async (name: string) => {
  if (!isPhone) return localStorage.getItem(name)
  const { SecureStorage } = await loadStorage()
  return SecureStorage.getItem(name)
}

export const writeSecure = async (name: string, value: string) => {
  if (!isPhone) return localStorage.setItem(name, value)
  const { KeychainAccess, SecureStorage } = await loadStorage()
  // A silent message can start the app while the iPhone is locked.
  await SecureStorage.setDefaultKeychainAccess(KeychainAccess.afterFirstUnlock)
  await SecureStorage.setItem(name, value)
}

export const removeSecure = async (name: string) => {
  if (!isPhone) return localStorage.removeItem(name)
  const { SecureStorage } = await loadStorage()
  await SecureStorage.removeItem(name)
}
