import { isPhone } from '#/phone/platform.ts'

/** Lets the page reach under the phone's status bar. */
export const extendUnderStatusBar = async () => {
  if (isPhone) await (await import('@capacitor/status-bar')).StatusBar.setOverlaysWebView({ overlay: true })
}
