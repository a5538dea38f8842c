/*
 * Sends the prepared deactivation once and shows its progress and outcome. The reason and end date
 * are copied from the store, the store is wiped, and the request runs as a promise that the
 * stopwatch page follows. After success the session is ended while this page stays in view.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, Navigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { leaveAtOnce } from '#/auth/logout.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { StopwatchPage } from '#/components/results/StopwatchPage.tsx'
import { useLastPage } from '#/features/account/leaving/useLastPage.ts'
import { userDeactivation } from '#/store/slices/userDeactivation.ts'
import { store, useAppDispatch } from '#/store/store.ts'

/** Deactivates the account as the steps before have prepared it; nothing else that leads here does. */
export function DeactivationCompleteScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  // A copy that outlives the wipe below. Read through a selector, the reason would vanish and the
  // page would redirect in the middle of the request.
  const [{ reason, deactivationEndDate: endDate }] = useState(() => store.getState().userDeactivation)
  const [ending, setEnding] = useState<Promise<unknown>>()
  const asUser = useAsUser()
  const dispatch = useAppDispatch()
  const success = t('deactivateAccountSettings.accountSuccessfullyDeactivated')

  useLastPage()
  useOnce(() => {
    if (!reason) return
    // Wiped before the request starts, so a later visit to this page finds no reason and cannot
    // repeat the deactivation.
    dispatch(userDeactivation.actions.wipeOut())
    const deactivate = async (tenantId: number, userId: string) => {
      // The flag follows from the date: a date gives true, null gives false.
      await apiService.deactivateUser({ tenantId, userId, endDate, reason, temporary: Boolean(endDate) })
      // Reached only if the backend accepted. It is not awaited, so the stopwatch shows the
      // outcome of the deactivation and not of the leaving.
      void leaveAtOnce()
    }
    setEnding(asUser(deactivate))
  })

  if (!reason) return <Navigate to="/account-settings/deactivate-account" replace />
  if (!ending) return null
  return (
    <StopwatchPage
      promise={ending}
      title={t('deactivateAccountSettings.deactivating')}
      successText={success}
      errorText={t('failed')}
    >
      <Button variant="contained" color="secondary" size="large" component={Link} to="/" replace>
        {t('common:done')}
      </Button>
    </StopwatchPage>
  )
}
