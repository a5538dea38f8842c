import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { watchIdleness } from '#/app/idle/watchIdleness.ts'
import { auth } from '#/store/slices/auth.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { showErrorToast } from '#/store/toasts.ts'

/** Locks the app when its user has left it alone, and tells when a session could not be renewed. */
export function IdleWatcher() {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { userId, isLocked, tokenRefreshFailed } = useAppSelector((state) => state.auth)
  const seconds = useAppSelector((state) => state.featureConfiguration.security?.slidingTimeout) ?? 1800

  const lock = useEffectEvent(() => userId && !isLocked && navigate('/idle', { replace: true }))
  useEffect(() => watchIdleness(seconds * 1000, () => void lock()), [seconds])

  const tellOfEnd = useEffectEvent(() => {
    showErrorToast({ title: t('error.refreshTokenFailed'), message: t('error.loginHint') })
    dispatch(auth.actions.tokenRefreshFailed(false))
    void navigate('/', { replace: true })
  })
  useEffect(() => {
    if (tokenRefreshFailed) tellOfEnd()
  }, [tokenRefreshFailed])

  return null
}
