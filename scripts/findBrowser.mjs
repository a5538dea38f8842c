import { execSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { chromium } from 'playwright'
import { runnerImport } from 'vite'

/** Which browser the tests would start, and whether it is the fast one. */
const look = async () => {
  const { headlessShell, launchOptions } = (await runnerImport('./chromium.ts')).module
  return {
    isFast: Boolean(headlessShell || process.env.CHROMIUM),
    isThere: existsSync(launchOptions.executablePath ?? chromium.executablePath()),
  }
}

const works = (command) => {
  try {
    execSync(command, { stdio: 'ignore' })
    return true
  } catch {
    return false
  }
}

/** Package managers that can install Chromium without asking. Debian has it without windows, too. */
const managers = [
  {
    test: 'apt-get --version',
    install: 'apt-get update && (apt-get install -y chromium-headless-shell || apt-get install -y chromium)',
    needsRoot: true,
  },
  { test: 'dnf --version', install: 'dnf install -y chromium', needsRoot: true },
  { test: 'apk --version', install: 'apk add chromium', needsRoot: true },
  { test: 'brew --version', install: 'brew install --cask chromium' },
]

/** The browser tests need a Chromium. Says whether there is one after trying to install it. */
export const findBrowser = async () => {
  const { isFast, isThere } = await look()
  if (isFast || (isThere && !works('apt-cache show chromium-headless-shell'))) return true
  const manager = managers.find(({ test }) => works(test))
  const isRoot = process.getuid?.() === 0
  const sudo = manager?.needsRoot && !isRoot ? 'sudo -n ' : ''
  if (manager && (!sudo || works('sudo -n true'))) {
    console.info('Installing Chromium…')
    works(`${sudo}sh -c "${manager.install}"`)
  }
  return (await look()).isThere
}
