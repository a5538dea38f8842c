import i18next from 'i18next'
import { orOnceMore, statusOf } from '#/api/apiError.ts'
import { loadAppConfig } from '#/api/loadAppConfig.ts'
import { loadFeatureConfigurations, recallFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { setAnalyticsUser } from '#/api/reports/analytics.ts'
import { handleTokenRefresh } from '#/api/tokenRefresh.ts'
import { lock } from '#/auth/lock.ts'
import { loadUserState } from '#/auth/sessionSetUp.ts'
import { changeLanguage } from '#/i18n/setUp.ts'
import { reloadApp } from '#/lib/addresses.ts'
import { parseJson } from '#/lib/json.ts'
import type { StoredToken } from '#/lib/records/token.ts'
import { idleLimit, idleTimeLeft } from '#/store/activity.ts'
import { isPasswordDue } from '#/store/gate.ts'
import { closeSession } from '#/store/session.ts'
import { isTouchIdEnabled } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { getIdToken, getRefreshTokenState, setIdToken, wakeIdToken } from '#/store/tokens.ts'

const refusals = [401, 403, 404]

/**
 * Signs the user of the stored token in again, or goes on as a guest. A token that the backend refuses goes, any other
 * failure may pass.
 */
export const restoreSession = async (tenantId: number) => {
  const known = getIdToken()?.sub
  try {
    const session = await orOnceMore(() => loadSession(tenantId))
    if (session) return session
    // Where none was read, the phone may only have failed to.
    await closeSession({ token: getIdToken() ? 'forget' : 'rest' })
  } catch (error) {
    console.error('Error loading initial data', error)
    // Somebody else has signed in meanwhile.
    if (![undefined, known].includes(getIdToken()?.sub)) return undefined
    await closeSession({ token: refusals.includes(statusOf(error) ?? 0) ? 'forget' : 'rest' })
  }
  await continueAsGuest(tenantId)
  return undefined
}

const loadSession = async (tenantId: number) => {
  const token = await usableToken(tenantId)
  if (!token) return undefined
  const features = loadFeatureConfigurations(tenantId, token.sub)
  const user = loadUserState({ isLocked: isTouchIdEnabled() })
  const [session] = await Promise.all([user, features, loadLooks(tenantId)])
  return session
}

/** The stored token if it is this tenant's and still good, or has been made so. */
const usableToken = async (tenantId: number) => {
  const token = getIdToken()
  if (!token) return undefined
  if (token.tenantId && token.tenantId !== tenantId) return undefined
  if (!token.tenantId) setIdToken({ ...token, tenantId })
  // A refresh finds its sign-in method in the tenant's configuration, of which the phone may know enough. Where the phone's
  // clock is behind, the first request will need one.
  if (getRefreshTokenState() && !recallFeatureConfigurations(tenantId)) await loadFeatureConfigurations(tenantId)
  const hasExpired = token.exp && token.exp * 1000 < Date.now()
  return !hasExpired || (await handleTokenRefresh()) ? getIdToken() : undefined
}

const continueAsGuest = async (tenantId: number) => {
  setAnalyticsUser()
  const features = orOnceMore(() => loadFeatureConfigurations(tenantId)).catch(() => undefined)
  await Promise.all([features, loadLooks(tenantId)])
}

/** Forms are drawn in the tenant's design from the first moment. Without an answer they have the first design. */
const loadLooks = (tenantId: number) => loadAppConfig(tenantId).catch(() => undefined)

/** When an outage may be over, the user whom it has made a guest returns, wherever that guest is by now. */
export const bringUserBack = async () => {
  if (document.hidden || !(await wakeIdToken())) return
  // Whoever finds an app that was left alone for long needn't be its user. An enrolled finger is asked for in any case.
  if (!idleTimeLeft(idleLimit(store.getState())) && !isTouchIdEnabled()) return lock()
  const session = await restoreSession(store.getState().tenant.tenantId!)
  if (session?.userProfile.preferredLanguage) await changeLanguage(i18next, session.userProfile.preferredLanguage)
}

/**
 * In a browser, whoever signs in or out, or chooses another country, does so in every tab: none goes on showing the former
 * user, or asking the former country's backend.
 */
export const followOtherTabs = ({ key, newValue }: StorageEvent) => {
  // The last of what a choice writes.
  if (key === 'selectedTenantId' && newValue && Number(newValue) !== store.getState().tenant.tenantId)
    return reloadApp()
  // Also that of a user who is still being asked for.
  const own = getIdToken()?.sub
  const token = key === 'idToken' ? parseJson<StoredToken>(newValue) : undefined
  // A guest's tab would know no old password, and sign out who is choosing a new one: it follows once there is one.
  if (!own && isPasswordDue(store.getState(), token)) return
  const newcomer = token?.sub
  // Where the whole storage has been emptied, no key is named.
  const hasLeft = [null, 'role'].includes(key) && !newValue
  if (newcomer ? newcomer !== own : own && hasLeft) reloadApp()
}
