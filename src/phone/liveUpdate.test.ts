/*
 * Checks how checkForUpdate asks the update server and reads its answer, with the plugin, the
 * platform and fetch replaced. An answer without a bundle, or with the one that runs already, must
 * come out as undefined.
 */
import { expect, test, vi } from 'vitest'

const plugin = {
  getInfo: async () => ({ version: '1.2.3' }),
  getCurrentBundle: async () => ({ bundleId: '1.2.3-2' }),
  getBlockedBundles: async () => ({ bundleIds: [] }),
}
vi.mock('@capacitor/core', () => ({ registerPlugin: () => plugin }))
vi.mock('#/phone/platform.ts', () => ({ isPhone: true, getDevicePlatform: () => 'ios' }))
vi.mock('#/lib/environment.ts', () => ({ Environment: { updateServer: 'https://updates.example.com/?app=halvex' } }))
vi.stubGlobal('window', { location: { href: 'capacitor://localhost/' } })
/**
 * Loaded here because a static import would run before the plugin object is set and the window
 * stubbed.
 */
const { checkForUpdate } = await import('#/phone/liveUpdate.ts')

const newer = { bundleId: '1.2.3-3', url: 'https://updates.example.com/3.zip', checksum: 'c', signature: 's' }

test.each([
  { name: 'no content', status: 204, body: null, offered: undefined },
  { name: 'an empty text', status: 200, body: '', offered: undefined },
  { name: 'an empty record', status: 200, body: '{}', offered: undefined },
  { name: 'what runs already', status: 200, body: '{"bundleId":"1.2.3-2"}', offered: undefined },
  { name: 'a newer version', status: 200, body: JSON.stringify(newer), offered: newer },
])('the update server learns who asks, and may answer $name', async ({ status, body, offered }) => {
  // A Response with status 204 can't be built with a body, hence the null in that case.
  const ask = vi.fn<(address: string) => Promise<Response>>(async () => new Response(body, { status }))
  vi.stubGlobal('fetch', ask)
  await expect(checkForUpdate()).resolves.toEqual(offered)
  // The server's address has a query of its own, so version and platform are joined to it and app
  // stays.
  expect(ask.mock.calls[0]![0]).toBe('https://updates.example.com/?app=halvex&version=1.2.3&platform=ios')
})
