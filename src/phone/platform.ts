import { Capacitor } from '@capacitor/core'
import { DevicePlatform } from '#/lib/enumerations.ts'
import { Environment } from '#/lib/environment.ts'
import type { PlatformFlags } from '#/lib/records/featureConfig.ts'

/** Whether the app runs on a phone, with native plugins behind it, rather than in a browser. */
export const isPhone = Capacitor.isNativePlatform()

export const getDevicePlatform = (): DevicePlatform =>
  Environment.isIosBuild || Capacitor.getPlatform() === 'ios' ? DevicePlatform.ios : DevicePlatform.android

export const isIphone = () => getDevicePlatform() === DevicePlatform.ios

/** Builds for end-to-end tests and local work count as phones everywhere. */
export const isMobile = () =>
  Environment.isEndToEndTest || isPhone || /Android|iPhone|iPad|iPod/i.test(navigator.userAgent)

const flagNames = { android: 'android', ios: 'iOS', web: 'web' } as const

/** Whether a setting that differs by platform is on for this one. */
export const isOnHere = (flags?: PlatformFlags) => flags?.[flagNames[getDevicePlatform()]] === true
