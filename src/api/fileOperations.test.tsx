import { expect, test, vi } from 'vitest'
import { openFile } from '#/api/fileOperations.ts'

const plugin = vi.hoisted(() => ({ writeFile: vi.fn(), open: vi.fn() }))
vi.mock('@capacitor/core', () => ({
  Capacitor: { isNativePlatform: () => true, getPlatform: () => 'android' },
  registerPlugin: () => plugin,
}))

test('a file from the backend is kept where other apps can read it, and shown', async () => {
  plugin.writeFile.mockResolvedValue({ uri: 'file:///shared/stub.pdf' })
  await openFile(new Blob(['pay']), '../../databases/stub.pdf')
  expect(plugin.writeFile).toHaveBeenCalledWith(
    expect.objectContaining({ path: 'stub.pdf', data: btoa('pay'), directory: 'EXTERNAL' }),
  )
  expect(plugin.open).toHaveBeenCalledWith({ filePath: 'file:///shared/stub.pdf' })
})

test('a phone without an app for the file reports that', async () => {
  window.dataLayer = []
  plugin.open.mockRejectedValue({ code: '9', message: 'No app opens this' })
  await openFile(new Blob(['pay']), 'stub.xyz')
  expect(window.dataLayer).toContainEqual(
    expect.objectContaining({ errorCode: 9, errorDescription: 'No app opens this' }),
  )
})
