import { type PluginListenerHandle, registerPlugin } from '@capacitor/core'
import type { FirebaseMessagingPlugin, Notification } from '@capacitor-firebase/messaging'
import { DevicePlatform } from '#/lib/enumerations.ts'
import { wait } from '#/lib/wait.ts'
import { getDevicePlatform, isPhone } from '#/phone/platform.ts'

const messaging = registerPlugin<FirebaseMessagingPlugin>('FirebaseMessaging')

/** The data that the backend sends along with a push message. */
export interface PushMessage {
  messageType?: string
  /** The user opened the app by tapping the notification. */
  tap?: boolean
  goTo?: unknown
}

/** The phone hands over the backend's data alone, which needn't say that it came with a notification. */
const messageOf = ({ data }: Notification): PushMessage => ({ messageType: 'notification', ...(data as PushMessage) })

/** Hands on every message: those that arrive while the app is open, and those whose notification was tapped. */
export const onPushMessage = async (listener: (message: PushMessage) => void) => {
  if (!isPhone) return
  await messaging.addListener('notificationReceived', ({ notification }) => listener(messageOf(notification)))
  await messaging.addListener('notificationActionPerformed', ({ notification }) =>
    listener({ ...messageOf(notification), tap: true }),
  )
}

let tokenListener: Promise<PluginListenerHandle> | undefined

/**
 * Asks whether the phone may show messages, then hands on its push token, and every new one until the next call. An
 * iPhone that refuses has no use for one. Rejects when the phone can't be asked; one without push services has no token.
 */
export const watchPushToken = async (onToken: (token: string) => void, onError: (error: unknown) => void) => {
  const { receive } = await messaging.requestPermissions()
  if (receive !== 'granted' && getDevicePlatform() === DevicePlatform.ios) return
  await (await tokenListener)?.remove()
  tokenListener = messaging.addListener('tokenReceived', ({ token }) => onToken(token))
  await messaging.getToken().then(({ token }) => onToken(token), onError)
}

/** Nothing in a browser, and on a phone without push services. */
export const getPushToken = async () => (isPhone ? (await messaging.getToken()).token : undefined)

export const unregisterPush = async () => {
  if (isPhone) await messaging.deleteToken()
}

/** Ends the phone's push token, and resolves when there is a new one. */
export const renewPushToken = async () => {
  const former = await getPushToken()
  await unregisterPush()
  // Android answers before the token has ended, and without network it doesn't.
  for (let tries = 0; (await getPushToken()) === former; tries++) {
    if (tries === 10) throw new Error('The former push token is still in use')
    await wait(500)
  }
}
