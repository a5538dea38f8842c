/*
 * Gathers files from packages, drawings, texts and generated pages in one map, from a path without
 * a leading slash to a function that makes the content. The loops fill the map while the module
 * loads, and a later loop would replace an entry of the same path. The plugin then reads the map
 * in two ways: the development server makes the one file that a request names, and the build makes
 * and emits them all.
 */
import { readFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { extname } from 'node:path'
import type { Plugin } from 'vite'
import { providerPages } from '../provider-pages/pages.ts'
import { packagedFiles } from './packagedFiles.ts'
import { paint } from './pictures/paint.ts'
import { pictures } from './pictures/pictures.ts'
import { portalExamples } from './pictures/portalExamples.ts'
import { tenantFiles } from './pictures/tenantFiles.ts'
import { returnPage, returnPaths } from './returnPages.ts'

const { resolve } = createRequire(import.meta.url)

const types: Partial<Record<string, string>> = {
  '.html': 'text/html',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.xml': 'application/xml',
  '.pdf': 'application/pdf',
  '.webmanifest': 'application/manifest+json',
}

const painted = new Map<string, Promise<Buffer>>()

/** Tenants of one brand share their pictures: each is painted once. */
const paintOnce = (name: string, svg: string) => {
  // The drawing itself is the key, so equal pictures under different paths meet here: the two JPEG
  // backgrounds of halvexCA are painted once. The extension belongs to it because the same SVG
  // gives other bytes as a PNG.
  const key = extname(name) + svg
  // The promise is kept, not its result, so a request that comes while the picture is still being
  // painted waits for the same work.
  const picture = painted.get(key) ?? paint(name, svg)
  painted.set(key, picture)
  return picture
}

/** The files that the app finds beside its bundles, as if they lay in `public/`; each is made when it is asked for. */
export const appFiles = new Map<string, () => Promise<Buffer>>()
// Being async turns a failed resolve into a rejection, which the server hands to its error
// handling.
for (const [name, file] of Object.entries(packagedFiles)) appFiles.set(name, async () => readFile(resolve(file)))
for (const [name, draw] of Object.entries(pictures)) appFiles.set(name, () => paintOnce(name, draw()))
for (const [name, text] of Object.entries(tenantFiles)) appFiles.set(name, () => Promise.resolve(Buffer.from(text)))
for (const [name, make] of portalExamples) appFiles.set(name, () => Promise.resolve(make()))
for (const [name, make] of providerPages)
  appFiles.set(`azure-active/${name}`, () => Promise.resolve(Buffer.from(make())))
for (const path of returnPaths) appFiles.set(`${path}/index.html`, () => Promise.resolve(Buffer.from(returnPage)))

/** Gives the app its fonts, flags, pictures and manifests, in development and in the build. */
export const serveAppFiles = (): Plugin => ({
  name: 'app-files',
  configureServer: ({ middlewares }) => {
    middlewares.use((request, response, next) => {
      // Brings a URL into the form of the map's keys: /images/countries/New%20Zealand.svg?v=1
      // becomes images/countries/New Zealand.svg.
      const name = decodeURIComponent(request.url?.split('?')[0]?.slice(1) ?? '')
      const make = appFiles.get(name)
      if (!make) return next()
      const send = (content: Buffer) => {
        response.setHeader('Content-Type', types[extname(name)] ?? 'application/octet-stream')
        response.end(content)
      }
      make().then(send, next)
    })
  },
  async generateBundle() {
    await Promise.all(
      [...appFiles].map(async ([fileName, make]) => this.emitFile({ type: 'asset', fileName, source: await make() })),
    )
  },
})
