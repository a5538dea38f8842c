/*
 * Checks that the number of unread messages stays right when messages are read or closed twice, in
 * either order, or listed again. The requests are mocked to confirm each change, and the count is
 * read from the real store.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiService } from '#/api/apiService.ts'
import { readNotification, removeNotification } from '#/data/notifications.ts'
import { notification } from '#/store/slices/notification.ts'
import { store } from '#/store/store.ts'

const total = () => store.getState().notification.totalNotifications

const result = ['a', 'b', 'c'].map((id) => ({ id, isRead: false, disabled: false }))
const page = { result, hasMore: false, nextIndex: 3, total: 3 }

// Each test starts with three unread messages and a count of 3.
beforeEach(() => {
  store.dispatch(notification.actions.resetNotificationState())
  store.dispatch(notification.actions.setNewestNotifications(page))
})

test('a message that is followed twice counts once', async () => {
  vi.spyOn(apiService, 'markNotificationRead').mockResolvedValue({ isRead: true })
  // Both confirmations arrive, but the second finds the message already marked as read. The later
  // call finds the same, so 3 becomes 2 and stays there.
  await Promise.all([readNotification(100, 'u1', 'a'), readNotification(100, 'u1', 'a')])
  await readNotification(100, 'u1', 'a')
  expect(total()).toBe(2)
})

test('a message that is closed no longer counts, and one that was read before counts no less', async () => {
  vi.spyOn(apiService, 'deleteUserNotification').mockResolvedValue({ disabled: true })
  vi.spyOn(apiService, 'markNotificationRead').mockResolvedValue({ isRead: true })
  await readNotification(100, 'u1', 'a')
  // Reading has already taken 'a' off the count, so closing it changes nothing; the unread 'b'
  // then takes off one, though it is closed twice.
  await removeNotification(100, 'u1', 'a')
  expect(total()).toBe(2)
  await Promise.all([removeNotification(100, 'u1', 'b'), removeNotification(100, 'u1', 'b')])
  expect(total()).toBe(1)
  // The backend can confirm the reading when the message is gone.
  await readNotification(100, 'u1', 'b')
  expect(total()).toBe(1)
})

test('a list that was asked for before brings back neither a closed message nor a read one’s number', async () => {
  vi.spyOn(apiService, 'deleteUserNotification').mockResolvedValue({ disabled: true })
  vi.spyOn(apiService, 'markNotificationRead').mockResolvedValue({ isRead: true })
  await removeNotification(100, 'u1', 'a')
  await readNotification(100, 'u1', 'b')
  // The same page again, still with 'a' present and 'b' unread: 3 less these two leaves 1.
  store.dispatch(notification.actions.setNewestNotifications(page))
  expect(total()).toBe(1)
})

test('the count is the backend’s, whatever the list holds, less what is closed here', async () => {
  vi.spyOn(apiService, 'deleteUserNotification').mockResolvedValue({ disabled: true })
  const [read, unread] = [{ ...result[0]!, isRead: true }, result[1]!]
  // The list has one unread message, yet the count is 5, since the total covers more than this
  // page.
  store.dispatch(notification.actions.setNewestNotifications({ ...page, result: [read, unread], total: 5 }))
  expect(total()).toBe(5)
  await removeNotification(100, 'u1', 'b')
  expect(total()).toBe(4)
})
