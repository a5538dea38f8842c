import { initAnalytics, trackPageView } from '#/api/reports/analytics.ts'
import { installErrorHandler } from '#/api/reports/errorReporting.ts'
import { loadMissingFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { initTelemetry } from '#/api/reports/telemetry.ts'
import { followBackKey } from '#/app/backKey.ts'
import { addTenantToHead } from '#/app/head.ts'
import { openLink, openMessage } from '#/app/incoming.ts'
import { keepFieldsAboveKeyboard } from '#/app/keyboardSpace.ts'
import { bringUserBack, followOtherTabs, restoreSession } from '#/app/restoreSession.ts'
import { registerServiceWorker } from '#/app/serviceWorker.ts'
import { checkForceUpdate } from '#/app/updates/forceUpdate.ts'
import { startUpdates } from '#/app/updates/overTheAir.ts'
import { getRememberedLanguage, initI18n } from '#/i18n/setUp.ts'
import { loadBundle } from '#/lib/loadBundle.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { onLink } from '#/phone/links.ts'
import { confirmVersion } from '#/phone/liveUpdate.ts'
import { onPushMessage } from '#/phone/push.ts'
import { beginStart, endStart } from '#/phone/silence.ts'
import { extendUnderStatusBar } from '#/phone/statusBar.ts'
import { noteActivity } from '#/store/activity.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { setSelectedTenantId, setStoredTenantAlias, setStoredTenantId, takeText } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { showKeptToast, showSuccessToast } from '#/store/toasts.ts'
import { loadTokens } from '#/store/tokens.ts'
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
  const confirmed = confirmVersion(async () => (await screens).tryToDraw()).catch(
    logged('Confirming the version failed'),
  )
  beginStart()
  try {
    // Before the tenant is stored: tokens without one are left over from an installation that is gone.
    const tokens = loadTokens().catch(logged('Reading the stored session failed'))
    const current = resolveTenant(window.location.hash)
    wearBrand(current)
    tellOfDeletedAccount()
    showKeptToast()
    listenToPhone()
    await tokens
    await loadInitialData(current)
    // Only then does the phone know of an update that has failed.
    void confirmed.then(startUpdates)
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
