import { isPhone } from '#/phone/platform.ts'

/** The number on the app's icon; 0 takes it away. */
export const setBadge = async (count: number) => {
  if (isPhone) await (await import('@capawesome/capacitor-badge')).Badge.set({ count })
}
