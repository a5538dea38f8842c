import { isPhone } from '#/phone/platform.ts'

export const shareLink = async (url: string) => {
  if (isPhone) await (await import('@capacitor/share')).Share.share({ url })
}
