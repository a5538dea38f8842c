/*
 * Checks the entered password and then takes one of two ways, chosen by the path. Under
 * /link-account the password goes into the linkAccount slice and that path is opened with a new
 * state; on other paths the user is signed out behind a result screen that leads to /. While
 * linking, the step is also given a read that asks the backend whether the email has changed, and
 * a changed one leads through logout to the login page. Both sign-outs run becomeGuest afterwards.
 */
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { logout, signOut } from '#/auth/logout.ts'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { translateFieldDescriptions } from '#/components/forms/fields.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { imageHeader } from '#/components/page/headers.ts'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { useIsPassword } from '#/features/account/credentials/useIsPassword.ts'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useSession } from '#/store/session.ts'
import { linkAccount } from '#/store/slices/linkAccount.ts'
import { useAppDispatch } from '#/store/store.ts'

interface ConfirmPasswordConfig {
  formFields: FormFieldDescription[]
  passwordLabel: string
  passwordText: string
}

/** Asks for the password again: before linking accounts, and before an account is left. */
export function ConfirmPasswordScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  const { pathname } = useLocation()
  const backPath = useBackPath('/home')
  const isLinking = pathname.startsWith('/link-account')
  const {
    formFields = [],
    passwordLabel,
    passwordText,
  } = useFeatureConfig<ConfirmPasswordConfig>(FeatureName.ConfirmPassword)
  // The callbacks below keep the tenant id of their render, so becomeGuest can still load that
  // tenant's configurations if the session has changed by the time it runs.
  const [tenantId] = useSession()
  const isPassword = useIsPassword()
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const isShown = useIsShown()
  const { start, show } = useResultScreen()

  // A failed load is swallowed, so it can't keep the user from reaching the login page or the end
  // of the sign-out. Without a tenant id nothing is loaded.
  const becomeGuest = async () => {
    if (tenantId) await loadFeatureConfigurations(tenantId).catch(() => undefined)
  }
  const signInAnew = async () => {
    await becomeGuest()
    await navigate('/login', { replace: true, state: { errorName: 'EmailHasChanged' } })
  }

  // The backend links accounts by their address: a changed one must sign in anew.
  const address = useRead(
    isLinking &&
      (async () => {
        const { status } = await apiService.checkIsEmailChanged()
        // The read answers true in either case, and going to the login page is left to logout. If
        // the check itself rejects, the read rejects too and no logout begins.
        if (status) logout({ afterwards: signInAnew })
        return true
      }),
    pathname,
  )

  // Answers nothing, so save names no next page on this way: the path to go on to is handed to
  // start instead.
  const leave = () => {
    // Whoever has gone back meanwhile stays.
    if (!isShown.current) return
    start(signOut({ afterwards: becomeGuest }), {
      title: t('confirmPassword.titleMessage'),
      minTimeout: 3000,
      successTimeout: 0,
      next: { path: '/' },
    })
  }

  return show(
    <SettingsStep
      className="feature feature-confirm-password"
      header={imageHeader('confirm-password', { backPath })}
      title={passwordLabel && t(`confirmPassword.${passwordLabel}`)}
      text={passwordText && t(`confirmPassword.${passwordText}`)}
      from={isLinking ? address : undefined}
      fields={translateFieldDescriptions(formFields, t)}
      initialValues={{ password: '' }}
      save={async ({ password }, form) => {
        if (!(await isPassword(password))) {
          return form.setFieldError('password', t('confirmPassword.invalidPassword'))
        }
        if (!isLinking) return leave()
        // Stored before the way is answered, so the slice holds the password by the time
        // /link-account opens again. The navigation state carries just the back path.
        dispatch(linkAccount.actions.setPassword(password))
        return { path: '/link-account', replace: true, state: { backPath } }
      }}
      submitButton={{ buttonText: t('common:continue') }}
    />,
  )
}
