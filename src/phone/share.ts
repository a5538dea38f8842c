import { registerPlugin } from '@capacitor/core'
import type { SharePlugin } from '@capacitor/share'
import { isPhone } from '#/phone/platform.ts'

const share = registerPlugin<SharePlugin>('Share')

export const shareLink = async (url: string) => {
  // The plugin calls a sheet that the user closes a failure.
  if (isPhone) await share.share({ url }).catch(() => undefined)
}
