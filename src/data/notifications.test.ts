import { expect, test, vi } from 'vitest'
import { apiService } from '#/api/apiService.ts'
import { readNotification } from '#/data/notifications.ts'
import { notification } from '#/store/slices/notification.ts'
import { store } from '#/store/store.ts'

test('a message that is followed twice counts once', async () => {
  vi.spyOn(apiService, 'markNotificationRead').mockResolvedValue({ isRead: true })
  const result = ['a', 'b', 'c'].map((id) => ({ id, isRead: false, disabled: false }))
  store.dispatch(notification.actions.setNewestNotifications({ result, hasMore: false, nextIndex: 3, total: 3 }))
  await Promise.all([readNotification(100, 'u1', 'a'), readNotification(100, 'u1', 'a')])
  await readNotification(100, 'u1', 'a')
  expect(store.getState().notification.totalNotifications).toBe(2)
})
