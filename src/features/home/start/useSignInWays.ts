import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { decide } from '#/auth/decisions.ts'
import { leaveAtOnce } from '#/auth/logout.ts'
import { findB2cSettings, prepareB2cSignIn, startB2cSignIn } from '#/auth/providerSignIn.ts'
import { landingRoute } from '#/auth/providerVisit.ts'
import { markVerifiedReturn } from '#/auth/returnOfUser.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { noteTap } from '#/lib/lastTap.ts'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { availableMethod, BiometricMethod, confirmOwner, haveBiometricsChanged } from '#/phone/biometrics.ts'
import { hasInAppBrowser } from '#/phone/inAppBrowser.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { setRedirect } from '#/store/redirect.ts'
import { isUserKnown } from '#/store/gate.ts'
import { useSession } from '#/store/session.ts'
import { hasEnrolledBiometrics, writeText } from '#/store/storage.ts'
import { getIdToken, getRefreshTokenState } from '#/store/tokens.ts'
import { useAppDispatch } from '#/store/store.ts'

/** The ways from the start page into the app. `redirectTo` is the job that a guest was about to apply for. */
export const useSignInWays = (redirectTo: string | null) => {
  const { t, i18n } = useTranslation('home')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const [tenantId, userId] = useSession()
  const login = useFeatureConfig<LoginConfig>(FeatureName.Login)
  const { isIdpEnabled, isBiometricEnabled } = login
  const [method, setMethod] = useState<BiometricMethod>(BiometricMethod.NONE)

  /** Behind the provider's page, the landing takes the place of the start page until the user is back. */
  const waitInPlace = (route: string) => navigate(route, { replace: true })

  const flow = { login, tenantId: tenantId!, navigate: waitInPlace, onExit: () => void waitInPlace('/') }

  /** While this phone still holds the refresh token of the tenant's last user, they may return by finger or face. */
  const kept = getRefreshTokenState()
  const isOfTenant = kept && [undefined, tenantId].includes(kept.tenantId)
  const mayReturn = Boolean(isIdpEnabled && isBiometricEnabled && isOfTenant)
  const findMethod = async () => {
    // One that was added since the user has enrolled opens nothing here either.
    const isRefused = hasEnrolledBiometrics() && (await haveBiometricsChanged())
    const found = isRefused ? BiometricMethod.NONE : await availableMethod()
    setMethod(found)
    return found
  }
  useLoad(async () => mayReturn && findMethod(), `${userId} ${mayReturn}`)

  // The provider's page is ready before the user asks for it, in the language that they have picked last.
  const [language, setLanguage] = useState(i18n.language)
  useEffect(() => {
    i18n.on('languageChanging', setLanguage)
    return () => i18n.off('languageChanging', setLanguage)
  }, [i18n])
  useOnce(() => {
    if (!isIdpEnabled || !hasInAppBrowser() || findB2cSettings(login)?.useExternalBrowser) return
    // Whoever asks for a page that could not be had is told then.
    prepareB2cSignIn(flow).catch(() => undefined)
  }, `${isIdpEnabled} ${language}`)

  return {
    signIn: async () => {
      noteTap()
      if (!isIdpEnabled) {
        trackEvent(AnalyticsCategory.login, AnalyticsAction.homeLogin)
        return navigate('/login')
      }
      if (redirectTo) writeText('applyForJob', redirectTo)
      if (!(await startB2cSignIn(flow))) return
      setRedirect(dispatch, null, null)
      await waitInPlace(landingRoute)
    },

    biometricMethod: mayReturn ? method : BiometricMethod.NONE,

    signInByBiometrics: async () => {
      const texts = { title: t('home.idpBiometricTitle'), description: t('home.idpBiometricDescription') }
      if ((await findMethod()) === BiometricMethod.NONE || !(await confirmOwner(texts))) return
      trackEvent(AnalyticsCategory.login, AnalyticsAction.homeAzureLogin)
      markVerifiedReturn()
      await waitInPlace(`${landingRoute}?action=refresh-token`)
    },

    createAccount: () => {
      if (redirectTo && isIdpEnabled) writeText('applyForJob', redirectTo)
      trackEvent(AnalyticsCategory.signup, AnalyticsAction.homeSignup)
      return navigate('/account/sign-up', { state: { backPath: '/', clear: true } })
    },

    continueAsGuest: async () => {
      trackEvent(AnalyticsCategory.navigation, AnalyticsAction.homeSkip)
      const mayLeadOn = noteTap()
      decide()
      // An outage can have left a sign-in half-way.
      if (isUserKnown() || getIdToken()) await leaveAtOnce()
      // The provider's page can take its time after a tap on "Sign in".
      if (mayLeadOn()) await navigate('/home')
    },
  }
}
