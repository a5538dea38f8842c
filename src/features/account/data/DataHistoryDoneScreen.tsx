/*
 * Saves the requests that arrive in the router's state and shows the progress of that save. The
 * promise is kept in state, so StopwatchPage gets the same one on each render. Success leads on to
 * the account page by itself; after a failure a button takes the user there.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, Navigate, useLocation } from 'react-router'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { StopwatchPage } from '#/components/results/StopwatchPage.tsx'
import { saveProfile } from '#/data/profile.ts'
import type { DataRequests } from '#/features/account/data/DataHistoryScreen.tsx'
import type { UserProfile } from '#/lib/records/user.ts'
import { store } from '#/store/store.ts'

/** Sends what the user has asked for, and returns to the menu. */
export function DataHistoryDoneScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  const asked = useLocation().state as DataRequests | null
  // Read once, on mounting, so later changes to the stored profile can't turn a running save into
  // a redirect.
  const [hasProfile] = useState(() => Boolean(store.getState().auth.userProfile))
  const [saving, setSaving] = useState<Promise<unknown>>()
  const [hasFailed, setFailed] = useState(false)
  const isReady = Boolean(asked) && hasProfile
  /** What was asked for elsewhere meanwhile stays asked for. */
  const ask = (newest: UserProfile) => ({
    ...newest,
    portability: newest.portability || asked?.portability,
    dataAccess: newest.dataAccess || asked?.dataAccess,
  })
  // Runs once, so that rendering again doesn't send the request twice. The page stays blank until
  // the promise is in state.
  useOnce(() => {
    if (isReady) setSaving(saveProfile(ask))
  })

  // A direct visit brings no requests, and without a profile there is nothing to add them to; both
  // go back to the choice.
  if (!isReady) return <Navigate to="/account-settings/data-history" replace />
  if (!saving) return null
  return (
    <StopwatchPage
      promise={saving}
      title={t('dataHistorySettings.updating')}
      successText={t('dataHistorySettings.haveBeenUpdated')}
      errorText={t('failed')}
      errorTimeOut={0}
      onError={() => setFailed(true)}
      next={{ path: '/account' }}
    >
      {hasFailed && (
        <Button variant="contained" color="secondary" size="large" component={Link} to="/account" replace>
          {t('common:done')}
        </Button>
      )}
    </StopwatchPage>
  )
}
