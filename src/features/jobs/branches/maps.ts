import { apiService } from '#/api/apiService.ts'
import { loadScript } from '#/components/loadScript.ts'
import { Environment } from '#/lib/environment.ts'
import { apiKeys } from '#/store/slices/apiKeys.ts'
import { store } from '#/store/store.ts'

export interface Position {
  lat: number
  lng: number
}

declare global {
  interface Window {
    /** The script calls it when it is ready. */
    startMaps?: () => void
    /** … and when it has refused the key, also long after: its maps are grey boxes then. */
    gm_authFailure?: () => void
  }
}

/** The key of the map service, asked for once in the life of the app. */
const readKey = async (tenantId: number) => {
  const known = store.getState().apiKeys.googleMapApiKey
  if (known) return known
  const { key } = await apiService.getGoogleMapKey(tenantId)
  if (!key) throw new Error('There is no key for maps')
  store.dispatch(apiKeys.actions.setKey(key))
  return key
}

const runScript = async (tenantId: number) => {
  if (window.google && 'maps' in window.google) return
  const query = new URLSearchParams({ key: await readKey(tenantId), loading: 'async', callback: 'startMaps' })
  window.gm_authFailure = () => store.dispatch(apiKeys.actions.setRefused(true))
  const hasStarted = new Promise<void>((resolve) => (window.startMaps = resolve))
  await loadScript(`${Environment.mapsScript}?${query}`, { id: 'script-loader' })
  await hasStarted
}

/** The script comes with little; these it brings when they are asked for. */
const parts = ['maps', 'marker', 'routes', 'geocoding']

const start = async (tenantId: number) => {
  await runScript(tenantId)
  await Promise.all(parts.map((part) => google.maps.importLibrary(part)))
}

let loading: Promise<void> | undefined

/** Behind some networks the service neither answers nor fails. */
const patience = 10_000
const tooLate = () => new Promise<never>((_, reject) => setTimeout(reject, patience, new Error('No map has come')))

/** Brings the map service's `google.maps`. After a failure the next one to ask tries again. */
export const loadMaps = (tenantId: number) => {
  loading ??= start(tenantId).catch((error: unknown) => {
    loading = undefined
    throw error
  })
  return Promise.race([loading, tooLate()]).then(() => true)
}

/** The service's own name for what went wrong, such as "ZERO_RESULTS". */
const codeOf = (error: unknown) => (error as { code?: string }).code

/** Where an address is; nothing when the service doesn't know. */
export const findPlace = async (address: string): Promise<Position | null> => {
  try {
    const { results } = await new google.maps.Geocoder().geocode({ address })
    if (results[0]) return results[0].geometry.location.toJSON()
  } catch (error) {
    if (codeOf(error) !== 'ZERO_RESULTS') console.error(`GeocoderStatus error: ${codeOf(error)}`)
  }
  console.warn('No location found')
  return null
}

/** The way by car; nothing when there is none. */
export const findRoute = async (origin: Position, destination: Position) => {
  try {
    const travelMode = google.maps.TravelMode.DRIVING
    return await new google.maps.DirectionsService().route({ origin, destination, travelMode })
  } catch (error) {
    console.error(`directionsCallback error: ${codeOf(error)}`)
    return null
  }
}

/** The map service's page that leads to a place. */
export const directionsAddress = (place: Position | string) => {
  const destination = typeof place === 'string' ? encodeURIComponent(place) : `${place.lat},${place.lng}`
  return `${Environment.mapsAddress}/maps/dir/?api=1&destination=${destination}`
}
