/*
 * Asks for the password and sends the change of address with it. The addresses arrive in the
 * router's state from the two steps before. On success `announce` starts the notice about the
 * mail, and `show` puts it in place of the form; on failure the error is turned into a text at the
 * password field.
 */
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation } from 'react-router'
import { errorNameOf } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { errorToText } from '#/auth/loginErrors.ts'
import { PasswordStep } from '#/features/account/credentials/PasswordStep.tsx'
import { useMailedChange } from '#/features/account/credentials/useMailedChange.tsx'
import { settingsHeader } from '#/features/account/settingsHeader.ts'

/** The last step to a new e-mail address: the password, with which the change is asked for. */
export function ChangeEmailPasswordScreen() {
  const { t } = useTranslation(['account-settings', 'common', 'login'])
  const state = (useLocation().state ?? {}) as Partial<Record<'existingEmailAddress' | 'newEmailAddress', string>>
  const { existingEmailAddress, newEmailAddress } = state
  const { announce, show } = useMailedChange({
    className: 'feature-change-email',
    message: t('changeEmail.checkYourEmail'),
    buttonText: t('changeEmail.done'),
    next: '/account',
  })
  // Without both addresses there is nothing to send, so the user starts over at the first step.
  if (!existingEmailAddress || !newEmailAddress) {
    return <Navigate to="/account-settings/change-email/provide-existing" replace />
  }

  // The failure handler is the second argument of `then`, so it catches only a refused request,
  // not an error thrown by `announce`.
  return show(
    <PasswordStep
      header={settingsHeader('password', {
        backPath: '/account-settings/change-email/provide-new',
        backState: { existingEmailAddress, newEmailAddress },
      })}
      save={({ password }, form) =>
        apiService
          .authChangeEmail(existingEmailAddress, newEmailAddress, password)
          .then(announce, (error: unknown) => form.setFieldError('password', errorToText(t, errorNameOf(error))))
      }
    />,
  )
}
