import { VitePWA } from 'vite-plugin-pwa'

const cacheFirst = (cacheName: string, urlPattern: RegExp) => ({
  urlPattern,
  handler: 'CacheFirst' as const,
  options: { cacheName, expiration: { maxEntries: 60, maxAgeSeconds: 30 * 24 * 60 * 60 } },
})

/** Makes the worker that keeps the app in a browser; the app registers it itself. */
export const serviceWorker = () =>
  VitePWA({
    injectRegister: false,
    manifest: false,
    workbox: {
      // Pictures are kept as they are met: a user sees those of one tenant.
      globPatterns: ['**/*.{js,css,html,otf}'],
      globIgnores: [
        'aadlogin/**',
        'azure-active/**',
        'onboarding/**',
        'usverify-post.html',
        'outdated.html',
        '**/preloader.js',
      ],
      navigateFallback: null,
      runtimeCaching: [
        cacheFirst('js', /.+\.js$/),
        cacheFirst('css', /.+\.css$/),
        cacheFirst('images', /.+\.(?:png|gif|jpg|jpeg|svg)$/),
      ],
    },
  })
