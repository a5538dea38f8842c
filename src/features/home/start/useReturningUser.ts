import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { lock, unlock } from '#/auth/lock.ts'
import { getDefaultPathname } from '#/auth/paths.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { useSession } from '#/store/session.ts'
import { isTouchIdEnabled } from '#/store/storage.ts'

/** Sends a signed-in user on into the app; with the biometric switch on, only after the phone has recognised them. */
export const useReturningUser = () => {
  const { t } = useTranslation('login')
  const navigate = useNavigate()
  const [, userId] = useSession()
  // Without network the check can fail before the phone has asked for a finger.
  const [returns, setReturns] = useState(0)
  useEffect(() => {
    const count = () => setReturns((before) => before + 1)
    window.addEventListener('online', count)
    return () => window.removeEventListener('online', count)
  }, [])

  const findWayIn = async () => {
    if (!isTouchIdEnabled()) return getDefaultPathname()
    await lock()
    return unlock(t('biometricAuthRequired'))
  }

  useOnce(
    async () => {
      // Whoever isn't recognised stays, and may sign in again or go on as a guest.
      const route = userId && (await findWayIn())
      if (route) await navigate(route, { replace: true })
    },
    userId && `${userId} ${returns}`,
  )
}
