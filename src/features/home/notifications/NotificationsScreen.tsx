import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { useSteady } from '#/components/hooks/useSteady.ts'
import { LongList } from '#/components/lists/LongList.tsx'
import { EmptyMailIcon } from '#/components/icons/fixedIcons.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EndOfList } from '#/components/progress/EndOfList.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { NotificationCard } from '#/features/home/notifications/NotificationCard.tsx'
import { isAbsoluteUrl } from '#/lib/addresses.ts'
import type { Notification } from '#/lib/records/notification.ts'
import { isGuest } from '#/store/roles.ts'
import { useSession } from '#/store/session.ts'
import { notification as notificationSlice } from '#/store/slices/notification.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

const { deleteNotification, setNotificationRead, decrementNotificationCount } = notificationSlice.actions
const update = storeUpdate(notificationSlice.actions, 'fetchNotificationStatus', 'setNotifications')

/** The backend's messages to the user, or to all guests of the tenant. */
export default function NotificationsScreen() {
  const { t } = useTranslation(['notifications', 'common'])
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const backPath = useBackPath('/home')
  const [tenantId, userId] = useSession()
  const slice = useAppSelector((store) => store.notification)
  const { notifications, hasMoreNotifications, nextOffset, fetchNotificationStatus: status } = slice
  const { background } = useBrandTheme().pages.notifications

  const reload = useLoad(async () => {
    if (!tenantId) return
    if (isGuest()) await apiService.fetchAllGuestNotifications(tenantId, update)
    else if (userId) await apiService.fetchUserNotifications(tenantId, userId, update)
  }, `${tenantId} ${userId}`)

  const follow = useSteady(async ({ id, message }: Notification) => {
    if (tenantId && userId) {
      const { isRead } = await apiService.markNotificationRead(tenantId, userId, id)
      if (isRead) {
        dispatch(setNotificationRead(id))
        dispatch(decrementNotificationCount())
      }
    }
    const url = message?.action?.url
    if (!url) return
    if (isAbsoluteUrl(url)) await openInAppBrowser(url)
    else await navigate(url, { state: { backPath: '/notifications' } })
  })
  const remove = useSteady(async ({ id }: Notification) => {
    if (!tenantId || !userId) return
    const { disabled } = await apiService.deleteUserNotification(tenantId, userId, id)
    if (disabled) dispatch(deleteNotification(id))
  })

  return (
    <Box sx={{ backgroundColor: background }}>
      <PageLayout
        className={notifications.length ? 'notification-header' : undefined}
        header={{
          headerId: 'notifications',
          screenName: 'notifications',
          headerBackground: 'image',
          level: 'L2',
          favoriteIcon: true,
          backBtn: true,
          backPath,
        }}
        footer
      >
        <Loaded
          from={{ data: notifications, status, reload }}
          // Whoever has closed all that were there finds the next ones.
          isEmpty={({ length }) => !length && !hasMoreNotifications}
          empty={
            <Box className="empty-list">
              <EmptyList title={t('zeroState.message')} Icon={<EmptyMailIcon />} />
            </Box>
          }
        >
          {(messages) => (
            <Box sx={{ display: 'grid', gap: '1rem', padding: '1rem 0' }}>
              <LongList items={messages} rowHeight={200}>
                {(message) => (
                  <NotificationCard key={message.id} notification={message} onFollow={follow} onClose={remove} />
                )}
              </LongList>
              {tenantId && userId && (
                <EndOfList
                  hasMore={hasMoreNotifications}
                  load={() => apiService.fetchUserNotifications(tenantId, userId, update, nextOffset)}
                />
              )}
            </Box>
          )}
        </Loaded>
      </PageLayout>
    </Box>
  )
}
