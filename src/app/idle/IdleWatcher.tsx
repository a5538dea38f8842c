import { useEffect, useEffectEvent } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { sessionEndToast } from '#/api/toastRules.ts'
import { watchIdleness } from '#/app/idle/watchIdleness.ts'
import { lock } from '#/auth/lock.ts'
import { leaveAtOnce } from '#/auth/logout.ts'
import { idleLimit } from '#/store/activity.ts'
import { isLeft } from '#/store/pageHistory.ts'
import { auth } from '#/store/slices/auth.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { showErrorToast } from '#/store/toasts.ts'

/** Locks the app when its user has left it alone, and leads to the start page when a session has ended by itself. */
export function IdleWatcher() {
  const navigate = useNavigate()
  const location = useLocation()
  const dispatch = useAppDispatch()
  const { userId, isLocked, tokenRefreshFailed, isAccountDeleted } = useAppSelector((state) => state.auth)
  const limit = useAppSelector(idleLimit)
  const isIn = Boolean(userId) && !isLocked

  const closeUp = useEffectEvent(() => {
    if (!isIn) return
    // A tapped message that has woken the app leads to its page already, and the user there once they are recognised.
    if (!isLeft(location)) void navigate('/idle', { replace: true })
    // At once: the goodbye is still on its way, and a message or link could take its place.
    void lock()
  })
  useEffect(() => watchIdleness(limit, closeUp), [limit, isIn])

  const tellOfEnd = useEffectEvent(() => {
    showErrorToast(sessionEndToast)
    dispatch(auth.actions.tokenRefreshFailed(false))
    void navigate('/', { replace: true })
  })
  useEffect(() => {
    if (tokenRefreshFailed) tellOfEnd()
  }, [tokenRefreshFailed])

  const leaveDeletedAccount = useEffectEvent(() => {
    // Beside a locked session, the account is that of somebody else who has tried to sign in.
    if (!isLocked) void leaveAtOnce({ isDeleted: true })
    void navigate('/', { replace: true })
  })
  useEffect(() => {
    if (isAccountDeleted) leaveDeletedAccount()
  }, [isAccountDeleted])

  return null
}
