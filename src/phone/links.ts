import { app } from '#/phone/appInfo.ts'
import { isPhone } from '#/phone/platform.ts'

/** Hands on the web addresses that the phone opens in the app, the one that started it included. */
export const onLink = async (listener: (address: string) => void) => {
  if (!isPhone) return
  await app.addListener('appUrlOpen', ({ url }) => listener(url))
  const launch = await app.getLaunchUrl()
  if (launch?.url) listener(launch.url)
}
