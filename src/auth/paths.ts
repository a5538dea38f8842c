import { takeText } from '#/store/storage.ts'

/** The route to open after a sign-in: the one that a guard refused before, else home. */
export const getDefaultPathname = () => {
  const attempted = takeText('attemptedPath')
  // The password pages are for guests, or need what a sign-in hands them.
  return attempted && !attempted.startsWith('/password/') ? attempted : '/home'
}

const decoded = (value: string) => {
  try {
    return decodeURIComponent(value.replaceAll('+', ' '))
  } catch {
    return ''
  }
}

/** The parameters of a fragment (with its "#") and a query (with its "?"); the query's win. */
export const extractHashAndSearch = (hash: string, search: string) => {
  const pairs = [hash, search].flatMap((text) => text.slice(1).split('&')).filter(Boolean)
  return Object.fromEntries(
    pairs.map((pair) => {
      const at = pair.indexOf('=')
      return at < 0 ? [pair, ''] : [pair.slice(0, at), decoded(pair.slice(at + 1))]
    }),
  ) as Partial<Record<string, string>>
}
