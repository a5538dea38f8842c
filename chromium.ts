import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const folders = (process.env.PATH ?? '').split(delimiter)
const find = (...names: string[]) =>
  names.flatMap((name) => folders.map((folder) => join(folder, name))).find((path) => existsSync(path))

/** The browser without windows, which runs the tests in two thirds of the time. */
export const headlessShell = find('chromium-headless-shell')

/** How Vitest and Playwright start the browser: one that the system has, else Playwright's own. */
const executablePath = process.env.CHROMIUM ?? headlessShell ?? find('chromium', 'google-chrome')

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
