import { createReadStream, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Plugin } from 'vite'

const { resolve } = createRequire(import.meta.url)

/** Open fonts that suit the brands' own, under the file names that the brand documents give. */
const fonts = {
  'HouschkaHead-Medium.otf': '@fontsource-variable/figtree/files/figtree-latin-wght-normal.woff2',
  'VAGRoundedStd-Thin.otf': '@fontsource-variable/nunito/files/nunito-latin-wght-normal.woff2',
}

/** The flags of the tenant picker, by the country names of the backend; an unknown country gets the default. */
const flags = {
  Australia: 'au',
  Austria: 'at',
  Belgium: 'be',
  Canada: 'ca',
  Denmark: 'dk',
  France: 'fr',
  Germany: 'de',
  Ireland: 'ie',
  Italy: 'it',
  Luxembourg: 'lu',
  Malaysia: 'my',
  Netherlands: 'nl',
  'New Zealand': 'nz',
  Norway: 'no',
  Poland: 'pl',
  Portugal: 'pt',
  Spain: 'es',
  Sweden: 'se',
  Switzerland: 'ch',
  'United Kingdom': 'gb',
  'United States': 'us',
  default: 'un',
}

const files = new Map<string, string>()
for (const [name, file] of Object.entries(fonts)) files.set(`fonts/${name}`, resolve(file))
for (const [country, code] of Object.entries(flags)) {
  files.set(`images/countries/${country}.svg`, resolve(`flag-icons/flags/4x3/${code}.svg`))
}

/** Gives the app the fonts and flags of its packages, as if they lay in `public/`. */
export const packagedFiles = (): Plugin => ({
  name: 'packaged-files',
  configureServer: ({ middlewares }) => {
    middlewares.use((request, response, next) => {
      const name = decodeURIComponent(request.url?.split('?')[0]?.slice(1) ?? '')
      const file = files.get(name)
      if (!file) return next()
      if (name.endsWith('.svg')) response.setHeader('Content-Type', 'image/svg+xml')
      createReadStream(file).pipe(response)
    })
  },
  generateBundle() {
    for (const [fileName, file] of files) this.emitFile({ type: 'asset', fileName, source: readFileSync(file) })
  },
})
