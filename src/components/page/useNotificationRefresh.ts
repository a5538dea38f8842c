import { useEffect } from 'react'
import { apiService } from '#/api/apiService.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { setBadge } from '#/phone/badge.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { isGuest } from '#/store/roles.ts'
import { useSession } from '#/store/session.ts'
import { notification } from '#/store/slices/notification.ts'
import { hasIntervalElapsed, storeTimestamp } from '#/store/storage.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppSelector } from '#/store/store.ts'

/** Keeps the number of unread notifications fresh, here and on the app's icon: asked for once in ten minutes at most. */
export const useNotificationRefresh = (isWanted = false) => {
  const [tenantId, userId] = useSession()
  const { totalNotifications: total, fetchNotificationStatus: status } = useAppSelector((state) => state.notification)

  useLoad(async () => {
    if (!isWanted || isGuest() || !tenantId || !userId) return
    // The time stamp outlives a restart and a change of user, the notifications don't.
    if (status === RequestStatus.success && !hasIntervalElapsed('notificationCooldown', 'minutes', 10)) return
    const update = storeUpdate(notification.actions, 'fetchNotificationStatus', 'setNotifications')
    await apiService.fetchUserNotifications(tenantId, userId, update)
    storeTimestamp('notificationCooldown')
  }, `${tenantId} ${userId} ${isWanted}`)

  useEffect(() => void setBadge(total).catch(() => undefined), [total])
  return total
}
