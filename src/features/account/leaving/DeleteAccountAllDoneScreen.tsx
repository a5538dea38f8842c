/*
 * Confirms a deletion that has already happened and ends the session of the deleted user. The id
 * of that user arrives in the router state from the password step. It serves twice: as proof that
 * there was a deletion to confirm, and for the comparison with whoever is signed in now.
 */
import CheckCircle from '@mui/icons-material/CheckCircleOutlined'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Link, Navigate, useLocation } from 'react-router'
import { leaveAtOnce } from '#/auth/logout.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { ClosingScreen } from '#/components/results/ClosingScreen.tsx'
import { useLastPage } from '#/features/account/leaving/useLastPage.ts'
import { store } from '#/store/store.ts'

/** The account is deleted: the phone forgets its user, and this page stays. */
export function DeleteAccountAllDoneScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  const { deletedUserId } = (useLocation().state ?? {}) as { deletedUserId?: string }
  useLastPage()
  // With an id in the state that differs from the signed-in one, the page is shown but no session
  // ends.
  useOnce(() => {
    // Somebody else can step back to this page.
    if (deletedUserId && deletedUserId === store.getState().auth.userId) void leaveAtOnce({ isDeleted: true })
  })
  // Stands below the hooks, which React needs in the same order on each render. Without an id the
  // step above does nothing, so the redirect leaves the session alone.
  if (!deletedUserId) return <Navigate to="/account-settings/delete-account" replace />
  return (
    <ClosingScreen
      className="feature feature-delete-account-alldone"
      icon={<CheckCircle color="secondary" sx={{ fontSize: '5rem' }} />}
      intro={t('deleteAccountSettings.allDone')}
      title={t('deleteAccountSettings.accountSuccessfullyDeleted')}
      text={t('deleteAccountSettings.wheneverYouFeelReady')}
    >
      <Button variant="contained" color="secondary" size="large" component={Link} to="/" replace>
        {t('common:done')}
      </Button>
    </ClosingScreen>
  )
}
