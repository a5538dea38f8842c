import { beforeEach, expect, test, vi } from 'vitest'
import { apiService } from '#/api/apiService.ts'
import { readNotification, removeNotification } from '#/data/notifications.ts'
import { notification } from '#/store/slices/notification.ts'
import { store } from '#/store/store.ts'

const total = () => store.getState().notification.totalNotifications

beforeEach(() => {
  const result = ['a', 'b', 'c'].map((id) => ({ id, isRead: false, disabled: false }))
  store.dispatch(notification.actions.resetNotificationState())
  store.dispatch(notification.actions.setNewestNotifications({ result, hasMore: false, nextIndex: 3, total: 3 }))
})

test('a message that is followed twice counts once', async () => {
  vi.spyOn(apiService, 'markNotificationRead').mockResolvedValue({ isRead: true })
  await Promise.all([readNotification(100, 'u1', 'a'), readNotification(100, 'u1', 'a')])
  await readNotification(100, 'u1', 'a')
  expect(total()).toBe(2)
})

test('a message that is closed no longer counts, and one that was read before counts no less', async () => {
  vi.spyOn(apiService, 'deleteUserNotification').mockResolvedValue({ disabled: true })
  store.dispatch(notification.actions.setNotificationRead('a'))
  await removeNotification(100, 'u1', 'a')
  expect(total()).toBe(3)
  await Promise.all([removeNotification(100, 'u1', 'b'), removeNotification(100, 'u1', 'b')])
  expect(total()).toBe(2)
})
