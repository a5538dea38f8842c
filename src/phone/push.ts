import { registerPlugin } from '@capacitor/core'
import type { FirebaseMessagingPlugin } from '@capacitor-firebase/messaging'
import { isPhone } from '#/phone/platform.ts'

const messaging = registerPlugin<FirebaseMessagingPlugin>('FirebaseMessaging')

/** The data that the backend sends along with a push message. */
export interface PushMessage {
  messageType?: string
  /** The user opened the app by tapping the notification. */
  tap?: boolean
  goTo?: unknown
}

/** Hands on every message: those that arrive while the app is open, and those whose notification was tapped. */
export const onPushMessage = async (listener: (message: PushMessage) => void) => {
  if (!isPhone) return
  await messaging.addListener('notificationReceived', ({ notification }) => listener(notification.data as PushMessage))
  await messaging.addListener('notificationActionPerformed', ({ notification }) =>
    listener({ ...(notification.data as PushMessage), tap: true }),
  )
}

/** Nothing in a browser, and on a phone without push services. */
export const getPushToken = async () => (isPhone ? (await messaging.getToken()).token : undefined)

export const unregisterPush = async () => {
  if (isPhone) await messaging.deleteToken()
}
