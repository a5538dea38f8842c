import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { trackPushNotificationError } from '#/api/reports/errorReporting.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { availableMethod, BiometricMethod } from '#/phone/biometrics.ts'
import { getDevicePlatform, isPhone } from '#/phone/platform.ts'
import { renewPushToken, watchPushToken } from '#/phone/push.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { isAssociate, isCandidate, isGuest } from '#/store/roles.ts'
import { useSession } from '#/store/session.ts'
import { hasTouchIdPreference, readText, writeText } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

/** A token can come at any time: it belongs to whoever is signed in then. */
const registerToken = async (token: string) => {
  const { tenant, auth } = store.getState()
  if (!tenant.tenantId || !auth.userId || !token || isGuest()) return
  writeText('pushNotificationToken', token)
  writeText('pushTokenOwner', auth.userId)
  const registration = { token, platform: getDevicePlatform() }
  await apiService.postPushNotificationToken(tenant.tenantId, auth.userId, registration).catch(() => undefined)
}

/** Tells the backend how push messages reach this phone, then offers the sign-in by fingerprint or face. */
export const usePushRegistration = () => {
  const navigate = useNavigate()
  const isShown = useIsShown()
  const [tenantId, userId] = useSession()
  const { isIdpEnabled } = useFeatureConfig<LoginConfig>(FeatureName.Login)

  const offerBiometrics = async () => {
    if (isIdpEnabled || hasTouchIdPreference()) return
    const method = await availableMethod()
    if (method !== BiometricMethod.NONE && isShown.current) {
      await navigate(`/account-settings/${method}`, { state: { backPath: '/home' } })
    }
  }

  useOnce(async () => {
    if (!isPhone || (!isAssociate() && !isCandidate())) return
    const report = (error: unknown) => trackPushNotificationError(String(error))
    try {
      // After a lock the backend still sends the former user's messages to the old token.
      if (![undefined, userId].includes(readText('pushTokenOwner'))) await renewPushToken()
      await watchPushToken((token) => void registerToken(token), report)
    } catch (error) {
      return report(error)
    }
    await offerBiometrics().catch(() => undefined)
  }, `${tenantId} ${userId}`)
}
