import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { availableMethod, BiometricMethod, verifyBiometric } from '#/phone/biometrics.ts'
import { getDeviceId } from '#/phone/device.ts'
import { useSession } from '#/store/session.ts'
import { getStoredEmailAddress, isTouchIdEnabled } from '#/store/storage.ts'

/** Sends a signed-in user home; with the biometric switch on, only after the phone has recognised them. */
export const useReturningUser = () => {
  const { t } = useTranslation('login')
  const navigate = useNavigate()
  const [tenantId, userId] = useSession()

  const isRecognised = async () => {
    const userName = getStoredEmailAddress()
    if (!tenantId || !userId || !userName || (await availableMethod()) === BiometricMethod.NONE) return false
    const fetchToken = async () => apiService.getUserToken(tenantId, userId, await getDeviceId())
    return verifyBiometric({ message: t('biometricAuthRequired'), userName, fetchToken })
  }

  useOnce(async () => {
    if (!userId) return
    // Whoever isn't recognised stays, and may sign in again or go on as a guest.
    if (!isTouchIdEnabled() || (await isRecognised().catch(() => false))) await navigate('/home', { replace: true })
  }, userId)
}
