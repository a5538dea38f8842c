import type { BackendModule } from 'i18next'
import { apiService } from '#/api/apiService.ts'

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

/**
 * The texts of a language and namespace: from this phone while the copy is young and of the tenant's current version,
 * else from the backend. An old copy is better than none when the backend can't be reached.
 */
export const textFiles = (tenantId: number | null, version = '1.0.0') => {
  const read = async (language: string, namespace: string) => {
    const key = `lumo4_${tenantId}_${language}-${namespace}`
    const cached = readCache(key)
    const age = cached && Date.now() - cached.storedAt
    if (cached && age! < sevenDays && cached.version === version) return cached.texts
    try {
      const texts = await apiService.fetchSingle<object>(`i18n/${language}/${namespace}.json`, undefined, false)
      localStorage.setItem(key, JSON.stringify({ storedAt: Date.now(), version, texts } satisfies CachedFile))
      return texts
    } catch (error) {
      if (cached) return cached.texts
      throw error
    }
  }
  return { type: 'backend', init: () => undefined, callbackApi: false, read } as unknown as BackendModule
}
