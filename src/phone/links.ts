import { app } from '#/phone/appInfo.ts'
import { isPhone } from '#/phone/platform.ts'

/**
 * Hands on the web addresses that the phone opens in the app. The one that started it waits until somebody listens; the
 * plugin's `getLaunchUrl` would bring it back whenever the page is loaded anew.
 */
export const onLink = async (listener: (address: string) => void) => {
  if (isPhone) await app.addListener('appUrlOpen', ({ url }) => listener(url))
}
