import { registerPlugin } from '@capacitor/core'
import type { BadgePlugin } from '@capawesome/capacitor-badge'
import { isPhone } from '#/phone/platform.ts'

const badge = registerPlugin<BadgePlugin>('Badge')

/**
 * The number on the app's icon; 0 takes it away. An iPhone would ask by itself whether the app may notify: that is for the
 * sign-in to ask, once.
 */
export const setBadge = async (count: number) => {
  if (isPhone && (await badge.checkPermissions()).display === 'granted') await badge.set({ count })
}
