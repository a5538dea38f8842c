import { useEffect } from 'react'
import { apiService } from '#/api/apiService.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { Notification, NotificationPage } from '#/lib/records/notification.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { setBadge } from '#/phone/badge.ts'
import { nextMoment, saveRecord, without } from '#/store/knownRecords.ts'
import { isGuest } from '#/store/roles.ts'
import { useSession } from '#/store/session.ts'
import { notification } from '#/store/slices/notification.ts'
import { hasIntervalElapsed, storeTimestamp } from '#/store/storage.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const { deleteNotification, setNewestNotifications, setNotificationRead, decrementNotificationCount } =
  notification.actions
const moreIntoStore = storeUpdate(notification.actions, 'fetchNotificationStatus', 'setNotifications')
/** Any page's header asks for the newest, too. */
const newestIntoStore = () => {
  const askedAt = nextMoment()
  return {
    ...moreIntoStore,
    dataUpdateAction: (page: NotificationPage) => setNewestNotifications({ ...page, askedAt }),
  }
}

/** The backend's messages to the user, or to all guests of the tenant, asked for on each visit. */
export const useNotifications = (): Read<Notification[]> & { hasMore: boolean } => {
  const [tenantId, userId] = useSession()
  const slice = useAppSelector((state) => state.notification)
  const reload = useLoad(async () => {
    if (!tenantId) return
    if (isGuest()) await apiService.fetchAllGuestNotifications(tenantId, newestIntoStore())
    else if (userId) await apiService.fetchUserNotifications(tenantId, userId, newestIntoStore())
  }, `${tenantId} ${userId}`)
  return {
    data: slice.notifications,
    status: slice.fetchNotificationStatus,
    reload,
    hasMore: slice.hasMoreNotifications,
  }
}

export const fetchMoreNotifications = (tenantId: number, userId: string) =>
  apiService.fetchUserNotifications(tenantId, userId, moreIntoStore, store.getState().notification.nextOffset)

export const readNotification = async (tenantId: number, userId: string, id: string) => {
  const { isRead } = await apiService.markNotificationRead(tenantId, userId, id)
  const known = store.getState().notification.notifications.find((one) => one.id === id)
  // A message can be followed again, or closed meanwhile.
  if (!isRead || !known || known.isRead) return
  store.dispatch(setNotificationRead(id))
  store.dispatch(decrementNotificationCount())
}

/** Tells whether it is gone. */
export const removeNotification = async (tenantId: number, userId: string, id: string) => {
  const send = () => apiService.deleteUserNotification(tenantId, userId, id)
  const { disabled } = await saveRecord('notifications', send, { id, changeAfter: without(id) })
  if (disabled) store.dispatch(deleteNotification(id))
  return disabled
}

const preferences = 'notification-preferences'

/** Which kinds of messages the user gets. */
export const useNotificationPreference = () =>
  useOwnRead(apiService.getNotificationPreference, '', { record: preferences })

export const saveNotificationPreference = (tenantId: number, userId: string, preference: object) =>
  saveRecord(preferences, () => apiService.updateNotificationPreference(tenantId, userId, preference), {
    id: userId,
    change: (known: object) => ({ ...known, ...preference }),
  })

/** Keeps the number of unread notifications fresh, here and on the app's icon: asked for once in ten minutes at most. */
export const useUnreadCount = (isWanted = false) => {
  const [tenantId, userId] = useSession()
  const { totalNotifications: total, fetchNotificationStatus: status } = useAppSelector((state) => state.notification)

  useLoad(async () => {
    if (!isWanted || isGuest() || !tenantId || !userId) return
    // The time stamp outlives a restart and a change of user, the notifications don't.
    if (status === RequestStatus.success && !hasIntervalElapsed('notificationCooldown', 'minutes', 10)) return
    await apiService.fetchUserNotifications(tenantId, userId, newestIntoStore())
    storeTimestamp('notificationCooldown')
  }, `${tenantId} ${userId} ${isWanted}`)

  useEffect(() => void setBadge(total).catch(() => undefined), [total])
  return total
}
