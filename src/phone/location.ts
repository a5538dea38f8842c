import { registerPlugin } from '@capacitor/core'
import type { GeolocationPlugin } from '@capacitor/geolocation'
import { isPhone } from '#/phone/platform.ts'

const geolocation = registerPlugin<GeolocationPlugin>('Geolocation')

const timeout = 30_000
/** What the phone knows of its place without looking for satellites: the part of the town, some minutes ago. */
const roughly: PositionOptions = { timeout, maximumAge: 600_000 }
const exactly: PositionOptions = { timeout, enableHighAccuracy: true }

const positionInBrowser = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, options),
  )

/** Where the phone is. The user is asked the first time; a refusal rejects. */
export const getPosition = async ({ isExact = false } = {}) => {
  const options = isExact ? exactly : roughly
  const { coords } = await (isPhone ? geolocation.getCurrentPosition(options) : positionInBrowser(options))
  return { latitude: coords.latitude, longitude: coords.longitude }
}
