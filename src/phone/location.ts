import { registerPlugin } from '@capacitor/core'
import type { GeolocationPlugin } from '@capacitor/geolocation'
import { isPhone } from '#/phone/platform.ts'

const geolocation = registerPlugin<GeolocationPlugin>('Geolocation')

const positionInBrowser = () =>
  new Promise<GeolocationPosition>((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject))

/** Where the phone is now. The user is asked the first time; a refusal rejects. */
export const getPosition = async () => {
  const { coords } = await (isPhone ? geolocation.getCurrentPosition() : positionInBrowser())
  return { latitude: coords.latitude, longitude: coords.longitude }
}
