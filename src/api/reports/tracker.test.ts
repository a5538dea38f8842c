/*
 * Checks when the analytics script is added to the page and what is queued for it. Browser globals
 * are stubbed, and the analytics module is imported inside each test, after the environment is
 * set. What was sent is then read back from the page's `dataLayer`.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { stubStorage } from '../../../tests/helpers/storage.ts'

const appendChild = vi.fn<(script: { src: string }) => void>()

beforeEach(() => {
  // The analytics modules keep state between calls, so each test needs fresh copies.
  vi.resetModules()
  appendChild.mockReset()
  stubStorage()
  // A code stands both before and after the hash, so that the test notices either one leaking.
  vi.stubGlobal('window', { location: new URL('https://app.example.com/?code=one#/password/reset?code=two') })
  vi.stubGlobal('document', { createElement: () => ({}), body: { appendChild } })
})

const commands = () => {
  const { dataLayer = [] } = window as unknown as { dataLayer?: object[] }
  // The commands are queued as array-like argument objects; `Object.values` makes them plain
  // arrays that can be compared. Records with an `event` key aren't such commands.
  return dataLayer.filter((record) => !('event' in record)).map((record) => Object.values(record) as unknown[])
}

test('the service comes when it is let, and then gets what was told before, with clean addresses', async () => {
  vi.stubEnv('GA_ID', 'G-1')
  const { initAnalytics, loadTracker, setAnalyticsUser, trackPageView } = await import('#/api/reports/analytics.ts')
  initAnalytics()
  setAnalyticsUser('u1')
  trackPageView()
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(appendChild).not.toHaveBeenCalled()

  loadTracker()
  // The library is imported only after `loadTracker`, so the commands arrive some time later.
  await expect
    .poll(() => commands().at(-1), { timeout: 20_000 })
    .toEqual(['event', 'page_view', { page_path: '/password/reset' }])
  expect(appendChild).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ src: expect.stringMatching(/id=G-1$/) }),
  )
  const sent = commands()
  expect(sent).toContainEqual(['config', 'G-1', expect.objectContaining({ send_page_view: false })])
  expect(sent).toContainEqual(['set', expect.objectContaining({ user_id: 'u1' })])
  expect(sent).toContainEqual(['set', { page_location: 'https://app.example.com/#/password/reset' }])
  expect(JSON.stringify(sent)).not.toContain('code=')
})

test.each([
  ['without an id', {}],
  ['in an end-to-end test', { GA_ID: 'G-1', E2E: 'true' }],
])('%s nothing is loaded', async (_name, settings) => {
  // Otherwise the id stubbed by the test above would still be set in the case without one.
  vi.unstubAllEnvs()
  for (const [name, value] of Object.entries(settings)) vi.stubEnv(name, value)
  const { initAnalytics, loadTracker, trackPageView } = await import('#/api/reports/analytics.ts')
  initAnalytics()
  trackPageView()
  loadTracker()
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(appendChild).not.toHaveBeenCalled()
})
