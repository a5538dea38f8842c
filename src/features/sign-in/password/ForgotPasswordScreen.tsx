/*
 * Asks for an address, has the backend e-mail a reset link, and follows that request on a result
 * screen. The form calls send, which passes the running request to start along with the texts and
 * the EmailSent content; show receives the form page to render. The address is also kept in the
 * auth slice, where ResetPasswordScreen reads it to prefill the login.
 */
import Refresh from '@mui/icons-material/Refresh'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { auth } from '#/store/slices/auth.ts'
import { useAppDispatch } from '#/store/store.ts'
import { showErrorToast } from '#/store/toasts.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const { aEnterEmail, aResetPassword } = PageLocators.forgotPasswordPageLocators
const { aSuccessMsgForgotPassword, aBackToLoginButton, aResendEmailButton } =
  PageLocators.forgotPasswordSuccessPageLocators

/** Has the backend e-mail a link to a new password. */
export function ForgotPasswordScreen() {
  const { t, i18n } = useTranslation('login')
  // Only the initial value is used, so the language of the first render holds for each e-mail
  // requested here, a resent one included, even if the app's language changes meanwhile.
  const [language] = useState(i18n.language)
  const { start, show } = useResultScreen()
  const dispatch = useAppDispatch()

  // Allows one resend per submitted form: the first call gives EmailSent a handler that calls
  // send(email, true), and that second call passes undefined, which removes the button.
  const send = (email: string, isResent = false) => {
    // Stored before the request starts, so the address is kept whatever the outcome.
    dispatch(auth.actions.setForgetfulAddress(email))
    start(apiService.authForgotPassword(email, language), {
      title: t('forgot-password.processing'),
      successText: t('forgot-password.emailHasBeenSent'),
      errorText: t('forgot-password.failed'),
      onError: () => showErrorToast({ title: 'Error', message: 'Send email has failed' }),
      children: <EmailSent onResend={isResent ? undefined : () => send(email, true)} />,
    })
  }

  // onSubmit passes on the address alone, so isResent keeps its default of false and a newly
  // submitted form offers the resend again.
  return show(
    <PageLayout header={imageHeader('forgot-password', { backPath: '/login' })}>
      <Column>
        <AppTypography variant="h4">{t('forgot-password.text')}</AppTypography>
        <FormBuilder
          fields={[
            {
              name: 'email',
              id: aEnterEmail,
              label: t('forgot-password.email'),
              inputType: 'email',
              autoComplete: 'username',
              validationType: 'string',
              validations: [{ type: 'required' }, { type: 'email' }],
            },
          ]}
          initialValues={{ email: '' }}
          onSubmit={({ email }) => send(email as string)}
          buttonOuterGridClassName="fixed-button"
          submitButton={{ id: aResetPassword, buttonText: t('forgot-password.resetPassword') }}
        />
      </Column>
    </PageLayout>,
  )
}

/**
 * The presence of onResend decides the content: with it come the icon, the instructions and the
 * resend button; without it only the way back to the login remains.
 */
function EmailSent({ onResend }: { onResend?: () => void }) {
  const { t } = useTranslation('login')
  const { textColor, buttonVariant, buttonColor } = useBrandTheme().designSystem.organisms.promiseRequestScreen
  // The theme's values are cast to one literal each to satisfy the types of Button. The casts
  // change nothing at run time, so the theme's own variant and colour still apply.
  const look = { variant: buttonVariant as 'contained', color: buttonColor as 'secondary', size: 'large' } as const
  return (
    <>
      {onResend && (
        <>
          <Box sx={{ alignSelf: 'center' }}>
            <TenantIcon tenantVectorName={IconKey.AllDone} styleProps={{ fillColor: '' }} />
          </Box>
          <AppTypography id={aSuccessMsgForgotPassword} variant="h3" color={textColor} sx={{ margin: '1rem 0' }}>
            {t('forgot-password.resetSteps')}
          </AppTypography>
          <AppTypography variant="h3" color={textColor}>
            {t('forgot-password.contactHalvexBranch')}
          </AppTypography>
        </>
      )}
      <Button {...look} component={Link} to="/login" replace id={aBackToLoginButton} sx={{ margin: '1.5rem 0 1rem' }}>
        {t('forgot-password.backToLogin')}
      </Button>
      {onResend && (
        <Button {...look} id={aResendEmailButton} endIcon={<Refresh />} onClick={onResend}>
          {t('forgot-password.resendEmail')}
        </Button>
      )}
    </>
  )
}
