/*
 * Sends the app its texts and pictures from files. Texts are put together from a language's files
 * and then laid over the English ones.
 */
import { deepMerge } from '../../src/lib/objects.ts'
import { type Endpoints, refuse } from '../api.ts'
import { listFiles, readFile } from '../files.ts'

type Texts = Record<string, unknown>

/** A namespace is a file, or a folder of files that are laid together. */
const read = (language: string, namespace: string) => {
  const path = `texts/${language}/${namespace}`
  const files = [`${path}.json`, ...listFiles(path).map((name) => `${path}/${name}`)]
  // A file that can't be found adds nothing, so a namespace may be a file, a folder or both.
  const texts = files.flatMap((file) => readFile(file)?.toString() ?? []).map((text) => JSON.parse(text) as Texts)
  // Undefined, unlike an empty object, lets the route go on to English.
  return texts.length ? texts.reduce<Texts>(deepMerge, {}) : undefined
}

export const textEndpoints: Endpoints = (api) => {
  // The patterns admit no slash, so each parameter stays one part of the path.
  api.get('/i18n/:language{[\\w-]+}/:file{[\\w-]+\\.json}', (c) => {
    const namespace = c.req.param('file').replace('.json', '')
    const english = read('en-US', namespace)
    // An unknown language gets plain English; 404 is left for a namespace that neither has.
    const texts = read(c.req.param('language'), namespace) ?? english ?? refuse(404, 'NotFoundError')
    // What isn't translated yet shows in English.
    return c.json(deepMerge(english ?? {}, texts))
  })
  api.get('/pictures/:file{[\\w-]+\\.svg}', (c) => {
    const picture = readFile(`pictures/${c.req.param('file')}`) ?? refuse(404, 'NotFoundError')
    return c.body(picture.toString(), 200, { 'content-type': 'image/svg+xml' })
  })
}
