/*
 * Takes the new password and sends it together with the old one that the first step handed over.
 * Once the request succeeds, `announce` starts the notice and `show` swaps the form for the word
 * about the mail, whose button leads to `/`.
 */
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { NewPasswordForm } from '#/components/password/NewPasswordForm.tsx'
import { useHandedPassword } from '#/components/password/useHandedPassword.ts'
import { useMailedChange } from '#/features/account/credentials/useMailedChange.tsx'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * Serves both as the target of the redirect and as the way back in the header.
 */
const firstStep = '/account-settings/change-password/provide-existing'

/** The last step to a new password: the new one, twice. */
export function ChangePasswordNewScreen() {
  const { t } = useTranslation('account-settings')
  const oldPassword = useHandedPassword()
  const email = useAppSelector((state) => state.auth.user?.email ?? '')
  const { announce, show } = useMailedChange({
    className: 'feature-password',
    message: t('password.checkYourEmail'),
    buttonText: t('password.backToLogin'),
    next: '/',
  })
  // The request can't be made without the old password, so a visit that skipped the first step is
  // sent there. The hooks above must stay above this return.
  if (!oldPassword) return <Navigate to={firstStep} replace />

  // Going back hands the old password over again, so the user needn't retype it.
  const header = settingsHeader('password', { backPath: firstStep, backState: { password: oldPassword } })
  return show(
    <PageLayout className="feature feature-password" header={header}>
      <Column>
        <ShadedBox title={t('password.createNew')} text={t('password.createNewText')} />
        <NewPasswordForm
          isTerse
          labels={{
            password: t('password.newPassword'),
            passwordConfirm: t('password.confirmPassword'),
            button: t('password.continue'),
          }}
          save={(password) => apiService.authChangePassword(email, oldPassword, password).then(announce)}
        />
      </Column>
    </PageLayout>,
  )
}
