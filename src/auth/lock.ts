import { orOnceMore } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { decide } from '#/auth/decisions.ts'
import { getDefaultPathname } from '#/auth/paths.ts'
import { isAtStart } from '#/lib/addresses.ts'
import { availableMethod, BiometricMethod, verifyBiometric } from '#/phone/biometrics.ts'
import { getDeviceId } from '#/phone/device.ts'
import { closeBrowsers } from '#/phone/inAppBrowser.ts'
import { noteActivity } from '#/store/activity.ts'
import { closeSession } from '#/store/session.ts'
import { auth } from '#/store/slices/auth.ts'
import { getStoredEmailAddress, isTouchIdEnabled, removeStored } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

const setLocked = (isLocked: boolean) => store.dispatch(auth.actions.setLocked(isLocked))

/**
 * Locks the app for whoever holds the phone next; the backend isn't told. With the biometric switch on the session waits
 * for its owner, else only the role stays.
 */
export const lock = async () => {
  removeStored('pushNotificationToken')
  void closeBrowsers()
  if (isTouchIdEnabled()) return void setLocked(true)
  const { tenantId } = store.getState().tenant
  await closeSession({ keepsRole: true })
  if (tenantId) await loadFeatureConfigurations(tenantId).catch(() => undefined)
}

const isOwnerThere = async (message: string) => {
  const { tenant, auth: session } = store.getState()
  const [tenantId, userId] = [tenant.tenantId, session.userId]
  if (!tenantId || !userId || (await availableMethod()) === BiometricMethod.NONE) return false
  const fetchToken = async () => {
    const token = await orOnceMore(async () => apiService.getUserToken(tenantId, userId, await getDeviceId()))
    // By now the user may be at the sign-in, or past it: then the phone asks for no finger.
    return isAtStart() ? token : ''
  }
  return (await verifyBiometric({ message, userName: getStoredEmailAddress() ?? '', fetchToken })) && isAtStart()
}

let running: Promise<string | undefined> | undefined

/** Has the phone recognise its owner; answers the route that opens then. One prompt serves all who ask meanwhile. */
export const unlock = (message: string) => {
  running ??= isOwnerThere(message)
    .catch(() => false)
    .then((isThere) => {
      if (!isThere) return undefined
      // The finger may have rested on the sensor: nothing else tells that its owner is there.
      noteActivity()
      decide()
      setLocked(false)
      return getDefaultPathname()
    })
    .finally(() => {
      running = undefined
    })
  return running
}
