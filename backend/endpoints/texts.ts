import { readFileSync } from 'node:fs'
import { type Endpoints, refuse } from '../api.ts'

/** Read anew for each request, so that an edited text shows on the next load. */
const read = (language: string, namespace: string): object | undefined => {
  try {
    const file = new URL(`../texts/${language}/${namespace}.json`, import.meta.url)
    return JSON.parse(readFileSync(file, 'utf8')) as object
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
    return c.json(read(language, namespace) ?? read('en-US', namespace) ?? refuse(404, 'NotFoundError'))
  })
}
