import './install.mjs'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/**
 * Measures how fast the app starts on a slow phone, beside an empty React page in the same run. Compare runs with each other:
 * the browser's watch over console and requests takes 0.1 s of the empty page and 0.3 s of the app, which no user waits for.
 */
process.env.NODE_ENV = 'production'
const { chromium, devices } = await import('playwright')
const { build, preview, runnerImport } = await import('vite')
const { launchOptions } = (await runnerImport('./chromium.ts')).module

const runs = 5
const slowdown = 4
const folder = mkdtempSync(join(tmpdir(), 'lumo4-'))

const serve = async (name, config) => {
  const settings = { ...config, logLevel: 'error', mode: 'development' }
  const outDir = join(folder, name)
  await build({ ...settings, build: { outDir, emptyOutDir: true } })
  const server = await preview({ ...settings, build: { outDir }, preview: { port: 0, host: '127.0.0.1', open: false } })
  return { server, url: `http://127.0.0.1:${server.httpServer.address().port}/` }
}

const empty = await serve('empty', { configFile: false, root: 'scripts/speed', base: './' })
const app = await serve('app', {})

const pages = [
  { name: 'Empty React page', url: empty.url },
  { name: 'First start: tenant picker', url: app.url },
  { name: 'Later start: start page', url: app.url, storage: { tenantId: '100', selectedTenantId: '100' } },
]

/** Runs in the page: notes when a text can first be seen in the root, and every task that keeps the page busy. */
const observe = () => {
  const seen = { shownAt: 0, tasks: [] }
  Object.assign(window, { seen })
  new PerformanceObserver((list) => {
    for (const { startTime, duration } of list.getEntries()) seen.tasks.push({ startTime, duration })
  }).observe({ type: 'longtask', buffered: true })
  const look = () => {
    // Hidden texts are none of it, and the tenant's picture lies above all others.
    const isCovered = document.getElementById('splash-image')
    const text = document.getElementById('root')?.innerText.trim()
    if (text && !isCovered) requestAnimationFrame(() => (seen.shownAt = performance.now()))
    else requestAnimationFrame(look)
  }
  look()
}

const browser = await chromium.launch(launchOptions)

/** A later start finds on the phone what an earlier one has left there. */
const visitOnce = async (context, url, storage) => {
  const page = await context.newPage()
  await page.addInitScript((entries) => Object.assign(localStorage, entries), storage)
  await page.goto(url)
  await page.waitForLoadState('networkidle')
  await page.close()
}

const measure = async ({ url, storage }) => {
  const context = await browser.newContext({ ...devices['Pixel 7'], serviceWorkers: 'block' })
  if (storage) await visitOnce(context, url, storage)
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  await page.addInitScript(observe)
  await page.goto(url)
  // The browser notes a paint a moment after it.
  await page.waitForFunction(
    () => window.seen.shownAt > 0 && performance.getEntriesByName('first-contentful-paint').length > 0,
  )
  await page.waitForLoadState('networkidle')
  const result = await page.evaluate(() => {
    const { shownAt, tasks } = window.seen
    const paintedAt = performance.getEntriesByName('first-contentful-paint')[0].startTime
    // Total blocking time: from the first paint on, what each task takes beyond 50 ms.
    const blocked = tasks
      .map(({ startTime, duration }) => startTime + duration - Math.max(startTime, paintedAt) - 50)
      .reduce((sum, time) => sum + Math.max(0, time), 0)
    return { paintedAt, shownAt, blocked }
  })
  await context.close()
  return result
}

const median = (numbers) => numbers.toSorted((one, other) => one - other)[Math.floor(numbers.length / 2)]
const inSeconds = (milliseconds) => `${(milliseconds / 1000).toFixed(2)} s`

console.info(`Medians of ${runs} starts on a phone's page, with the processor slowed ${slowdown} times\n`)
let reference
for (const page of pages) {
  const results = []
  for (let run = 0; run < runs; run++) results.push(await measure(page))
  const [paintedAt, shownAt, blocked] = ['paintedAt', 'shownAt', 'blocked'].map((key) =>
    median(results.map((result) => result[key])),
  )
  reference ??= shownAt
  console.info(
    `${page.name.padEnd(28)} first paint ${inSeconds(paintedAt)}, first screen ${inSeconds(shownAt)}` +
      ` (${(shownAt / reference).toFixed(1)} times the empty page), blocked ${blocked.toFixed(0)} ms`,
  )
}

await browser.close()
await Promise.all([empty.server.close(), app.server.close()])
rmSync(folder, { recursive: true })
