import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { getB2CSettingsByAction, requestTokens } from '#/api/b2cTokens.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import { getTelemetry, Severity } from '#/api/reports/telemetry.ts'
import { type B2cState, getAuthorizeUrl, getRedirectUrl } from '#/auth/authorizeAddress.ts'
import { takeCodeVerifier } from '#/auth/pkce.ts'
import type { B2cSettings, LoginConfig } from '#/lib/records/featureConfig.ts'
import { B2cAction } from '#/lib/records/token.ts'
import { closeHiddenBrowser, hasInAppBrowser, openHiddenBrowser, openSystemBrowser } from '#/phone/inAppBrowser.ts'

const trace = (message: string) => getTelemetry()?.trackTrace({ message, severityLevel: Severity.Information })

/** An address without what it tells of the user and the sign-in. */
const bare = (address: string) => address.split(/[?#]/)[0]!

interface ProviderPage {
  /** Shows the page as soon as it has loaded; else a caller shows it. */
  showWhenLoaded?: boolean
  /** Gets the route by which the provider's answer enters the app. */
  navigate: (route: string) => unknown
  /** The user has closed the page. */
  onExit?: () => void
}

/** Opens a page of the identity provider, and leads its answer back into the app. */
export const b2cNavigation = async (settings: B2cSettings, address: string, page: ProviderPage) => {
  if (!hasInAppBrowser()) return window.location.assign(address)
  if (settings.useExternalBrowser) {
    trace(`Opening ${bare(address)} in system browser`)
    return openSystemBrowser(address)
  }
  trace(`Opening ${bare(address)} in InAppBrowser`)
  const redirect = getRedirectUrl()
  let hasReturned = false
  const onAddress = async (reached: string) => {
    if (!reached.startsWith(redirect)) return trace(`InAppBrowser opened ${bare(reached)}`)
    if (hasReturned) return
    hasReturned = true
    const { pathname, hash } = new URL(reached)
    await closeHiddenBrowser()
    page.navigate(`${pathname}?${hash.slice(1)}`)
  }
  await openHiddenBrowser(address, {
    showWhenLoaded: page.showWhenLoaded,
    onAddress: (reached) => void onAddress(reached),
    onExit: page.onExit,
  })
}

export const findB2cSettings = ({ authMethods }: LoginConfig = {}) => authMethods?.find(({ type }) => type === 'b2c')

interface ProviderFlow extends ProviderPage {
  login: LoginConfig
  tenantId: number
  state: B2cState
}

/** Starts one of the provider's user flows. */
export const startProviderFlow = async ({ login, tenantId, state, ...page }: ProviderFlow) => {
  const settings = findB2cSettings(login)
  const address = await getAuthorizeUrl(settings, tenantId, state)
  await b2cNavigation(settings!, address, page)
}

/** The sign-in of start page, menu and guest screens. */
export const startB2cSignIn = (flow: Omit<ProviderFlow, 'state'>) => {
  trackEvent(AnalyticsCategory.login, AnalyticsAction.homeAzureLogin)
  return startProviderFlow({ ...flow, state: { action: B2cAction.signIn } })
}

/** Exchanges the code of a redirect, once. */
export const exchangeAuthCode = (code: string, settings: B2cSettings, tenantId: number, action: B2cAction) => {
  const verifier = takeCodeVerifier()
  if (!verifier) {
    const message = 'Failed to apply token, empty code_verifier.'
    trackErrorTrace(message, 'AuthHelper')
    throw new Error(message)
  }
  const flow = getB2CSettingsByAction(settings, action)
  const parameters = {
    grant_type: 'authorization_code',
    client_id: flow.clientId,
    redirect_uri: getRedirectUrl(),
    code,
    code_verifier: verifier,
  }
  return requestTokens(flow, parameters, tenantId, action)
}
