import { readParameters } from '#/lib/addresses.ts'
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

/** The parameters of a fragment (with its "#") and a query (with its "?"), decoded; the query's win. */
export const extractHashAndSearch = (hash: string, search: string) => {
  const parameters = Object.entries({ ...readParameters(hash), ...readParameters(search) })
  return Object.fromEntries(parameters.map(([name, value = '']) => [name, decoded(value)])) as Partial<
    Record<string, string>
  >
}
