import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { getB2CSettingsByAction, requestTokens } from '#/api/b2cTokens.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import { getTelemetry, Severity } from '#/api/reports/telemetry.ts'
import { networkToast } from '#/api/toastRules.ts'
import { type B2cState, getAuthorizeUrl, getRedirectUrl } from '#/auth/authorizeAddress.ts'
import { takeCodeVerifier } from '#/auth/pkce.ts'
import { dropPage, endVisit } from '#/auth/providerVisit.ts'
import type { B2cSettings, LoginConfig } from '#/lib/records/featureConfig.ts'
import { B2cAction } from '#/lib/records/token.ts'
import {
  closeHiddenBrowser,
  hasInAppBrowser,
  isHiddenBrowserInSight,
  openHiddenBrowser,
  openSystemBrowser,
  showHiddenBrowser,
} from '#/phone/inAppBrowser.ts'
import { noteUseOutside } from '#/store/activity.ts'
import { showErrorToast } from '#/store/toasts.ts'

const trace = (message: string) => getTelemetry()?.trackTrace({ message, severityLevel: Severity.Information })

/** An address without what it tells of the user and the sign-in. */
const bare = (address: string) => address.split(/[?#]/)[0]!

/** Since when a page has been ready, or on its way, that nobody has asked for yet. */
let readySince: number | undefined

/** After that, the provider may have forgotten the sign-in for which the page was made. */
const longestRest = 20 * 60_000

const isStale = () => readySince !== undefined && Date.now() - readySince > longestRest

interface ProviderPage {
  /** Gets the route by which the provider's answer enters the app. */
  navigate: (route: string) => unknown
  /** The user has closed the page, or it could not be had. */
  onExit?: () => void
}

/** Prepares a page of the identity provider out of sight, and leads its answer back into the app. */
export const b2cNavigation = async (settings: B2cSettings, address: string, { navigate, onExit }: ProviderPage) => {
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
    // Nobody has signed in there: it is an error, which concerns nobody yet.
    if (readySince !== undefined) return dropPage()
    const { pathname, hash } = new URL(reached)
    await closeHiddenBrowser()
    navigate(`${pathname}?${hash.slice(1)}`)
  }
  await openHiddenBrowser(address, {
    onAddress: (reached) => void onAddress(reached),
    onUse: noteUseOutside,
    onExit: () => {
      takeCodeVerifier()
      onExit?.()
      endVisit()
    },
  })
}

export const findB2cSettings = ({ authMethods }: LoginConfig = {}) => authMethods?.find(({ type }) => type === 'b2c')

interface ProviderFlow extends ProviderPage {
  login: LoginConfig
  tenantId: number
  state: B2cState
}

const prepareProviderFlow = async ({ login, tenantId, state, ...page }: ProviderFlow) => {
  const settings = findB2cSettings(login)
  await b2cNavigation(settings!, await getAuthorizeUrl(settings, tenantId, state), page)
}

/** Answers whether the user has the provider's page before them now. Says so where it can't be had. */
const show = (preparing: Promise<unknown>, { onExit }: ProviderPage) => {
  readySince = undefined
  return preparing.then(showHiddenBrowser).catch((error: unknown) => {
    trackErrorTrace(`The provider's page can't be shown: ${String(error)}`, 'AuthHelper')
    showErrorToast(networkToast)
    onExit?.()
    return false
  })
}

/** Leads the user through one of the provider's flows. */
export const startProviderFlow = (flow: ProviderFlow) => show(prepareProviderFlow(flow), flow)

type SignIn = Omit<ProviderFlow, 'state'>

/** Has the sign-in page ready before the user asks for it. */
export const prepareB2cSignIn = (flow: SignIn) => {
  trackEvent(AnalyticsCategory.login, AnalyticsAction.homeAzureLogin)
  readySince = Date.now()
  return prepareProviderFlow({ ...flow, state: { action: B2cAction.signIn } })
}

/** The sign-in of start page, menu and guest screens: on the page that lies ready, if there is a fresh one. */
export const startB2cSignIn = (flow: SignIn) =>
  show(isHiddenBrowserInSight() === undefined || isStale() ? prepareB2cSignIn(flow) : Promise.resolve(), flow)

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
