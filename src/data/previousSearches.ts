/*
 * Keeps the last five searches in the phone's storage.
 */
import type { PreviousJobSearch } from '#/lib/records/job.ts'
import { readJson, writeJson } from '#/store/storage.ts'

const key = 'previousJobSearches'
const longest = 5

/** The phone's last searches, newest first, whoever made them. */
export const previousSearches = () => readJson<PreviousJobSearch[]>(key) ?? []

export const rememberSearch = (search: PreviousJobSearch) => {
  const stored = previousSearches()
  // Title and place alone tell searches apart. A known one is neither moved to the front nor
  // updated.
  if (stored.some(({ title, location }) => title === search.title && location === search.location)) return
  writeJson(key, [search, ...stored].slice(0, longest))
}
