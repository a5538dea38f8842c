import { readFileSync } from 'node:fs'
import { deepMerge } from '../../src/lib/objects.ts'
import { type Endpoints, refuse } from '../api.ts'

/** Read anew for each request, so that an edited text shows on the next load. */
const read = (language: string, namespace: string): Record<string, unknown> | undefined => {
  try {
    const file = new URL(`../texts/${language}/${namespace}.json`, import.meta.url)
    return JSON.parse(readFileSync(file, 'utf8')) as Record<string, unknown>
  } catch (error) {
    if (error instanceof SyntaxError) console.error(`texts/${language}/${namespace}.json: ${error.message}`)
    return undefined
  }
}

const isName = (text: string) => /^[\w-]+$/.test(text)

export const textEndpoints: Endpoints = (api) => {
  api.get('/i18n/:language/:file{.+\\.json}', (c) => {
    const language = c.req.param('language')
    const namespace = c.req.param('file').replace(/\.json$/, '')
    if (!isName(language) || !isName(namespace)) refuse(400, 'DataValidationError')
    const english = read('en-US', namespace)
    const texts = read(language, namespace) ?? english ?? refuse(404, 'NotFoundError')
    // What isn't translated yet shows in English.
    return c.json(deepMerge(english ?? {}, texts))
  })
}
