import { isPhone } from '#/phone/platform.ts'

/** The installed app's version and package name; nothing in a browser. */
export const getAppInfo = async () => {
  if (!isPhone) return undefined
  const { version, id } = await (await import('@capacitor/app')).App.getInfo()
  return { version, packageName: id }
}
