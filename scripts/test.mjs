/*
 * Runs the project's checks one after another and sums up their results. Each check is a command
 * whose exit status decides whether it passed; the two that run tests also write a JSON report,
 * from which `count` reads the numbers. A failure doesn't stop the later checks, and the exit code
 * is 1 if any of them failed.
 */
import './install.mjs'
import { spawnSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

// Vite notes its own mode in the environment; the checks start without it.
const environment = { ...process.env }
/**
 * This module imports Vite and Playwright, so it may load only after the install and after the
 * environment has been copied.
 */
const { findBrowser } = await import('./findBrowser.mjs')

if (!(await findBrowser())) {
  console.error(
    'The tests need a browser: install Chromium or Google Chrome, or run "npx playwright install chromium".',
  )
  process.exit(1)
}

const results = mkdtempSync(join(tmpdir(), 'lumo4-'))
const resultFile = (name) => join(results, `${name}.json`)
const read = (name) => JSON.parse(readFileSync(resultFile(name), 'utf8'))

/** A port that nobody uses, so that the browser tests meet this build and no other server. */
const freePort = () =>
  new Promise((resolve) => {
    // Port 0 lets the system pick a free one. The promise resolves only after the server has
    // closed, so that the port can be taken again.
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address()
      server.close(() => resolve(String(port)))
    })
  })

/** Each check with its command; those that run tests say how many passed and failed. */
const checks = [
  { name: 'Type check', command: 'tsc' },
  { name: 'Lint', command: 'oxlint --type-aware' },
  { name: 'Format', command: 'oxfmt --check' },
  {
    name: 'Unit and component tests',
    command: `vitest run --reporter=default --reporter=json --outputFile.json=${resultFile('vitest')}`,
    count: () => {
      const { numPassedTests, numFailedTests, testResults } = read('vitest')
      // A test file that breaks before its tests run has failed without any assertion results.
      // Adding these files keeps them in the count: 2 failed tests and 1 such file give 3.
      const broken = testResults.filter(
        ({ status, assertionResults }) => status === 'failed' && !assertionResults.length,
      )
      return { passed: numPassedTests, failed: numFailedTests + broken.length }
    },
  },
  { name: 'Build and size report', command: 'vite build --mode development' },
  {
    name: 'Browser tests',
    command: 'playwright test --reporter=list,json',
    env: { BUILT: 'true', PORT: await freePort(), PLAYWRIGHT_JSON_OUTPUT_NAME: resultFile('playwright') },
    // A flaky test has passed on a retry and counts as passed: 40 expected, 1 flaky and 2
    // unexpected give 41 passed and 2 failed.
    count: () => {
      const { expected, flaky, unexpected } = read('playwright').stats
      return { passed: expected + flaky, failed: unexpected }
    },
  },
  ...(process.argv.includes('--phone')
    ? [{ name: 'Phone projects', command: 'npm run phone:projects -- --mode development' }]
    : []),
]

const tally = { passed: 0, failed: 0 }
const failedChecks = []

for (const { name, command, env, count } of checks) {
  console.info(`\n── ${name}`)
  // With `--no-install`, npx doesn't download a tool that is missing. A command ended by a signal
  // has the status null, which counts as a failure below.
  const { status } = spawnSync(command.startsWith('npm ') ? command : `npx --no-install ${command}`, {
    shell: true,
    stdio: 'inherit',
    env: { ...environment, ...env },
  })
  // These zeros stand for checks without `count` and for reports that are missing or unreadable. A
  // failed lint thus adds 0 || 1, one failure, while 3 failed tests add 3.
  let counted = { passed: 0, failed: 0 }
  try {
    counted = count?.() ?? counted
  } catch {
    console.error(`${name} ended without a result.`)
  }
  tally.passed += counted.passed
  // A check that fails without naming a test counts as one failure.
  tally.failed += counted.failed || (status === 0 ? 0 : 1)
  if (status !== 0) failedChecks.push(name)
}

// The reports are read inside the loop, so their folder can go only now.
rmSync(results, { recursive: true })
console.info(failedChecks.length ? `\nFailed: ${failedChecks.join(', ')}` : '\nEvery check passed.')
console.info(`${tally.passed} passed, ${tally.failed} failed`)
process.exitCode = failedChecks.length ? 1 : 0
