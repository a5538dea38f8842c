import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { isOutage } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { refreshB2cToken } from '#/api/b2cTokens.ts'
import { decodeJwt } from '#/api/decodeJwt.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { networkToast, refusalToast } from '#/api/toastRules.ts'
import type { B2cState } from '#/auth/authorizeAddress.ts'
import { decide } from '#/auth/decisions.ts'
import { leaveAtOnce } from '#/auth/logout.ts'
import { extractHashAndSearch, getDefaultPathname } from '#/auth/paths.ts'
import { takeCodeVerifier } from '#/auth/pkce.ts'
import { exchangeAuthCode, findB2cSettings, startProviderFlow } from '#/auth/providerSignIn.ts'
import { dropPage, isAnswerDue } from '#/auth/providerVisit.ts'
import { takeVerifiedReturn } from '#/auth/returnOfUser.ts'
import { setTokenUpdateUserStateString } from '#/auth/sessionSetUp.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { changeLanguage } from '#/i18n/setUp.ts'
import { decodeBase64 } from '#/lib/encoding.ts'
import { type B2cSettings, FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { B2cAction, type RefreshTokenState, type StoredToken } from '#/lib/records/token.ts'
import { hasInAppBrowser, isHiddenBrowserInSight } from '#/phone/inAppBrowser.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { isGuest } from '#/store/roles.ts'
import { readJson, removeStored } from '#/store/storage.ts'
import { store, useAppSelector } from '#/store/store.ts'
import { showErrorToast } from '#/store/toasts.ts'
import { clearRefreshTokenState, getIdToken } from '#/store/tokens.ts'

const wantsNewPassword = 'AADB2C90118'
const hasCancelled = 'AADB2C90091'

type ProviderTokens = Awaited<ReturnType<typeof exchangeAuthCode>>

const isReloaded = () =>
  performance.getEntriesByType('navigation').some((start) => (start as PerformanceNavigationTiming).type === 'reload')

const readState = (text?: string): Partial<B2cState> => {
  try {
    return text ? (JSON.parse(decodeBase64(text)) as B2cState) : {}
  } catch {
    return {}
  }
}

/** What the sign-up form has left for the first sign-in of that account, whichever way its user takes there. */
const consentsFor = (token: string) => {
  const consents = readJson<{ emailAddress: string }>('b2c_consent_data')
  const { emails, email = emails?.[0] } = decodeJwt(token)
  // Somebody else may have begun a sign-up here.
  const isOther = email && email.toLowerCase() !== consents?.emailAddress.toLowerCase()
  return isOther ? undefined : consents
}

/** Finishes what the provider returns with: a sign-in, a way back, an error. Once for each return. */
export const useProviderReturn = () => {
  const { i18n } = useTranslation()
  const { hash, search } = useLocation()
  const navigate = useNavigate()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)!
  const login = useFeatureConfig<LoginConfig>(FeatureName.Login)
  const settings = findB2cSettings(login)
  const isShown = useIsShown()
  /** Nobody wants to come back to a landing: whatever follows takes its place. Whoever has gone on is left where they are. */
  const leadOn = (path: string, state?: object) => isShown.current && navigate(path, { replace: true, state })

  const open = async (state: B2cState) => {
    const leave = () => void leadOn('/')
    await startProviderFlow({ login, tenantId, state, navigate: leadOn, onExit: leave })
    // The system's browser shows the page outside the app, and its answer comes by a link: nothing is waited for here.
    if (hasInAppBrowser() && settings?.useExternalBrowser) leave()
  }

  /** The user has left a page by its back link: back to where that flow began. */
  const goBack = ({ action, from, email, isEmailInputDisabled }: Partial<B2cState>) => {
    if (action === B2cAction.signUp) {
      return leadOn('/account/sign-up', { takeB2CConsentData: true, clear: true })
    }
    if (action === B2cAction.resetPassword && from === B2cAction.signIn) {
      return open({ action: B2cAction.signIn, email: email?.trim(), isEmailInputDisabled })
    }
    return leadOn(action === B2cAction.resetPassword ? '/account' : '/')
  }

  const takeError = (error: string, description: string, { email, isEmailInputDisabled }: Partial<B2cState>) => {
    if (description.startsWith(wantsNewPassword)) {
      const hint = description.split('login_hint: ')[1]
      return open({
        action: B2cAction.resetPassword,
        from: B2cAction.signIn,
        email: email?.trim() || hint?.trim(),
        isEmailInputDisabled,
      })
    }
    // Any link can bring an error: the app says only what its own sign-in returns with, which ends there.
    const isOurs = isAnswerDue()
    takeCodeVerifier()
    if (isOurs && !description.startsWith(hasCancelled)) {
      const message = description.split('\n')[0]!
      showErrorToast({ title: error, message })
      trackErrorTrace(error + message, 'AzureToken')
    }
    return leadOn('/')
  }

  const letIn = async (
    isAwaited: () => boolean,
    token: StoredToken,
    refreshToken?: RefreshTokenState,
    state?: object,
  ) => {
    try {
      await setTokenUpdateUserStateString(token, refreshToken, isAwaited)
      await loadFeatureConfigurations(tenantId, token.sub)
    } catch (error) {
      // A refusal ends what this sign-in has brought: the start page would send a user who is still signed in home.
      if (isAwaited() && !isOutage(error) && getIdToken() === token) await leaveAtOnce()
      throw error
    }
    await leadOn(getDefaultPathname(), state)
  }

  const signInWith = async (
    isAwaited: () => boolean,
    { idToken, refreshToken }: ProviderTokens,
    state: Partial<B2cState>,
  ) => {
    const { action, selectedLanguage: preferredLanguage = i18n.language } = state
    const consents = consentsFor(idToken.token)
    await apiService.idpLogin(idToken.token, { ...consents, preferredLanguage }, isAwaited)
    if (consents) removeStored('b2c_consent_data')
    // The stored one may be an earlier user's.
    if (!refreshToken) void clearRefreshTokenState()
    await letIn(isAwaited, idToken, refreshToken, { idp: action })
  }

  const signInAgain = async (isAwaited: () => boolean, method: B2cSettings) => {
    dropPage()
    await letIn(isAwaited, await refreshB2cToken(method, tenantId))
  }

  const finish = async (isAwaited: () => boolean) => {
    const { state: text, error, error_description = '', code, action } = extractHashAndSearch(hash, search)
    const state = readState(text)
    if (state.selectedLanguage) await changeLanguage(i18n, state.selectedLanguage)
    if (state.reason === 'goback') return goBack(state)
    if (error) return takeError(error, error_description, state)
    if (!settings) return leadOn('/')
    if (action === 'refresh-token') return takeVerifiedReturn() ? signInAgain(isAwaited, settings) : leadOn('/')
    // On a phone the landing waits behind the provider's page. Elsewhere nothing more will come.
    if (!code) return isHiddenBrowserInSight() ? undefined : leadOn('/')
    if (isAnswerDue()) {
      // A code that the provider refuses changes nothing for whoever is signed in.
      const tokens = await exchangeAuthCode(code, settings, tenantId, state.action ?? B2cAction.signIn)
      return signInWith(isAwaited, tokens, state)
    }
    // Any other code signs nobody in: it can be a stranger's. Whoever has just given their password for it learns that, and
    // nobody who has loaded the landing anew and is in already.
    if (isGuest() || !isReloaded()) showErrorToast(refusalToast)
    return leadOn('/')
  }

  useOnce(() => {
    const isAwaited = decide()
    finish(isAwaited).catch((error: unknown) => {
      trackErrorTrace(`Failed to apply token${JSON.stringify(error)}`, 'AzureToken')
      // Whoever has gone on needs no word, and the user of a deleted account is told on the start page.
      if (!isAwaited() || store.getState().auth.isAccountDeleted) return
      showErrorToast(isOutage(error) ? networkToast : refusalToast)
      void leadOn('/')
    })
  }, hash + search)
}
