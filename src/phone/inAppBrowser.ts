import { registerPlugin } from '@capacitor/core'
import type { BackgroundColor, InAppBrowserPlugin, OpenWebViewOptions } from '@capgo/capacitor-inappbrowser'
import { skipSecondTap } from '#/lib/secondTap.ts'
import { wait } from '#/lib/wait.ts'
import { isIphone, isPhone } from '#/phone/platform.ts'

const plugin = registerPlugin<InAppBrowserPlugin>('CapgoInAppBrowser')

interface BrowserRequest {
  /** Colours and switches, "yes" or "no", by the names that the app's callers use. */
  options?: Record<string, string | boolean>
  /** Put into every page that the window loads. */
  style?: string
  script?: string
  /** The user touches the page. The app beneath it notices nothing of that by itself. */
  onUse?: () => void
  onExit?: () => void
}

/** Outside pages open in a window of the app's own; a browser has none and opens them beside the app. */
export const hasInAppBrowser = () => isPhone

/** The window knows colours by their hexadecimal names only. */
const hexOf = (color: string | boolean = '', usual = '') => {
  const parts = /^rgba?\(([\d\s.]+,[\d\s.]+,[\d\s.]+)/.exec(String(color))?.[1]?.split(',')
  return parts ? `#${parts.map((part) => Number(part).toString(16).padStart(2, '0')).join('')}` : String(color || usual)
}

/** What holds for every window. */
const usualOptions = (): Partial<OpenWebViewOptions> => ({
  // Without these two an iPhone calls each page "New Window", and is black where the page doesn't reach.
  title: '',
  backgroundColor: 'white' as BackgroundColor,
  visibleTitle: false,
  // An iPhone shows files in the window itself.
  handleDownloads: !isIphone(),
  // Android's back key would close the window at once.
  activeNativeNavigationForWebview: true,
  openBlankTargetInWebView: true,
  enabledSafeBottomMargin: true,
})

const windowOptions = (url: string, options: BrowserRequest['options'] = {}): OpenWebViewOptions => ({
  ...usualOptions(),
  url,
  toolbarColor: hexOf(options.toolbarcolor, '#ffffff'),
  toolbarTextColor: hexOf(options.closebuttoncolor, '#000000'),
  // Of what the last page kept, its cookies say who is signed in there.
  clearCookiesOnOpen: options.clearcache === 'yes',
  enableZoom: options.zoom !== 'no',
})

const styleScript = (style: string) =>
  `document.head.append(Object.assign(document.createElement('style'), { textContent: ${JSON.stringify(style)} }))`

/** An input is told of besides, since what has been filled in would be lost. */
const tellOfUse = `
for (const use of ['pointerdown', 'keydown', 'input'])
  addEventListener(use, () => window.mobileApp?.postMessage({ detail: { use } }), { capture: true, passive: true })`

/** The other tab tells nothing: its page has ended when the user comes back to this one. */
const openTab = (address: string, onExit?: () => void) => {
  window.open(address, '_blank', 'noopener')
  if (!onExit) return
  const listen = () => {
    if (document.visibilityState === 'hidden') return
    document.removeEventListener('visibilitychange', listen)
    onExit()
  }
  document.addEventListener('visibilitychange', listen)
}

interface OutsideWindow {
  hasInput: boolean
  /** Stops listening to it. */
  leave: () => void
}

/** Until a window or another app covers this one. */
const showDelay = 300

/** The windows above the app, each on top of those before it. */
const windows = new Map<string | undefined, OutsideWindow>()

/** Android's back key closes a window without a word to the app until `show` has met it in sight. */
const hearBackKey = async (id: string | undefined) => {
  // One that has closed meanwhile can't be shown.
  if (!isIphone()) await plugin.show({ id }).catch(() => undefined)
}

/** Watches over a window until it closes, and over those that its pages open above it. */
const watch = async (id: string | undefined, { style, script, onUse, onExit }: BrowserRequest) => {
  const opened: OutsideWindow = {
    hasInput: false,
    leave: () => {
      windows.delete(id)
      for (const listener of listeners) void listener.then((handle) => handle.remove())
    },
  }
  const listeners = [
    plugin.addListener('browserPageLoaded', (event) => {
      if (event.id !== id) return
      if (style) void plugin.executeScript({ id, code: styleScript(style) })
      if (script) void plugin.executeScript({ id, code: script })
      void plugin.executeScript({ id, code: tellOfUse })
    }),
    plugin.addListener('messageFromWebview', (event) => {
      if (event.id !== id) return
      opened.hasInput ||= event.detail?.use === 'input'
      onUse?.()
    }),
    watchWindowsAbove(id, { style, onUse }),
    plugin.addListener('closeEvent', (event) => {
      if (event.id !== id) return
      opened.leave()
      onExit?.()
    }),
  ]
  windows.set(id, opened)
  await Promise.all(listeners)
  await hearBackKey(id)
}

/** Scripts open windows of their own. */
const watchWindowsAbove = (id: string | undefined, request: BrowserRequest) =>
  plugin.addListener('popupWindowOpened', (event) => {
    if (event.visible && event.parentId === id) void watch(event.id, request)
  })

export const openBrowser = async (address: string, request: BrowserRequest = {}) => {
  skipSecondTap()
  if (!isPhone) return openTab(address, request.onExit)
  const { id } = (await plugin.openWebView(windowOptions(address, request.options))) as { id?: string }
  await watch(id, request)
}

/**
 * For an app that locks beneath them, or has another page to show; then those stay in which the user has filled something
 * in, and what they stand on. Whoever has opened them hears nothing: the user is gone.
 */
export const closeBrowsers = async ({ sparesInput = false } = {}) => {
  for (const [id, { hasInput, leave }] of [...windows].reverse()) {
    if (hasInput && sparesInput) return
    leave()
    // An iPhone closes none on which another one still stands, or fades.
    await plugin
      .close({ id, isAnimated: false })
      .catch((error: unknown) => console.error('Closing an outside page failed', error))
  }
}

/**
 * A phone hands whatever leads out of the app to its own browser, or to the store, and the app stays as it is. Completes
 * when the phone has taken the address: a step within the app would call it off until then.
 */
export const openSystemBrowser = async (address: string) => {
  window.location.assign(address)
  await wait(showDelay)
}

/** What becomes of a window's first page: the window can be closed before it has come. */
type Arrival = 'loaded' | 'failed' | 'closed'

interface HiddenWindow {
  id: string
  arrival: Promise<Arrival>
  /** Stops listening to it. */
  leave: () => void
}

const none = Promise.resolve<HiddenWindow | undefined>(undefined)

/** The one window kept out of sight, from the moment it is asked for. */
let hiddenWindow = none
let isInSight = false

/** Whether the user has the prepared page before them; undefined where there is none. */
export const isHiddenBrowserInSight = () => (hiddenWindow === none ? undefined : isInSight)

interface HiddenPage {
  /** Opens it without the cookies of earlier pages. */
  clearsCookies?: boolean
  /** Every address that the window starts to load. */
  onAddress?: (address: string) => void
  onUse?: () => void
  /** The user has closed the window; the app's own closing doesn't count. */
  onExit?: () => void
}

/** Some web views wait for a silent server for ever. */
const longestWait = 60_000

/** An iPhone also reports a page that leads on by script before it has come. */
const patience = 1000

const prepare = async (
  address: string,
  { clearsCookies, onAddress, onUse, onExit }: HiddenPage,
): Promise<HiddenWindow> => {
  // A quick page tells of itself before its window has said its name.
  let id: string | undefined
  const isOurs = (event: { id?: string }) => !id || event.id === id
  let failing: ReturnType<typeof setTimeout> | undefined
  let tell!: (arrival: Arrival) => void
  const arrival = new Promise<Arrival>((resolve) => (tell = resolve))
  const handles = await Promise.all([
    plugin.addListener('urlChangeEvent', (event) => {
      if (!isOurs(event)) return
      // Another page is on its way, however long it takes. One that has failed loses its address.
      if (event.url) clearTimeout(failing)
      onAddress?.(event.url)
    }),
    plugin.addListener('browserPageLoaded', (event) => {
      if (!isOurs(event)) return
      tell('loaded')
      void plugin.executeScript({ id: event.id, code: tellOfUse })
    }),
    plugin.addListener('messageFromWebview', (event) => isOurs(event) && onUse?.()),
    // Only the first page counts: the user sees what becomes of the others.
    plugin.addListener('pageLoadError', (event) => {
      if (!isOurs(event)) return
      if (!isIphone()) return tell('failed')
      clearTimeout(failing)
      failing = setTimeout(() => tell('failed'), patience)
    }),
    plugin.addListener('closeEvent', (event) => {
      // Nobody closes what has no name yet: that is the window before this one.
      if (event.id !== id) return
      leave()
      hiddenWindow = none
      onExit?.()
    }),
  ])
  const leave = () => {
    tell('closed')
    for (const handle of handles) void handle.remove()
  }
  try {
    const opened = await plugin.openWebView({
      ...usualOptions(),
      url: address,
      hidden: true,
      clearCookiesOnOpen: clearsCookies,
    })
    id = (opened as { id: string }).id
    handles.push(await watchWindowsAbove(id, { onUse }))
  } catch (error) {
    leave()
    throw error
  }
  setTimeout(() => tell('failed'), longestWait)
  // The next one who asks for the page has it opened anew.
  void arrival.then((how) => (how === 'failed' ? closeHiddenBrowser() : undefined))
  return { id, arrival, leave }
}

/** Prepares a page out of sight; it takes the place of an earlier one. */
export const openHiddenBrowser = async (address: string, page: HiddenPage) => {
  const opening = closeHiddenBrowser().then(() => prepare(address, page))
  isInSight = false
  hiddenWindow = opening
  await opening.catch((error: unknown) => {
    if (hiddenWindow === opening) hiddenWindow = none
    throw error
  })
}

/**
 * Shows the prepared page when it has come, then waits until it covers the app. Answers whether it does: there may be none,
 * or it has been closed before. Rejects when the page can't be had.
 */
export const showHiddenBrowser = async () => {
  const asked = hiddenWindow
  const prepared = await asked
  const arrival = await prepared?.arrival
  if (arrival === 'failed') throw new Error('The page could not be loaded')
  if (arrival !== 'loaded' || hiddenWindow !== asked) return false
  isInSight = true
  await plugin.show({ id: prepared!.id })
  await hearBackKey(prepared!.id)
  await wait(showDelay)
  return true
}

/** Completes when the window has gone; at once when there is none. */
export const closeHiddenBrowser = async () => {
  const closing = hiddenWindow
  const wasInSight = isInSight
  hiddenWindow = none
  const prepared = await closing.catch(() => undefined)
  if (!prepared) return
  prepared.leave()
  // Nobody can open any others meanwhile than those of its own pages.
  if (wasInSight) await closeBrowsers()
  // A window that has gone by itself can't be closed.
  await plugin.close({ id: prepared.id }).catch(() => undefined)
}
