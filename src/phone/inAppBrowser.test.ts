/*
 * Drives the windows for outside pages through a fake plugin that opens nothing: the tests emit
 * the events a phone would send, and read the calls made in return. One set holds the listeners of
 * every window, so an empty set at the end proves that nothing still listens. The module keeps its
 * windows between tests, which is why tests close what they have opened. The order of events
 * matters throughout, since a page may load, fail or close before its window is shown.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { later } from '../../tests/helpers/later.ts'

type Listener = (event: { id?: string; url?: string }) => void
/**
 * vi.mock is moved above the file's other code, so what its factories use has to be hoisted too.
 */
const isIphone = vi.hoisted(() => vi.fn())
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
  executeScript: vi.fn(),
}))
vi.mock('@capacitor/core', () => ({ registerPlugin: () => plugin }))
vi.mock('#/phone/platform.ts', () => ({ isPhone: true, isIphone }))
vi.mock('#/lib/secondTap.ts', () => ({ skipSecondTap: () => undefined }))
const { closeBrowsers, closeHiddenBrowser, openBrowser, openHiddenBrowser, showHiddenBrowser } =
  await import('#/phone/inAppBrowser.ts')

/**
 * Each listener of that name hears the event, whichever window it belongs to; the code under test
 * has to sort them by id.
 */
const emit = (name: string, event: object) => {
  for (const entry of listeners) if (entry.name === name) entry.listener(event)
}

beforeEach(() => {
  isIphone.mockReset().mockReturnValue(false)
  plugin.openWebView.mockReset().mockResolvedValue({ id: 'w1' })
  plugin.show.mockReset().mockResolvedValue(undefined)
  // Closing reports itself as a window would. A hidden window has stopped listening by then, so
  // the app's own closing doesn't reach its onExit.
  plugin.close.mockReset().mockImplementation(async ({ id }: { id: string }) => emit('closeEvent', { id }))
})

test('whoever asks for a page that is still being prepared gets that one', async () => {
  const onExit = vi.fn()
  const preparing = openHiddenBrowser('https://id.example.com/', { onExit })
  const showing = showHiddenBrowser()
  await preparing
  // The window exists, but showHiddenBrowser still waits for the arrival of its page.
  expect(plugin.show).not.toHaveBeenCalled()
  emit('browserPageLoaded', { id: 'w1' })
  await expect(showing).resolves.toBe(true)
  expect(plugin.show).toHaveBeenCalledWith({ id: 'w1' })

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
  // Without an iPhone the failure is told at once. The arrival is then settled, and the later load
  // can't turn it into a success.
  emit('pageLoadError', { id: 'w1' })
  // Some web views then show a page of their own.
  emit('browserPageLoaded', { id: 'w1' })
  await expect(showing).rejects.toThrow('could not be loaded')
  expect(plugin.show).not.toHaveBeenCalled()

  await openHiddenBrowser('https://id.example.com/', {})
  // The window counts as gone before the plugin is asked to close it, so a refusal is swallowed
  // and the next showing answers false.
  plugin.close.mockRejectedValue(new Error('not initialized'))
  await closeHiddenBrowser()
  await expect(showHiddenBrowser()).resolves.toBe(false)
})

test('a window that closes late leaves the next one open', async () => {
  // Both openings are held back, so that the first window gets its id after the second has been
  // asked for.
  const [former, next] = [later<{ id: string }>(), later<{ id: string }>()]
  plugin.openWebView.mockReturnValueOnce(former.promise).mockReturnValueOnce(next.promise)
  void openHiddenBrowser('https://id.example.com/', {})
  void closeHiddenBrowser()
  const onExit = vi.fn()
  const opening = openHiddenBrowser('https://id.example.com/', { onExit })
  await vi.waitFor(() => expect(plugin.openWebView).toHaveBeenCalledTimes(2))
  former.resolve({ id: 'w1' })
  // The closeEvent of w1 arrives while the second window has no id yet. Taken for its own, it
  // would end the second window and call its onExit.
  await vi.waitFor(() => expect(plugin.close).toHaveBeenCalledOnce())
  next.resolve({ id: 'w2' })
  await opening
  emit('browserPageLoaded', { id: 'w2' })
  await expect(showHiddenBrowser()).resolves.toBe(true)
  expect(onExit).not.toHaveBeenCalled()
  await closeHiddenBrowser()
})

test('an iPhone’s word that a page has failed counts once no other page follows', async () => {
  vi.useFakeTimers()
  isIphone.mockReturnValue(true)
  await openHiddenBrowser('https://id.example.com/', {})
  emit('pageLoadError', { id: 'w1' })
  // A new address calls off the 1000 ms after which the error would count, so the 5000 ms that
  // follow do no harm.
  emit('urlChangeEvent', { id: 'w1', url: 'https://id.example.com/sign-in' })
  await vi.advanceTimersByTimeAsync(5000)
  const showing = showHiddenBrowser()
  emit('browserPageLoaded', { id: 'w1' })
  // These 300 ms are the delay that showHiddenBrowser waits for the window to cover the app.
  await vi.advanceTimersByTimeAsync(300)
  await expect(showing).resolves.toBe(true)

  await openHiddenBrowser('https://id.example.com/', {})
  const failing = expect(showHiddenBrowser()).rejects.toThrow('could not be loaded')
  emit('pageLoadError', { id: 'w1' })
  await vi.advanceTimersByTimeAsync(1000)
  await failing
  vi.useRealTimers()
})

test('every window goes back a page by the back key, saves files, and follows links without another window', async () => {
  await openBrowser('https://payroll.example.com/')
  await openHiddenBrowser('https://id.example.com/', {})
  const options = {
    title: '',
    backgroundColor: 'white',
    handleDownloads: true,
    activeNativeNavigationForWebview: true,
    openBlankTargetInWebView: true,
    enabledSafeBottomMargin: true,
  }
  // The two ways of opening share these options; toMatchObject leaves room for those that differ,
  // such as the address and the colours.
  expect(plugin.openWebView.mock.calls).toMatchObject([[options], [options]])
  await closeHiddenBrowser()
  await closeBrowsers()
})

/** What a page's script does. */
const openAbove = (parentId: string, id: string) => emit('popupWindowOpened', { id, parentId, visible: true })
const closed = () => plugin.close.mock.calls.map(([{ id }]) => id as string)

test('windows that an outside page opens close with it, the uppermost first', async () => {
  const onUse = vi.fn()
  await openBrowser('https://payroll.example.com/', { onUse })
  openAbove('w1', 'w2')
  // The watch over w2 has to be in place as soon as w2 is announced, or w3 would go unnoticed.
  openAbove('w2', 'w3')
  // Without that, the back key closes each of them in silence.
  await vi.waitFor(() => expect(plugin.show.mock.calls).toEqual([[{ id: 'w1' }], [{ id: 'w2' }], [{ id: 'w3' }]]))
  emit('messageFromWebview', { id: 'w2', detail: { use: 'input' } })
  expect(onUse).toHaveBeenCalledOnce()
  // From the top, w3 has no input and closes. At w2, which has some, the closing stops, and w1
  // stays because w2 stands on it.
  await closeBrowsers({ sparesInput: true })
  expect(closed()).toEqual(['w3'])
  await closeBrowsers()
  expect(closed()).toEqual(['w3', 'w2', 'w1'])
  expect(listeners.size).toBe(0)
})

test('windows that the provider’s page opens tell of their use, and close with it', async () => {
  const onUse = vi.fn()
  await openHiddenBrowser('https://id.example.com/', { onUse })
  emit('browserPageLoaded', { id: 'w1' })
  await showHiddenBrowser()
  openAbove('w1', 'w2')
  // The prepared window and the one above it are heard by separate listeners, and both lead to the
  // same onUse.
  for (const id of ['w1', 'w2']) emit('messageFromWebview', { id, detail: { use: 'keydown' } })
  expect(onUse).toHaveBeenCalledTimes(2)
  await closeHiddenBrowser()
  // The prepared window isn't among those that closeBrowsers goes through: w2 is closed there
  // first, then w1 by itself.
  expect(closed()).toEqual(['w2', 'w1'])
  expect(listeners.size).toBe(0)
})
