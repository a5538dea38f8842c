import { readFileSync } from 'node:fs'

/** A file below this folder, read anew each time so that an edit shows at once; nothing when there is none. */
export const readFile = (path: string) => {
  try {
    return readFileSync(new URL(path, import.meta.url))
  } catch {
    return undefined
  }
}
