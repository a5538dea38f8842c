import { isPhone } from '#/phone/platform.ts'

/** Hands on the web addresses that the phone opens in the app, the one that started it included. */
export const onLink = async (listener: (address: string) => void) => {
  if (!isPhone) return
  const { App } = await import('@capacitor/app')
  await App.addListener('appUrlOpen', ({ url }) => listener(url))
  const launch = await App.getLaunchUrl()
  if (launch?.url) listener(launch.url)
}
