import { defineConfig, devices } from '@playwright/test'
import { launchOptions } from './chromium.ts'

const port = process.env.PORT ?? '4173'
const url = `http://127.0.0.1:${port}`

export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  reporter: 'list',
  // A busy machine draws late; a fault stays a fault.
  timeout: 60_000,
  expect: { timeout: 15_000 },
  // Where nobody can look at once, a second try tells a fault from a stumble: both are reported.
  retries: process.env.CI ? 1 : 0,
  use: { ...devices['Pixel 7'], baseURL: url, launchOptions, serviceWorkers: 'block', trace: 'retain-on-failure' },
  webServer: {
    // `npm test` has built the app by then.
    command: `${process.env.BUILT ? '' : 'npm run build:local && '}npx vite preview --host 127.0.0.1 --port ${port} --strictPort --bypass-lock`,
    env: { ANY_SIZE: 'true' },
    url,
    reuseExistingServer: !process.env.CI,
  },
})
