import { apiService } from '#/api/apiService.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { decide } from '#/auth/decisions.ts'
import { setBadge } from '#/phone/badge.ts'
import { getPushToken, unregisterPush } from '#/phone/push.ts'
import { closeSession } from '#/store/session.ts'
import { removeStored, takeText } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { getIdToken } from '#/store/tokens.ts'

interface LogoutOptions {
  /** Runs when the sign-out is done. */
  afterwards?: () => unknown
}

/** A phone without push services signs out all the same. */
const orNothing = <Value>(promise: Promise<Value>) => promise.catch(() => undefined)

/** What a sign-out forgets beside the session. */
const forgetSignIn = () => {
  removeStored('emailAddress')
  removeStored('touchIdEnabled')
}

/** Ends the session at the backend, then on this phone. */
const endSession = async (tenantId: number | null) => {
  // Whom a sign-in has left half-way has a token and no session yet.
  const token = getIdToken()
  if (!token || !(await apiService.logout(tenantId!, token.sub))) return
  await closeSession()
  forgetSignIn()
}

/** `logout` for those who wait for its end; rejects when the backend refuses. */
export const signOut = async ({ afterwards }: LogoutOptions = {}) => {
  decide()
  const { tenant, auth } = store.getState()
  const [tenantId, userId] = [tenant.tenantId, auth.userId]
  const token = await orNothing(getPushToken())
  if (token) {
    removeStored('pushNotificationToken')
    if (tenantId && userId) {
      await apiService.unregisterPushNotificationToken(tenantId, userId, token)
      removeStored('pushTokenOwner')
    }
  }
  await endSession(tenantId)
  await Promise.all([orNothing(unregisterPush()), orNothing(setBadge(0))])
  await afterwards?.()
}

/**
 * Signs the user out. It returns before the sign-out is done: what must come after it goes into `afterwards`, which doesn't
 * run when the backend refuses: the user may try again.
 */
export const logout = (options: LogoutOptions = {}) => {
  signOut(options).catch((error: unknown) => console.error('Signing out failed', error))
}

/**
 * Makes a guest of a user who can't or won't stay, such as one whose account has just been deleted. The requests of a logout
 * go out with the session's last breath: neither their answers nor their failures can hold this up.
 */
export const leaveAtOnce = async ({ isDeleted = false } = {}) => {
  const { tenant, auth: session } = store.getState()
  // Whom a sign-in has left half-way has a token and no session yet.
  const [tenantId, userId] = [tenant.tenantId!, session.userId ?? getIdToken()?.sub]
  const pushToken = takeText('pushNotificationToken')
  void Promise.allSettled([
    userId && apiService.logout(tenantId, userId),
    userId && pushToken && apiService.unregisterPushNotificationToken(tenantId, userId, pushToken),
    unregisterPush(),
    setBadge(0),
  ])
  const closed = closeSession({ token: isDeleted ? 'forgetWithRefreshToken' : 'forget' })
  forgetSignIn()
  // A guard may note the page on which this has met the user, as soon as that is drawn anew.
  setTimeout(() => removeStored('attemptedPath'))
  await Promise.all([closed, orNothing(loadFeatureConfigurations(tenantId))])
}
