import type { AppPlugin } from '@capacitor/app'
import { registerPlugin } from '@capacitor/core'
import { isPhone } from '#/phone/platform.ts'

export const app = registerPlugin<AppPlugin>('App')

/** The installed app's version and package name; nothing in a browser. */
export const getAppInfo = async () => {
  if (!isPhone) return undefined
  const { version, id } = await app.getInfo()
  return { version, packageName: id }
}
