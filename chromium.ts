import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

/** How Vitest and Playwright start the browser: a system Chromium if there is one, else Playwright's own. */
const folders = (process.env.PATH ?? '').split(delimiter)
const executablePath =
  process.env.CHROMIUM ??
  ['chromium', 'google-chrome']
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((path) => existsSync(path))

export const launchOptions = {
  ...(executablePath && { executablePath }),
  args: [
    '--disable-quic',
    '--no-first-run',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
  ],
}
