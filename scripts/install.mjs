/*
 * Brings the installed packages in line with the lock file as soon as it is imported. It moves to
 * the project's root, refuses a Node.js older than 20, and runs `npm ci` if a required package is
 * absent or has another version.
 */
import { execSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))

if (Number(process.versions.node.split('.')[0]) < 20) {
  console.error(`Lumo4 needs Node.js 20 or newer; this is ${process.version}.`)
  process.exit(1)
}

/**
 * A file that doesn't exist counts as having no packages, so a new checkout leads to an install.
 */
const packagesIn = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {})
const installed = packagesIn('node_modules/.package-lock.json')
/** Optional packages are for other machines than this one. */
const isMissing = ([path, { version, optional }]) => path && !optional && installed[path]?.version !== version

if (Object.entries(packagesIn('package-lock.json')).some(isMissing)) {
  console.info('Installing the packages…')
  execSync('npm ci --include=dev --no-audit --no-fund', { stdio: 'inherit' })
}
