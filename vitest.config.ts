import react from '@vitejs/plugin-react'
import { playwright } from '@vitest/browser-playwright'
import { defineConfig } from 'vitest/config'
import { launchOptions } from './chromium.ts'

const shared = { resolve: { tsconfigPaths: true } }

export default defineConfig({
  test: {
    projects: [
      {
        ...shared,
        test: {
          name: 'logic',
          include: [
            'src/**/*.test.ts',
            'chat-page/**/*.test.ts',
            'backend/**/*.test.ts',
            'build/**/*.test.ts',
            'native/**/*.test.ts',
          ],
          environment: 'node',
          // A busy machine takes long over modules and keys, too.
          testTimeout: 30_000,
        },
      },
      {
        ...shared,
        plugins: [react()],
        optimizeDeps: {
          entries: ['src/**/*.{ts,tsx}'],
          include: ['react/jsx-dev-runtime', 'vitest-browser-react'],
          // A bundle kept from an earlier run lacks what has been imported since. Found in mid-run, that reloads the tests.
          force: true,
        },
        test: {
          name: 'ui',
          // A busy machine draws late; a fault stays a fault.
          expect: { poll: { timeout: 10_000 } },
          testTimeout: 30_000,
          include: ['src/**/*.test.tsx'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
    ],
  },
})
