import i18next from 'i18next'
import { statusOf } from '#/api/apiError.ts'
import { initAnalytics, setAnalyticsUser, trackPageView } from '#/api/reports/analytics.ts'
import { installErrorHandler } from '#/api/reports/errorReporting.ts'
import { loadAppConfig } from '#/api/loadAppConfig.ts'
import {
  loadFeatureConfigurations,
  loadMissingFeatureConfigurations,
  recallFeatureConfigurations,
} from '#/api/loadFeatureConfigurations.ts'
import { initTelemetry } from '#/api/reports/telemetry.ts'
import { handleTokenRefresh } from '#/api/tokenRefresh.ts'
import { followBackKey } from '#/app/backKey.ts'
import { addTenantToHead } from '#/app/head.ts'
import { openLink, openMessage } from '#/app/incoming.ts'
import { keepFieldsAboveKeyboard } from '#/app/keyboardSpace.ts'
import { registerServiceWorker } from '#/app/serviceWorker.ts'
import { checkForceUpdate } from '#/app/updates/forceUpdate.ts'
import { startUpdates } from '#/app/updates/overTheAir.ts'
import { lock } from '#/auth/lock.ts'
import { loadUserState } from '#/auth/sessionSetUp.ts'
import { changeLanguage, getRememberedLanguage, initI18n } from '#/i18n/setUp.ts'
import { reloadApp } from '#/lib/addresses.ts'
import { parseJson } from '#/lib/json.ts'
import { loadBundle } from '#/lib/loadBundle.ts'
import type { StoredToken } from '#/lib/records/token.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { onLink } from '#/phone/links.ts'
import { confirmVersion } from '#/phone/liveUpdate.ts'
import { onPushMessage } from '#/phone/push.ts'
import { beginStart, endStart } from '#/phone/silence.ts'
import { extendUnderStatusBar } from '#/phone/statusBar.ts'
import { idleLimit, idleTimeLeft, noteActivity } from '#/store/activity.ts'
import { isUserKnown } from '#/store/gate.ts'
import { closeSession } from '#/store/session.ts'
import { tenant } from '#/store/slices/tenant.ts'
import {
  isTouchIdEnabled,
  setSelectedTenantId,
  setStoredTenantAlias,
  setStoredTenantId,
  takeText,
} from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { showKeptToast, showSuccessToast } from '#/store/toasts.ts'
import { getIdToken, getRefreshTokenState, loadTokens, setIdToken, wakeIdToken } from '#/store/tokens.ts'
import { type ResolvedTenant, resolveTenant } from '#/tenant/resolvedTenant.ts'
import { loadStyleSheet } from '#/tenant/styleSheets.ts'
import { brandThemeOf } from '#/tenant/themes/documents.ts'

/** Starts the app: fixes the tenant, restores the session, sets the texts up, then draws the first screen. */
export const startUp = async () => {
  // The code that draws arrives while phone and backend are asked.
  const screens = loadBundle(() => import('#/app/draw.tsx'))
  // Without it nothing can be drawn, and the page says so by itself.
  screens.catch(() => document.dispatchEvent(new Event('app-failed')))
  // The phone gives a new version little time to prove itself: a slow backend must not use it up.
  confirmVersion(async () => (await screens).tryToDraw()).catch(logged('Confirming the version failed'))
  beginStart()
  try {
    // Before the tenant is stored: tokens without one are left over from an installation that is gone.
    const tokens = loadTokens().catch(logged('Reading the stored session failed'))
    const current = resolveTenant()
    wearBrand(current)
    tellOfDeletedAccount()
    showKeptToast()
    listenToPhone()
    await tokens
    await loadInitialData(current)
    void startUpdates()
    await extendUnderStatusBar().catch(logged('Extending under the status bar failed'))
    await (await screens).drawApp()
    endStart()
    await checkForceUpdate(current.tenantId)
  } catch (error) {
    console.error('The app could not start', error)
    await initI18n('en-US', {}).catch(logged('Error setting up localization'))
    screens.then(({ drawErrorPage }) => drawErrorPage(), logged('Drawing the error page failed'))
    endStart()
  }
}

const logged = (text: string) => (error: unknown) => console.error(text, error)

/** Remembers the tenant and dresses the page for it. Analytics read the stored tenant. */
const wearBrand = ({ tenantId, tenantAlias, tenantName, isDefault }: ResolvedTenant) => {
  setSelectedTenantId(isDefault ? '' : tenantId)
  setStoredTenantId(tenantId)
  setStoredTenantAlias(tenantAlias)
  initAnalytics()
  initTelemetry()
  installErrorHandler()
  store.dispatch(tenant.actions.setTenant({ tenantId, tenantAlias, tenantName }))
  store.dispatch(tenant.actions.setAppConfigTheme({ theme: { fonts: brandThemeOf(tenantId).fonts } }))
  void loadStyleSheet(tenantId)
  addTenantToHead(tenantId)
}

/** The message was stored just before the app restarted, already translated. */
const tellOfDeletedAccount = () => {
  const title = takeText('hasAccountDeletedMessage')
  if (title) showSuccessToast({ title })
}

const listenToPhone = () => {
  onPushMessage(openMessage).catch(logged('[onMessageReceived] Error: '))
  onLink(openLink).catch(logged('Listening to links failed'))
  followBackKey().catch(logged('Listening to the back key failed'))
  keepFieldsAboveKeyboard().catch(logged('Listening to the keyboard failed'))
  window.addEventListener('online', () => void loadMissingFeatureConfigurations())
  for (const event of ['online', 'visibilitychange']) window.addEventListener(event, () => void bringUserBack())
  window.addEventListener('storage', followOtherTabs)
  // Whoever opens the app is there.
  noteActivity()
}

/**
 * In a browser, whoever signs out, or in as somebody else, does so in every tab: none goes on showing the former user. Those
 * that have locked open together, too.
 */
const followOtherTabs = ({ key, newValue }: StorageEvent) => {
  const { userId } = store.getState().auth
  const newUserId = key === 'idToken' && parseJson<StoredToken>(newValue)?.sub
  const isOutdated = userId ? !isUserKnown() || (newUserId && newUserId !== userId) : newUserId && isLocked()
  if (isOutdated) reloadApp()
}

/** The session has ended after idle time, which leaves the role. */
const isLocked = () => isUserKnown() && !getIdToken()

/** Whatever fails on the way, the app starts: as a guest, and with texts. */
const loadInitialData = async ({ tenantId }: ResolvedTenant) => {
  const session = await restoreSession(tenantId)
  const { localization, fetchFeatureConfigurationsStatus: status } = store.getState().featureConfiguration
  // Whom an outage keeps out reads on in their language.
  const ownLanguage =
    session?.userProfile.preferredLanguage || (status === RequestStatus.error && getRememberedLanguage())
  const language = ownLanguage || localization?.fallbackLng || 'en-US'
  await initI18n(language, localization ?? {}).catch(logged('Error setting up localization'))
  trackPageView()
  registerServiceWorker()
}

const refusals = [401, 403, 404]

/** Signs the user of the stored token in again. One that the backend refuses goes, any other failure may pass. */
const restoreSession = async (tenantId: number) => {
  const known = getIdToken()?.sub
  try {
    const token = await usableToken(tenantId)
    if (token) {
      const features = loadFeatureConfigurations(tenantId, token.sub)
      const user = loadUserState({ isLocked: isTouchIdEnabled() })
      const [session] = await Promise.all([user, features, loadLooks(tenantId)])
      return session
    }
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

/** When an outage may be over, the user whom it has made a guest returns, wherever that guest is by now. */
const bringUserBack = async () => {
  if (document.hidden || !wakeIdToken()) return
  // Whoever finds an app that was left alone for long needn't be its user. An enrolled finger is asked for in any case.
  if (!idleTimeLeft(idleLimit(store.getState())) && !isTouchIdEnabled()) return lock()
  const session = await restoreSession(store.getState().tenant.tenantId!)
  if (session?.userProfile.preferredLanguage) await changeLanguage(i18next, session.userProfile.preferredLanguage)
}

/** The stored token if it is this tenant's and still good, or can be made so by the first request that needs it. */
const usableToken = async (tenantId: number) => {
  const token = getIdToken()
  if (!token) return undefined
  if (token.tenantId && token.tenantId !== tenantId) return undefined
  if (!token.tenantId) setIdToken({ ...token, tenantId })
  if (token.exp && token.exp * 1000 < Date.now()) {
    if (!getRefreshTokenState()) return undefined
    // The refresh finds its sign-in method in the tenant's configuration, of which the phone may know enough.
    const isRefreshed = recallFeatureConfigurations(tenantId) && (await handleTokenRefresh())
    if (!isRefreshed) await loadFeatureConfigurations(tenantId)
  }
  return token
}

/** Nobody can sign in without the configuration: one that fails to come is asked for once more. */
const continueAsGuest = async (tenantId: number) => {
  setAnalyticsUser()
  const features = loadFeatureConfigurations(tenantId).catch(loadMissingFeatureConfigurations)
  await Promise.all([features, loadLooks(tenantId)])
}

/** Forms are drawn in the tenant's design from the first moment. Without an answer they have the first design. */
const loadLooks = (tenantId: number) => loadAppConfig(tenantId).catch(() => undefined)
