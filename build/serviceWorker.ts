import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { VitePWA } from 'vite-plugin-pwa'
import { returnPaths } from './returnPages.ts'

/** A page that a server sends for a missing picture isn't kept. The worker gets this function's text alone. */
const cacheWillUpdate = async ({ response }: { response: Response }) =>
  response.status === 200 && !response.headers.get('Content-Type')?.includes('text/html') ? response : null

const cacheFirst = (cacheName: string, urlPattern: RegExp) => ({
  urlPattern,
  handler: 'CacheFirst' as const,
  options: {
    cacheName,
    expiration: { maxEntries: 60, maxAgeSeconds: 30 * 24 * 60 * 60 },
    plugins: [{ cacheWillUpdate }],
  },
})

/** Makes the worker that keeps the app in a browser; the app registers it itself. */
export const serviceWorker = () => {
  let folder = ''
  const integrityOf = (file: string) =>
    `sha384-${createHash('sha384')
      .update(readFileSync(join(folder, file)))
      .digest('base64')}`
  return VitePWA({
    integration: {
      configureOptions: ({ root, build }) => {
        folder = resolve(root, build.outDir)
      },
    },
    injectRegister: false,
    manifest: false,
    workbox: {
      // Pictures are kept as they are met: a user sees those of one tenant.
      globPatterns: ['**/*.{js,css,html,otf}'],
      globIgnores: [
        ...returnPaths.map((path) => `${path}/**`),
        'azure-active/**',
        'usverify-post.html',
        'outdated.html',
        '**/preloader.js',
      ],
      // In the middle of an upload a server may send a page for a missing file: the worker then waits for the next visit.
      manifestTransforms: [
        (files) => ({ manifest: files.map((file) => ({ ...file, integrity: integrityOf(file.url) })) }),
      ],
      // The page of a first visit, too, finds its further parts here once a new version has taken their place.
      clientsClaim: true,
      navigateFallback: null,
      runtimeCaching: [
        cacheFirst('js', /.+\.js$/),
        cacheFirst('css', /.+\.css$/),
        cacheFirst('images', /.+\.(?:png|gif|jpg|jpeg|svg)$/),
      ],
    },
  })
}
