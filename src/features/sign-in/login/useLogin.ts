import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { errorToText } from '#/auth/loginErrors.ts'
import { login, loginNam } from '#/auth/ownSignIn.ts'
import { getDefaultPathname } from '#/auth/paths.ts'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { changeLanguage } from '#/i18n/setUp.ts'
import { type ComponentMappingConfig, FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { closedGate } from '#/store/gate.ts'
import { shared } from '#/store/slices/shared.ts'
import { setStoredEmailAddress } from '#/store/storage.ts'
import { store, useAppDispatch } from '#/store/store.ts'

/** What other screens hand over. */
interface LoginState {
  errorName?: string
  prefillEmail?: string
  redirectedFromSignUp?: boolean
}

const track = (action: string, label?: string) => trackEvent(AnalyticsCategory.login, action, label)

/** Signs in by the tenant's variant, and leads on from there. */
export const useLogin = () => {
  const { t, i18n } = useTranslation(['login', 'account-creation'])
  const { errorName, prefillEmail = '', redirectedFromSignUp } = (useLocation().state ?? {}) as LoginState
  const mapping = useFeatureConfig<ComponentMappingConfig>(FeatureName.ComponentMapping)
  const asksForConfirmation = mapping.login === 'login-ca'
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const isShown = useIsShown()
  const [errorText, setErrorText] = useState(errorName && errorToText(t, errorName))
  const [unconfirmed, setUnconfirmed] = useState<string>()
  const [initialValues, setInitialValues] = useState<FormValues>({ emailAddress: prefillEmail, password: '' })

  const refuse = (error: unknown, values: FormValues) => {
    const { message, response } = error as { message: string; response?: { data?: { email?: string } } }
    track(AnalyticsAction.validationKo, message)
    if (!response) return setErrorText(errorToText(t, message))
    // Only the refusal of an unconfirmed address carries the backend's reply.
    setInitialValues(values)
    setUnconfirmed(response.data?.email ?? (values.emailAddress as string))
  }

  const submit = async (values: FormValues) => {
    const { emailAddress, password } = values as { emailAddress: string; password: string }
    track(AnalyticsAction.loginSignin)
    setErrorText(undefined)
    try {
      const { user, userProfile } = await (asksForConfirmation ? loginNam : login)(emailAddress, password)
      const gate = closedGate(store.getState())
      if (gate) return void navigate(gate, { replace: true, state: { password } })
      if (userProfile.preferredLanguage) await changeLanguage(i18n, userProfile.preferredLanguage)
      setStoredEmailAddress(emailAddress)
      track(AnalyticsAction.validationOk)
      await loadFeatureConfigurations(user.tenantId, user.id).catch(() => undefined)
      await leave()
    } catch (error) {
      refuse(error, values)
    }
  }

  /** A guest who was about to apply for a job goes on with it, and whoever has left the form for another page with that. */
  const leave = () => {
    const { redirectTo } = store.getState().shared
    if (redirectTo) dispatch(shared.actions.wipeOut())
    const next = redirectTo ?? getDefaultPathname()
    return isShown.current && navigate(next, { replace: true })
  }

  return {
    initialValues,
    errorText,
    submit,
    /** The address whose confirmation is missing. */
    unconfirmed,
    returnToForm: () => setUnconfirmed(undefined),
    isAlreadyRegistered: asksForConfirmation && redirectedFromSignUp,
  }
}
