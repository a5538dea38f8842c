import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { logout } from '#/auth/logout.ts'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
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
  const { pathname, state } = useLocation()
  const { backPath = '/home' } = (state ?? {}) as { backPath?: string }
  const isLinking = pathname.startsWith('/link-account')
  const {
    formFields = [],
    passwordLabel,
    passwordText,
  } = useFeatureConfig<ConfirmPasswordConfig>(FeatureName.ConfirmPassword)
  const [tenantId] = useSession()
  const asUser = useAsUser()
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { start, show } = useResultScreen()
  const [isReady, setReady] = useState(!isLinking)
  const [isRefused, setRefused] = useState(false)

  const signOut = (afterwards?: () => unknown) =>
    logout({
      afterwards: async () => {
        if (tenantId) await loadFeatureConfigurations(tenantId).catch(() => undefined)
        await afterwards?.()
      },
    })

  // The backend links accounts by their address: a changed one must sign in anew.
  useLoad(async () => {
    if (!isLinking) return
    const { status } = (await apiService.checkIsEmailChanged()) as { status?: boolean }
    if (status) signOut(() => navigate('/login', { replace: true, state: { errorName: 'EmailHasChanged' } }))
    setReady(true)
  })

  const submit = async ({ password }: FormValues) => {
    const isValid = await asUser((_tenantId, userId) =>
      apiService.authConfirmPassword(userId, password as string),
    ).then(
      (reply) => (reply as { passwordValid?: boolean }).passwordValid,
      () => false,
    )
    if (!isValid) return setRefused(true)
    if (isLinking) {
      dispatch(linkAccount.actions.setPassword(password as string))
      return void navigate('/link-account', { replace: true, state: { backPath } })
    }
    start(Promise.resolve(), {
      title: t('confirmPassword.titleMessage'),
      minTimeout: 3000,
      successTimeout: 0,
      next: { path: '/' },
    })
    signOut()
  }

  return show(
    <PageLayout
      className="feature feature-confirm-password"
      header={{
        headerId: 'confirm-password',
        screenName: 'confirm-password',
        headerBackground: 'image',
        level: 'L2',
        backBtn: true,
        backPath,
      }}
    >
      {isReady && (
        <>
          {isRefused && (
            <AppTypography
              variant="caption"
              component="p"
              align="center"
              role="alert"
              sx={{ color: 'error.dark', paddingTop: '1rem' }}
            >
              {t('confirmPassword.invalidPassword')}
            </AppTypography>
          )}
          <Box sx={{ padding: '1.5rem 0' }}>
            <ShadedBox
              title={passwordLabel && t(`confirmPassword.${passwordLabel}`)}
              text={passwordText && t(`confirmPassword.${passwordText}`)}
            />
          </Box>
          <FormBuilder
            fields={translateFieldDescriptions(formFields, t)}
            initialValues={{ password: '' }}
            onSubmit={submit}
            buttonOuterGridClassName="buttonWrapper"
            submitButton={{ buttonText: t('common:continue') }}
          />
        </>
      )}
    </PageLayout>,
  )
}
