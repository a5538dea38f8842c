import { expect, type Page } from '@playwright/test'
import { chooseTenant } from './backend.ts'
import { type Answers, usualAnswers } from './phonePlugins.ts'
import { signInByForm } from './steps.ts'

interface Call {
  /** "Badge.set" */
  method: string
  options: Record<string, unknown>
}

interface FakePhone {
  calls: Call[]
  emit: (event: string, value: unknown) => void
  answers: Answers
}

/** Runs in the page before any of its scripts: the plugins' own code finds a phone beneath it. */
const install = ({ platform, answers }: { platform: string; answers: Answers }) => {
  const listeners = new Map<string, { event: string; hear: (value: unknown) => void }>()
  const phone: FakePhone = {
    calls: [],
    answers,
    emit: (event, value) => {
      for (const one of listeners.values()) if (one.event === event) one.hear(value)
    },
  }
  const failure = (code: string) => {
    const { Exception } = (window as unknown as { Capacitor: { Exception: new (text: string, code: string) => Error } })
      .Capacitor
    return new Exception(`The phone says ${code}`, code)
  }
  /** What the phone keeps encrypted outlives the page. */
  const vault: Record<string, (name: string, data: string) => unknown> = {
    internalGetItem: (name) => ({ data: sessionStorage.getItem(`vault ${name}`) }),
    internalSetItem: (name, data) => sessionStorage.setItem(`vault ${name}`, data),
    internalRemoveItem: (name) => {
      sessionStorage.removeItem(`vault ${name}`)
      return { success: true }
    },
  }
  /** The phone writes a form itself: a file's name and type as they are, and on Android one byte for each character. */
  const written = (text: string) =>
    platform === 'ios' ? text : Uint8Array.from({ length: text.length }, (_, index) => text.charCodeAt(index))
  const send = window.fetch.bind(window)
  window.fetch = async (address, options) => {
    const form = options?.body
    if (!(form instanceof FormData)) return send(address, options)
    const boundary = crypto.randomUUID()
    const parts = [...form].flatMap(([name, value]) => {
      const start = `--${boundary}\r\nContent-Disposition: form-data; name="${name}"`
      if (typeof value === 'string') return [`${start}\r\n\r\n`, value, '\r\n']
      return [written(`${start}; filename="${value.name}"\r\nContent-Type: ${value.type}\r\n\r\n`), value, '\r\n']
    })
    const headers = new Headers(options?.headers)
    headers.set('Content-Type', `multipart/form-data; boundary=${boundary}`)
    const body = await new Blob([...parts, `--${boundary}--\r\n`]).arrayBuffer()
    return send(address, { ...options, headers, body })
  }
  const method = (name: string) => ({ name, rtype: 'promise' })
  const callback = (name: string) => ({ name, rtype: 'callback' })
  Object.assign(window, {
    phone,
    ...(platform === 'ios'
      ? { webkit: { messageHandlers: { bridge: { postMessage: () => undefined } } } }
      : { androidBridge: { postMessage: () => undefined } }),
    Capacitor: {
      PluginHeaders: Object.entries(answers).map(([name, methods]) => ({
        name,
        methods: [...Object.keys(methods).map(method), callback('addListener'), callback('removeListener')],
      })),
      nativePromise: async (plugin: string, name: string, options: Record<string, unknown> = {}) => {
        phone.calls.push({ method: `${plugin}.${name}`, options })
        const answer = phone.answers[plugin]?.[name] as { code?: string } | undefined
        if (answer?.code) throw failure(answer.code)
        if (plugin === 'SecureStorage') return vault[name]?.(options.prefixedKey as string, options.data as string)
        return answer
      },
      nativeCallback: async (
        plugin: string,
        name: string,
        { eventName, callbackId }: { eventName: string; callbackId?: string },
        hear: (value: unknown) => void,
      ) => {
        if (name === 'removeListener') return void listeners.delete(callbackId!)
        const id = crypto.randomUUID()
        listeners.set(id, { event: `${plugin}.${eventName}`, hear })
        return id
      },
    },
  })
}

declare global {
  interface Window {
    phone: FakePhone
  }
}

/** Lets the page run on a phone whose plugins answer as told. */
export const onPhone = async (page: Page, platform: 'android' | 'ios', special: Answers = {}) => {
  const answers = Object.fromEntries(
    Object.entries(usualAnswers).map(([plugin, methods]) => [plugin, { ...methods, ...special[plugin] }]),
  )
  await page.addInitScript(install, { platform, answers })
  return {
    /** Something happens on the phone: "Keyboard.keyboardDidShow". */
    emit: (event: string, value: unknown = {}) =>
      page.evaluate(([event, value]) => window.phone.emit(event as string, value), [event, value]),
    /** The options of each call of a method so far. */
    callsTo: (method: string) =>
      page.evaluate(
        (method) => window.phone.calls.filter((call) => call.method === method).map(({ options }) => options),
        method,
      ),
    /** In the newest window above the app. One that `show` hasn't met in sight closes without a word. */
    pressBackInWindow: () =>
      page.evaluate(() => {
        const names = window.phone.calls.map(({ method }) => method)
        const opened = names.lastIndexOf('CapgoInAppBrowser.openWebView')
        const shows = names.slice(opened).filter((name) => name === 'CapgoInAppBrowser.show').length
        const isHeard = shows > (window.phone.calls[opened]!.options.hidden ? 1 : 0)
        if (isHeard) window.phone.emit('CapgoInAppBrowser.closeEvent', { id: 'window-1' })
      }),
    answer: (plugin: string, method: string, answer: unknown) =>
      page.evaluate(
        ([plugin, method, answer]) =>
          Object.assign(window.phone.answers[plugin as string]!, { [method as string]: answer }),
        [plugin, method, answer],
      ),
  }
}

/** The shell hands these addresses to the system's browser, and the app's page stays. Answers those so far. */
export const followSystemBrowser = async (page: Page, addresses: RegExp) => {
  const opened: string[] = []
  await page.route(addresses, (route) => {
    if (!route.request().isNavigationRequest()) return route.fallback()
    opened.push(route.request().url())
    return route.fulfill({ status: 204 })
  })
  return opened
}

export const strongFinger = { checkBiometry: { isAvailable: true, strongBiometryIsAvailable: true, biometryType: 3 } }

/** What the phone has kept encrypted when the app starts for the first time. */
export const keepOnPhone = (page: Page, records: Record<string, object>) =>
  page.addInitScript((records) => {
    if (sessionStorage.getItem('kept')) return
    sessionStorage.setItem('kept', 'true')
    for (const [name, record] of Object.entries(records))
      sessionStorage.setItem(`vault capacitor-storage_${name}`, JSON.stringify(record))
  }, records)

/** Signs in with the app's own form: the tokens then lie where the phone keeps them. */
export const signInAs = async (page: Page, name: string) => {
  await chooseTenant(page)
  await signInByForm(page, name)
  // The form stays on show until the next page can be drawn.
  await expect(page.getByLabel('Password', { exact: true })).toHaveCount(0)
}
