/*
 * Checks the present password with the backend and carries it to the step for the new one, which
 * needs it for its own request. A password handed back from there fills the field again.
 */
import { useTranslation } from 'react-i18next'
import { useNewestUser } from '#/data/user.ts'
import { PasswordStep } from '#/features/account/credentials/PasswordStep.tsx'
import { useHandedPassword } from '#/components/password/useHandedPassword.ts'
import { useIsPassword } from '#/features/account/credentials/useIsPassword.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'

/** The first step to a new password: the present one. */
export function ChangePasswordExistingScreen() {
  const { t } = useTranslation(['account-settings', 'validation'])
  const isPassword = useIsPassword()
  return (
    <PasswordStep
      header={settingsHeader('password')}
      from={useNewestUser()}
      password={useHandedPassword()}
      save={async ({ password }, form) => {
        // A failed request also comes back as false, so the user sees the same error as for a
        // wrong password.
        if (!(await isPassword(password))) {
          return form.setFieldError('password', t('validation:special.currentPassword'))
        }
        return { path: '/account-settings/change-password/provide-new', state: { password } }
      }}
    />
  )
}
