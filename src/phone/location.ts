import { registerPlugin } from '@capacitor/core'
import type { GeolocationPlugin } from '@capacitor/geolocation'
import { isPhone } from '#/phone/platform.ts'

const geolocation = registerPlugin<GeolocationPlugin>('Geolocation')

/** A phone that isn't asked for more tells only the part of the town. */
const precisely = { enableHighAccuracy: true, timeout: 30_000 }

const positionInBrowser = () =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, precisely),
  )

/** Where the phone is now. The user is asked the first time; a refusal rejects. */
export const getPosition = async () => {
  const { coords } = await (isPhone ? geolocation.getCurrentPosition(precisely) : positionInBrowser())
  return { latitude: coords.latitude, longitude: coords.longitude }
}
