import { isPhone } from '#/phone/platform.ts'

interface WorkerCallbacks {
  /** New files wait until every page of the app is closed. */
  onUpdate?: (registration: ServiceWorkerRegistration) => void
  onSuccess?: (registration: ServiceWorkerRegistration) => void
}

const isLocalHost = /^(localhost|\[::1\]|127(\.(25[0-5]|2[0-4]\d|1?\d?\d)){3})$/.test(window.location.hostname)

/**
 * Lets a browser keep the app's files, so that it starts fast and without network. On a phone they are local already, and
 * a worker would serve old ones after an update.
 */
export const registerServiceWorker = (callbacks: WorkerCallbacks = {}) => {
  if (isPhone || !('serviceWorker' in navigator)) return
  const address = new URL('./sw.js', window.location.href).href
  const register = () =>
    void (isLocalHost ? registerLocally(address, callbacks) : installServiceWorker(address, callbacks))
  if (document.readyState === 'complete') register()
  else window.addEventListener('load', register)
}

/** Another project may have left its worker on this host: without one of ours, it goes. */
const registerLocally = async (address: string, callbacks: WorkerCallbacks) => {
  const reply = await fetch(address, { headers: { 'Service-Worker': 'script' } }).catch(() => undefined)
  if (!reply) return console.info('No internet connection found. App is running in offline mode.')
  if (reply.status !== 404 && /javascript/.test(reply.headers.get('Content-Type') ?? 'javascript'))
    return installServiceWorker(address, callbacks)
  const registration = await navigator.serviceWorker.ready
  await registration.unregister()
  window.location.reload()
}

const installServiceWorker = async (address: string, { onUpdate, onSuccess }: WorkerCallbacks) => {
  try {
    const registration = await navigator.serviceWorker.register(address)
    registration.addEventListener('updatefound', () => {
      const worker = registration.installing
      worker?.addEventListener('statechange', () => {
        if (worker.state !== 'installed') return
        if (navigator.serviceWorker.controller) {
          console.info('New content is available and will be used when all tabs for this page are closed.')
          onUpdate?.(registration)
        } else {
          console.info('Content is cached for offline use.')
          onSuccess?.(registration)
        }
      })
    })
  } catch (error) {
    console.error('Error during service worker registration:', error)
  }
}
