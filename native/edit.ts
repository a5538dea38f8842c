import { readFile, writeFile } from 'node:fs/promises'

/**
 * Replaces texts of a file that a template brought. One that isn't there means that the template has changed: better to
 * fail than to make a project that lacks something.
 */
export const edit = async (file: string, changes: Record<string, string>) => {
  let text = await readFile(file, 'utf8')
  for (const [found, replacement] of Object.entries(changes)) {
    if (!text.includes(found)) throw new Error(`${file} has no “${found}” to replace`)
    text = text.replaceAll(found, () => replacement)
  }
  await writeFile(file, text)
}
