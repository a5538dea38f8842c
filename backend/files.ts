import { readdirSync, readFileSync } from 'node:fs'

const below = (path: string) => new URL(path, import.meta.url)

/** A file below this folder, read anew each time so that an edit shows at once; nothing when there is none. */
export const readFile = (path: string) => {
  try {
    return readFileSync(below(path))
  } catch {
    return undefined
  }
}

/** The names of a folder's files; none when there is no such folder. */
export const listFiles = (path: string) => {
  try {
    return readdirSync(below(path)).sort()
  } catch {
    return []
  }
}
