import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { decide } from '#/auth/decisions.ts'
import { errorToText } from '#/auth/loginErrors.ts'
import { login, loginNam } from '#/auth/ownSignIn.ts'
import { getDefaultPathname } from '#/auth/paths.ts'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import type { Way } from '#/components/forms/formEngine.ts'
import { useFormState, useIsSending, useVisitForm } from '#/components/forms/visitForm.ts'
import { isSignedIn } from '#/components/guards.tsx'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { changeLanguage } from '#/i18n/setUp.ts'
import { type ComponentMappingConfig, FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { closedGate } from '#/store/gate.ts'
import { shared } from '#/store/slices/shared.ts'
import { getStoredEmailAddress, isTouchIdEnabled, setStoredEmailAddress } from '#/store/storage.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'

/** What other screens hand over. */
interface LoginState {
  errorName?: string
  prefillEmail?: string
  redirectedFromSignUp?: boolean
}

const track = (action: string, label?: string) => trackEvent(AnalyticsCategory.login, action, label)

/** What the backend has refused beyond the single fields: the sign-in, or an address that isn't confirmed yet. */
const [refusal, unconfirmed] = ['signIn', 'unconfirmed']

/** Signs in by the tenant's variant, and leads on from there. */
export const useLogin = () => {
  const { t, i18n } = useTranslation(['login', 'account-creation'])
  const { errorName, prefillEmail = '', redirectedFromSignUp } = (useLocation().state ?? {}) as LoginState
  const mapping = useFeatureConfig<ComponentMappingConfig>(FeatureName.ComponentMapping)
  const asksForConfirmation = mapping.login === 'login-ca'
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const isShown = useIsShown()
  const { engine } = useVisitForm()
  const refusals = useFormState((form) => form.refusals)
  const isSending = useIsSending()
  const isIn = useAppSelector((state) => Boolean(isSignedIn(state)))

  const refuse = (error: unknown, values: FormValues) => {
    const { message, response } = error as { message: string; response?: { data?: { email?: string } } }
    track(AnalyticsAction.validationKo, message)
    if (!response) return engine.setFieldError(refusal, errorToText(t, message))
    // Only the refusal of an unconfirmed address carries the backend's reply.
    engine.setFieldError(unconfirmed, response.data?.email ?? (values.emailAddress as string))
  }

  const submit = async (values: FormValues): Promise<Way | void> => {
    const { emailAddress, password } = values as { emailAddress: string; password: string }
    track(AnalyticsAction.loginSignin)
    engine.setFieldError(refusal, '')
    const isAwaited = decide()
    try {
      const signIn = asksForConfirmation ? loginNam : login
      const { user, userProfile } = await signIn(emailAddress, password, isAwaited)
      // The phone finds the key of an enrolled finger by the address as it was written then.
      if (!isTouchIdEnabled() || !getStoredEmailAddress()) setStoredEmailAddress(emailAddress)
      const gate = closedGate(store.getState())
      if (gate) return { path: gate, replace: true, state: { password } }
      if (userProfile.preferredLanguage) await changeLanguage(i18n, userProfile.preferredLanguage)
      track(AnalyticsAction.validationOk)
      // By now the user may be out again.
      if (isAwaited()) await loadFeatureConfigurations(user.tenantId, user.id).catch(() => undefined)
      if (isAwaited()) return wayOn()
    } catch (error) {
      if (isAwaited()) refuse(error, values)
    }
  }

  /** A guest who was about to apply for a job goes on with it. */
  const wayOn = () => {
    const { redirectTo } = store.getState().shared
    if (redirectTo) dispatch(shared.actions.wipeOut())
    return { path: redirectTo ?? getDefaultPathname(), replace: true }
  }

  // Whoever has been signed in meanwhile, by another visit of the form or in another way, needs none.
  const isNeedless = isIn && !isSending
  useOnce(() => {
    if (!isNeedless || !isShown.current) return
    const { path, replace } = wayOn()
    void navigate(path, { replace })
  }, isNeedless)

  return {
    initialValues: { emailAddress: prefillEmail, password: '' },
    errorText: refusals[refusal] ?? (errorName && errorToText(t, errorName)),
    submit,
    /** The address whose confirmation is missing. */
    unconfirmed: refusals[unconfirmed],
    returnToForm: () => engine.setFieldError(unconfirmed),
    isAlreadyRegistered: asksForConfirmation && redirectedFromSignUp,
  }
}
