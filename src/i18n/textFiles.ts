import type { BackendModule } from 'i18next'
import { apiService } from '#/api/apiService.ts'
import { path } from '#/api/path.ts'
import { builtInTexts } from '#/i18n/builtInTexts.ts'

const sevenDays = 604_800_000

interface CachedFile {
  storedAt: number
  version: string
  texts: object
}

const readCache = (key: string) => {
  const text = localStorage.getItem(key)
  return text ? (JSON.parse(text) as CachedFile) : undefined
}

/** A full phone does without the copy. */
const writeCache = (key: string, file: CachedFile) => {
  try {
    localStorage.setItem(key, JSON.stringify(file))
  } catch (error) {
    console.error('Keeping the texts failed', error)
  }
}

/**
 * The texts of a language and namespace: from this phone while the copy is young and of the tenant's current version,
 * else from the backend. When that can't be reached, an old copy is better than none.
 */
export const textFiles = (tenantId: number | null, version = '1.0.0') => {
  const keyOf = (language: string, namespace: string) => `lumo4_${tenantId}_${language}-${namespace}`
  const isFresh = (file?: CachedFile) => file?.version === version && Date.now() - file.storedAt < sevenDays
  /** The namespaces that the backend still owes. */
  const missing = new Set<string>()

  const read = async (language: string, namespace: string) => {
    const key = keyOf(language, namespace)
    const cached = readCache(key)
    if (cached && isFresh(cached)) return cached.texts
    try {
      const texts = await apiService.fetchSingle<object>(path`i18n/${language}/${namespace}.json`, undefined, false)
      writeCache(key, { storedAt: Date.now(), version, texts })
      missing.delete(namespace)
      return texts
    } catch (error) {
      missing.add(namespace)
      const spare = cached?.texts ?? builtInTexts[namespace]
      if (spare) return spare
      throw error
    }
  }

  /** The namespaces that need no request. */
  const freshNamespaces = (language: string) => {
    const start = keyOf(language, '')
    const keys = Object.keys(localStorage).filter((key) => key.startsWith(start) && isFresh(readCache(key)))
    return keys.map((key) => key.slice(start.length))
  }

  const backend = { type: 'backend', init: () => undefined, callbackApi: false, read } as unknown as BackendModule
  return { backend, missing, freshNamespaces }
}
