/*
 * Renders the e-mail and password form and leaves the signing in to useLogin, whose state decides
 * what is shown. The form hands its values to login.submit. A refusal comes back either as
 * errorText, shown inside the form, or as unconfirmed, which replaces the whole form by the offer
 * to resend the confirmation until returnToForm clears it.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useMobileOnlyGuard } from '#/components/hooks/useMobileOnlyGuard.ts'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { ResendVerificationScreen } from '#/features/sign-in/login/ResendVerificationScreen.tsx'
import { useLogin } from '#/features/sign-in/login/useLogin.ts'

const { aEmailId, aPassword, aSubmitButton, aForgotPasswordButton } = PageLocators.login

const required = { type: 'required' }

/**
 * The names have to match the keys that useLogin reads in submit and fills in initialValues. The
 * labels are translation keys, because t exists only inside the component;
 * translateFieldDescriptions gets both on each render. The autoComplete values let a password
 * manager recognise the pair.
 */
const fields: FormFieldDescription[] = [
  {
    name: 'emailAddress',
    id: aEmailId,
    label: 'translate__emailAddress',
    inputType: 'email',
    autoComplete: 'username',
    validationType: 'string',
    validations: [required, { type: 'email' }],
  },
  {
    name: 'password',
    id: aPassword,
    label: 'translate__password',
    inputType: 'password',
    autoComplete: 'current-password',
    validationType: 'string',
    validations: [required],
  },
]

/** The sign-in with the backend's own accounts. */
export default function LoginScreen() {
  const { t } = useTranslation(['login', 'common', 'validation', 'account-creation'])
  const login = useLogin()
  useMobileOnlyGuard()

  // Comes after the hooks, since React needs the same hooks to run in each render, whichever
  // screen is returned. The value is the address itself: the one from the backend's reply, or else
  // the one that was typed.
  if (login.unconfirmed) return <ResendVerificationScreen email={login.unconfirmed} onSkip={login.returnToForm} />

  // The error and the note about an existing account don't exclude each other: someone sent here
  // from the sign-up who then mistypes the password can see both.
  return (
    <FormPage
      className="feature login"
      header={imageHeader('sign-in', { backPath: '/' })}
      above={<title>Halvex Login</title>}
      fields={translateFieldDescriptions(fields, t)}
      initialValues={login.initialValues}
      save={login.submit}
      isDirty={false}
      submitButton={{ id: aSubmitButton, buttonText: t('signIn') }}
      below={
        <Button
          component={Link}
          to="/password/forgot"
          id={aForgotPasswordButton}
          variant="text"
          onClick={() => trackEvent(AnalyticsCategory.login, AnalyticsAction.loginForgotPassword)}
        >
          {t('forgotPassword')}
        </Button>
      }
    >
      {login.errorText && (
        <AppTypography
          id={PageLocators.homePageLocators.aErrorMessage}
          variant="body2"
          role="alert"
          sx={{ width: '100%', color: 'error.dark' }}
        >
          {login.errorText}
        </AppTypography>
      )}
      {login.isAlreadyRegistered && (
        <div className="feature-login__good-news">
          <AppTypography variant="subtitle2">{t('account-creation:userAlreadyCreated.title')}</AppTypography>
          <AppTypography variant="body2">{t('account-creation:userAlreadyCreated.subtitle')}</AppTypography>
        </div>
      )}
    </FormPage>
  )
}
