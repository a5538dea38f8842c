/*
 * Shows the loaded notifications as a long list of cards and fetches further ones at its end. Each
 * card gets the same two handlers, one that marks a message as read and opens its address, and one
 * that removes it. Both depend on the session: without a tenant and a user the messages can still
 * be read and followed, but nothing is marked, removed or fetched further.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useSteady } from '#/components/hooks/useSteady.ts'
import { LongList } from '#/components/lists/LongList.tsx'
import { EmptyMailIcon } from '#/components/icons/fixedIcons.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EndOfList } from '#/components/progress/EndOfList.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { fetchMoreNotifications, readNotification, removeNotification, useNotifications } from '#/data/notifications.ts'
import { NotificationCard } from '#/features/home/notifications/NotificationCard.tsx'
import { isAbsoluteUrl } from '#/lib/addresses.ts'
import type { Notification } from '#/lib/records/notification.ts'
import { useSession } from '#/store/session.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/** The backend's messages to the user, or to all guests of the tenant. */
export default function NotificationsScreen() {
  const { t } = useTranslation(['notifications', 'common'])
  const navigate = useNavigate()
  const backPath = useBackPath('/home')
  // Either id may be missing, so both are tested before each call that needs them.
  const [tenantId, userId] = useSession()
  // The count of what is left to fetch is not part of the loading state, so hasMore is split off
  // and the rest goes to Loaded as it is.
  const { hasMore, ...notifications } = useNotifications()
  // A ref rather than a value: after a wait, its current field tells how things stand then, not
  // how they stood at the tap.
  const isShown = useIsShown()
  const { background } = useBrandTheme().pages.notifications

  // Marks the message first and waits for it, then opens the address. An absolute address goes to
  // the in-app browser; a path of the app goes to the router, with this screen as the place to
  // come back to. A message without an address is just marked as read.
  const follow = useSteady(async ({ id, message }: Notification) => {
    if (tenantId && userId) await readNotification(tenantId, userId, id)
    const url = message?.action?.url
    // Whoever has gone elsewhere meanwhile stays there.
    if (!url || !isShown.current) return
    if (isAbsoluteUrl(url)) await openInAppBrowser(url)
    else await navigate(url, { state: { backPath: '/notifications' } })
  })
  // The messages to all guests are nobody's to remove.
  const remove = useSteady(
    async ({ id }: Notification) => tenantId && userId && removeNotification(tenantId, userId, id),
  )

  // An empty list counts as empty only if there is nothing more to fetch. After a user has closed
  // all ten of ten loaded messages while hasMore is true, the list part stays mounted, and with it
  // the EndOfList that loads the next ones.
  return (
    <Box sx={{ backgroundColor: background }}>
      <PageLayout
        className={notifications.data?.length ? 'notification-header' : undefined}
        header={imageHeader('notifications', { favoriteIcon: true, backPath })}
        footer
      >
        <Loaded
          from={notifications}
          // Whoever has closed all that were there finds the next ones.
          isEmpty={({ length }) => !length && !hasMore}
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
                <EndOfList hasMore={hasMore} load={() => fetchMoreNotifications(tenantId, userId)} />
              )}
            </Box>
          )}
        </Loaded>
      </PageLayout>
    </Box>
  )
}
