import { getRequestListener } from '@hono/node-server'
import react from '@vitejs/plugin-react'
import { type Connect, defineConfig, type Plugin } from 'vite'
import { makeBackend } from './backend/app.ts'
import { serveAppFiles } from './build/appFiles.ts'
import { chunkGroups, compileFirstChunks } from './build/chunks.ts'
import { pageHead } from './build/pageHead.ts'
import { returnPaths } from './build/returnPages.ts'
import { appSettings } from './build/settings.ts'
import { serviceWorker } from './build/serviceWorker.ts'
import { sizeReport } from './build/sizes.ts'

/** The stand-in backend inside `vite` and `vite preview`: one command, one origin. */
const standIn = (): Plugin => {
  const use = ({ middlewares }: { middlewares: Connect.Server }) => {
    const backend = makeBackend(undefined, ({ to, subject, link }) =>
      console.info(`Mail to ${to}: ${subject}. Its link opens ${link}`),
    )
    const handle = getRequestListener(backend.fetch, { overrideGlobalObjects: false })
    middlewares.use((req, res, next) => {
      // Services return to a folder's address without its closing slash.
      const path = req.url?.split('?')[0]?.slice(1) ?? ''
      if (returnPaths.includes(path)) req.url = `/${path}/index.html`
      return /^\/(rwmBackend|idp)\//.test(req.url ?? '') ? void handle(req, res) : next()
    })
  }
  return { name: 'stand-in', configureServer: use, configurePreviewServer: use }
}

export default defineConfig({
  base: './',
  resolve: { tsconfigPaths: true },
  build: {
    reportCompressedSize: false,
    // The size report has limits of its own.
    chunkSizeWarningLimit: 1000,
    // Push messages exist on phones only, where native code brings them: their package's web part never runs.
    rolldownOptions: {
      input: ['index.html', 'chat-app-v2.html'],
      external: ['firebase/messaging'],
      output: { codeSplitting: { groups: chunkGroups } },
    },
  },
  // Finds every package at the start: one found later reloads the page under the user's hands.
  optimizeDeps: { entries: ['{src,samples}/**/*.{ts,tsx}', '!src/**/*.test.*'] },
  plugins: [
    react(),
    appSettings(),
    standIn(),
    serveAppFiles(),
    pageHead(),
    compileFirstChunks(),
    serviceWorker(),
    sizeReport(),
  ],
})
