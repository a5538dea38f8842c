/*
 * Checks what leaves the page when its address holds a code twice, once before the hash and once
 * in the route's own query: neither the data layer nor the telemetry request may contain one.
 */
import { expect, test, vi } from 'vitest'
import { stubStorage } from '../../../tests/helpers/storage.ts'

const window = { location: new URL('https://app.example.com/?code=one#/password/reset?tenantId=100&code=two') }
vi.stubGlobal('window', window)
stubStorage()
vi.stubEnv('APP_INSIGHTS_KEY', 'key')
const fetched = vi.fn((_address: string, _request: { body: string }) => Promise.resolve())
vi.stubGlobal('fetch', fetched)

/**
 * These imports are dynamic because static ones would run before the stubs above, so the modules
 * would load without them.
 */
const { trackPageView } = await import('#/api/reports/analytics.ts')
const { trackErrorTrace } = await import('#/api/reports/errorReporting.ts')
const { initTelemetry } = await import('#/api/reports/telemetry.ts')

test('page views and traces name the route, never the codes of a link', () => {
  initTelemetry()
  trackPageView()
  trackErrorTrace('It broke', 'Test')
  const { dataLayer } = window as unknown as { dataLayer: object[] }
  expect(dataLayer).toContainEqual(expect.objectContaining({ pageURL: 'https://app.example.com/#/password/reset' }))
  expect(fetched.mock.calls[0]![1].body).toContain('Test: It broke')
  expect(JSON.stringify([dataLayer, fetched.mock.calls])).not.toMatch(/code=/)
})
