import type { BackendModule } from 'i18next'
import { type ApiError, orOnceMore } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { withBuiltInTexts } from '#/i18n/builtInTexts.ts'
import { parseJson } from '#/lib/json.ts'
import { isNetworkSilent } from '#/phone/silence.ts'

const sevenDays = 604_800_000

interface CachedFile {
  storedAt: number
  version: string
  texts: object
}

const keyOf = (tenantId: number | null, language: string, namespace: string) =>
  `lumo4_${tenantId}_${language}-${namespace}`

const readCache = (key: string) => parseJson<CachedFile>(localStorage.getItem(key))

/** A full phone does without the copy. */
const writeCache = (key: string, file: CachedFile) => {
  try {
    localStorage.setItem(key, JSON.stringify(file))
  } catch (error) {
    console.error('Keeping the texts failed', error)
  }
}

/** On their way already, by language and namespace. */
const ahead = new Map<string, Promise<unknown>>()

/** Asks for the texts that a start will probably need, while it is still being asked which: the phone has no copy yet. */
export const askAhead = (tenantId: number | null, language: string, namespaces: Iterable<string>) => {
  for (const one of namespaces) {
    const file = `${language}/${one}`
    if (ahead.has(file) || readCache(keyOf(tenantId, language, one))) continue
    const texts = apiService.fetchTexts(language, one)
    texts.catch(() => undefined)
    ahead.set(file, texts)
  }
}

/** What is known of a namespace in one language. */
interface Found {
  /** The backend may have newer texts, or any: it didn't answer. */
  isOwed: boolean
  /** Nothing stands in for them either. */
  isEmpty: boolean
}

interface TextFilesOptions {
  tenantId: number | null
  version?: string
  /** The languages that stand in, in this order, where one has no texts. */
  spares: string[]
}

/**
 * The texts of a language and namespace: from this phone while the copy is young and of the tenant's current version,
 * else from the backend. When that can't be reached, an old copy is better than none, and another language than a key.
 */
export const textFiles = ({ tenantId, version = '1.0.0', spares }: TextFilesOptions) => {
  const isFresh = (file?: CachedFile) => file?.version === version && Date.now() - file.storedAt < sevenDays
  const known = new Map<string, Found>()

  const fetchTexts = async (language: string, namespace: string) => {
    const file = `${language}/${namespace}`
    const asked = ahead.get(file) ?? apiService.fetchTexts(language, namespace)
    ahead.delete(file)
    const texts = await asked
    // A network that wants a sign-in of its own answers everything with a page.
    if (typeof texts !== 'object' || !texts) throw new Error(`No texts: ${file}`)
    writeCache(keyOf(tenantId, language, namespace), { storedAt: Date.now(), version, texts })
    return texts
  }

  /** A network that was silent all through the start is asked, but not waited for: its first answer brings the rest. */
  const fetchUnlessSilent = (language: string, namespace: string) => {
    const texts = orOnceMore(() => fetchTexts(language, namespace))
    return isNetworkSilent() ? Promise.race([texts, Promise.reject(new Error('The network is silent'))]) : texts
  }

  const find = async (language: string, namespace: string) => {
    let isReachable = true
    let isOwed = false
    for (const spoken of new Set([language, ...spares])) {
      const cached = readCache(keyOf(tenantId, spoken, namespace))
      if (cached && isFresh(cached)) return { texts: cached.texts, isOwed }
      try {
        if (isReachable) return { texts: await fetchUnlessSilent(spoken, namespace), isOwed }
      } catch (error) {
        const { code } = error as Partial<ApiError>
        isOwed ||= code !== 404
        isReachable = Boolean(code)
      }
      if (cached) return { texts: cached.texts, isOwed }
    }
    return { texts: {}, isOwed }
  }

  const read = async (language: string, namespace: string) => {
    const { texts, isOwed } = await find(language, namespace)
    known.set(`${language}/${namespace}`, { isOwed, isEmpty: !Object.keys(texts).length })
    return withBuiltInTexts(language, namespace, texts)
  }

  /** The namespaces of a language to ask for again. */
  const owed = (language: string) =>
    [...known]
      .filter(([key, { isOwed }]) => isOwed && key.startsWith(`${language}/`))
      .map(([key]) => key.split('/')[1]!)

  /** Whether a namespace shows as bare keys: since it couldn't be had or, where that counts too, isn't there at all. */
  const isLacking = (language: string, namespace: string, isNeeded: boolean) => {
    const { isEmpty = false, isOwed = false } = known.get(`${language}/${namespace}`) ?? {}
    return isEmpty && (isOwed || isNeeded)
  }

  /** The namespaces that need no request. */
  const freshNamespaces = (language: string) => {
    const start = keyOf(tenantId, language, '')
    const keys = Object.keys(localStorage).filter((key) => key.startsWith(start) && isFresh(readCache(key)))
    return keys.map((key) => key.slice(start.length))
  }

  const backend = { type: 'backend', init: () => undefined, callbackApi: false, read } as unknown as BackendModule
  return { backend, owed, isLacking, freshNamespaces }
}
