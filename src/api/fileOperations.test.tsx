/*
 * Checks how files are opened, from openFile and closeSession down to a mocked Capacitor plugin on
 * a pretended Android phone. All plugins share one object, so each test sets the answers it needs
 * there.
 */
import { expect, test, vi } from 'vitest'
import { openFile } from '#/api/fileOperations.ts'
import { closeSession } from '#/store/session.ts'

/**
 * Hoisted because vi.mock is moved above the imports, and its factory needs this object by then.
 */
const plugin = vi.hoisted(() => ({ writeFile: vi.fn(), open: vi.fn(), rmdir: vi.fn(), removeItem: vi.fn() }))
vi.mock('@capacitor/core', () => ({
  Capacitor: { isNativePlatform: () => true, getPlatform: () => 'android' },
  registerPlugin: () => plugin,
}))

test('a file from the backend is shown, and kept where no other app finds it', async () => {
  plugin.writeFile.mockResolvedValue({ uri: 'file:///cache/stub.pdf' })
  // The folders in the name must be dropped: only "stub.pdf" may remain, under opened.
  await openFile(new Blob(['pay']), '../../databases/stub.pdf')
  expect(plugin.writeFile).toHaveBeenCalledWith(
    expect.objectContaining({ path: 'opened/stub.pdf', data: btoa('pay'), directory: 'CACHE' }),
  )
  expect(plugin.open).toHaveBeenCalledWith({ filePath: 'file:///cache/stub.pdf' })
})

test('what one user has opened is gone for the next', async () => {
  // Even when the folder can't be removed, closeSession has to resolve.
  plugin.rmdir.mockRejectedValue({ code: 'OS-PLUG-FILE-0008' })
  await closeSession()
  expect(plugin.rmdir).toHaveBeenCalledWith({ path: 'opened', directory: 'CACHE', recursive: true })
})

test('a phone without an app for the file reports that', async () => {
  window.dataLayer = []
  plugin.open.mockRejectedValue({ code: '9', message: 'No app opens /cache/opened/stub.xyz' })
  await openFile(new Blob(['pay']), 'stub.xyz')
  // The code "9" is reported as the number 9 and again as text, but not the message, which holds
  // the file's name.
  expect(window.dataLayer).toContainEqual(expect.objectContaining({ errorCode: 9, errorDescription: '9' }))
  expect(JSON.stringify(window.dataLayer)).not.toContain('stub')
})
