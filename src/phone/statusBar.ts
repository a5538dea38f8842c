import { registerPlugin } from '@capacitor/core'
import type { StatusBarPlugin } from '@capacitor/status-bar'
import { isPhone } from '#/phone/platform.ts'

const statusBar = registerPlugin<StatusBarPlugin>('StatusBar')

/** Lets the page reach under the phone's status bar. */
export const extendUnderStatusBar = async () => {
  if (isPhone) await statusBar.setOverlaysWebView({ overlay: true })
}
