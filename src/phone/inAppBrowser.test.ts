import { beforeEach, expect, test, vi } from 'vitest'

type Listener = (event: { id?: string; url?: string }) => void
const listeners = vi.hoisted(() => new Set<{ name: string; listener: (event: object) => void }>())
const plugin = vi.hoisted(() => ({
  addListener: async (name: string, listener: Listener) => {
    const entry = { name, listener: listener as (event: object) => void }
    listeners.add(entry)
    return { remove: async () => listeners.delete(entry) }
  },
  openWebView: vi.fn(),
  show: vi.fn(),
  close: vi.fn(),
}))
vi.mock('@capacitor/core', () => ({ registerPlugin: () => plugin }))
vi.mock('#/phone/platform.ts', () => ({ isPhone: true }))
vi.mock('#/lib/secondTap.ts', () => ({ skipSecondTap: () => undefined }))
const { closeHiddenBrowser, openHiddenBrowser, showHiddenBrowser } = await import('#/phone/inAppBrowser.ts')

const emit = (name: string, event: object) => {
  for (const entry of listeners) if (entry.name === name) entry.listener(event)
}

beforeEach(() => {
  plugin.openWebView.mockReset().mockResolvedValue({ id: 'w1' })
  plugin.show.mockReset()
  plugin.close.mockReset().mockImplementation(async ({ id }: { id: string }) => emit('closeEvent', { id }))
})

test('whoever asks for a page that is still being prepared gets that one', async () => {
  const onExit = vi.fn()
  const preparing = openHiddenBrowser('https://id.example.com/', { onExit })
  const showing = showHiddenBrowser()
  await preparing
  expect(plugin.show).not.toHaveBeenCalled()
  emit('browserPageLoaded', { id: 'w1' })
  await expect(showing).resolves.toBe(true)
  expect(plugin.show).toHaveBeenCalledExactlyOnceWith({ id: 'w1' })

  await openHiddenBrowser('https://id.example.com/fr', {})
  expect(plugin.close).toHaveBeenCalledExactlyOnceWith({ id: 'w1' })
  expect(onExit).not.toHaveBeenCalled()
  await closeHiddenBrowser()
  expect(listeners.size).toBe(0)
})

test('a page that can’t be opened, or has gone already, holds nobody up', async () => {
  plugin.openWebView.mockRejectedValueOnce(new Error('no web view'))
  await expect(openHiddenBrowser('https://id.example.com/', {})).rejects.toThrow('no web view')
  expect(listeners.size).toBe(0)
  await expect(showHiddenBrowser()).resolves.toBe(false)

  await openHiddenBrowser('https://id.example.com/', {})
  const showing = showHiddenBrowser()
  emit('pageLoadError', { id: 'w1' })
  // Some web views then show a page of their own.
  emit('browserPageLoaded', { id: 'w1' })
  await expect(showing).rejects.toThrow('could not be loaded')
  expect(plugin.show).not.toHaveBeenCalled()

  await openHiddenBrowser('https://id.example.com/', {})
  plugin.close.mockRejectedValue(new Error('not initialized'))
  await closeHiddenBrowser()
  await expect(showHiddenBrowser()).resolves.toBe(false)
})
