import { lazy, Suspense } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { loadBundle } from '#/lib/loadBundle.ts'
import { auth } from '#/store/slices/auth.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

const AccountDeletedText = lazy(() => loadBundle(() => import('#/features/home/start/AccountDeletedText.tsx')))

/** Tells why the user was signed out: after a long idle time, or because the account is gone. */
export function ExpiredSessionDialog() {
  const { t } = useTranslation(['login', 'common'])
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const { state } = useLocation() as { state: { showExpiredSessionDialog?: boolean } | null }
  const isAccountDeleted = useAppSelector((store) => store.auth.isAccountDeleted)

  const close = () => {
    // The message has been read: neither the back button nor a reload brings it again.
    void navigate('.', { replace: true, state: { ...state, showExpiredSessionDialog: false } })
    dispatch(auth.actions.isAccountDeleted(false))
  }
  return (
    <ConfirmDialog
      open={isAccountDeleted || state?.showExpiredSessionDialog === true}
      isModal
      content={
        isAccountDeleted ? (
          <Suspense>
            <AccountDeletedText onLeave={close} />
          </Suspense>
        ) : (
          t('sessionExpired.text')
        )
      }
      yesButtonText={t('sessionExpired.ok')}
      onYesClick={close}
    />
  )
}
