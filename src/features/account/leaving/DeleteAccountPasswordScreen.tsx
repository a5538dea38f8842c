/*
 * Takes the password and deletes the account with it, using the reason typed one step earlier. On
 * success the closing screen replaces this one and receives the user's id; on failure a dialog
 * opens and the user can try again. Closing the dialog leads back to the password field.
 */
import Grid from '@mui/material/Grid'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { errorNameOf } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { PasswordStep } from '#/features/account/credentials/PasswordStep.tsx'
import { settingsHeader } from '#/features/account/settingsHeader.ts'

const firstStep = '/account-settings/delete-account'

/** The last step of a deletion: the password, with which the account is deleted. */
export function DeleteAccountPasswordScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  // The state is the bare text here, not an object. The reason step hands it over in that form, so
  // the two have to change together.
  const reason = useLocation().state as string | null
  const asUser = useAsUser()
  const navigate = useNavigate()
  const [hasFailed, setFailed] = useState(false)
  if (!reason) return <Navigate to={firstStep} replace />

  // The user's id is passed on because the closing screen compares it with the signed-in user. If
  // the deletion is rejected, the navigation is skipped and the error goes to tellOfFailure, so
  // the form's save itself does not reject.
  const remove = (passwordPlain: string) =>
    asUser(async (tenantId, userId) => {
      await apiService.deleteUser({ tenantId, userId, reason, passwordPlain })
      // Wherever the user is by now. That screen ends the session: this one would be refused to a guest.
      await navigate('/account-settings/delete-account-all-done', { replace: true, state: { deletedUserId: userId } })
    })
  // Logs a name in place of the error: the backend's error name if there is one, else the name of
  // the error object.
  const tellOfFailure = (error: unknown) => {
    // The error itself can hold the password.
    console.error('ERROR', errorNameOf(error) ?? (error as Partial<Error>).name)
    setFailed(true)
  }
  // Runs when the dialog's closing transition is over; while it is open, its focus trap would pull
  // the focus back. The dialog's own restoring of focus is turned off, so that it does not compete
  // with this. If the field is gone, nothing happens.
  const toField = () => document.querySelector<HTMLElement>('[name="password"]')?.focus()

  return (
    <>
      <PasswordStep
        className="feature-delete-account"
        header={settingsHeader('delete-account', {
          backPath: firstStep,
          backState: { reason },
          cancel: true,
          cancelPath: '/account-settings/terms-of-use',
        })}
        texts={{
          title: t('deleteAccountSettings.provideYourPassword'),
          text: t('deleteAccountSettings.forSecurityReasonsYouMustConfirmPassword'),
          label: t('deleteAccountSettings.password'),
          button: t('accountSettings.deleteAccount'),
        }}
        save={({ password }) => remove(password).catch(tellOfFailure)}
      >
        <Grid size={12}>
          <AppTypography variant="body2">{t('deleteAccountSettings.byClickingOnDeleteAccount')}</AppTypography>
        </Grid>
      </PasswordStep>
      <ConfirmDialog
        open={hasFailed}
        fullWidth
        maxWidth="xs"
        title={t('deleteAccountSettings.error')}
        content={t('deleteAccountSettings.enterValidPassword')}
        yesButtonText={t('deleteAccountSettings.ok')}
        yesButtonProps={{ sx: { backgroundColor: 'error.dark' } }}
        onYesClick={() => setFailed(false)}
        onClose={() => setFailed(false)}
        disableRestoreFocus
        slotProps={{ transition: { onExited: toField } }}
      />
    </>
  )
}
