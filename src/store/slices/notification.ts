import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Notification, NotificationPage } from '#/lib/records/notification.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { reset, status } from '#/store/reducers.ts'

const initialState = {
  notifications: [] as Notification[],
  /** Deleted here: a page that was asked for before still brings them. */
  deletedIds: [] as string[],
  hasMoreNotifications: false,
  nextOffset: 0,
  totalNotifications: 0,
  newestAskedAt: 0,
  fetchNotificationStatus: RequestStatus.none as RequestStatus,
}

const setPaging = (state: typeof initialState, { result, hasMore, nextIndex, total }: NotificationPage) => {
  state.hasMoreNotifications = hasMore ?? false
  state.nextOffset = nextIndex ?? 0
  // One that has been closed or read here since the page was asked for counts no more.
  const done = [...state.deletedIds, ...state.notifications.filter(({ isRead }) => isRead).map(({ id }) => id)]
  const late = result.filter(({ id, isRead }) => !isRead && done.includes(id))
  state.totalNotifications = Math.max(0, (total ?? 0) - late.length)
}

const countOneLess = (state: typeof initialState) => {
  state.totalNotifications = Math.max(0, state.totalNotifications - 1)
}

export const notification = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    setStatus: status(),
    /** Appends what the page brings that isn't known yet. */
    setNotifications: (state, { payload }: PayloadAction<NotificationPage>) => {
      const known = new Set([...state.deletedIds, ...state.notifications.map(({ id }) => id)])
      state.notifications.push(...payload.result.filter(({ id }) => !known.has(id)))
      setPaging(state, payload)
    },
    /**
     * The first page, asked for anew: what is known from further ones follows it, unless others have come between them. One
     * that was asked for earlier than what is there, and comes late, is old.
     */
    setNewestNotifications: (state, { payload }: PayloadAction<NotificationPage & { askedAt?: number }>) => {
      const { askedAt = state.newestAskedAt } = payload
      if (askedAt < state.newestAskedAt) return
      state.newestAskedAt = askedAt
      const newest = new Set(payload.result.map(({ id }) => id))
      const lastShared = state.notifications.findLastIndex(({ id }) => newest.has(id))
      const further = payload.hasMore && lastShared >= 0 ? state.notifications.slice(lastShared + 1) : []
      const read = state.notifications.filter(({ isRead }) => isRead)
      const first = payload.result
        .filter(({ id }) => !state.deletedIds.includes(id))
        .map((one) => read.find(({ id }) => id === one.id) ?? one)
      state.notifications = [...first, ...further]
      setPaging(state, payload)
    },
    /** The backend's list moves up by one: the next page begins earlier. */
    deleteNotification: (state, { payload }: PayloadAction<string>) => {
      const index = state.notifications.findIndex(({ id }) => id === payload)
      if (index < 0) return
      const [closed] = state.notifications.splice(index, 1)
      if (!closed!.isRead) countOneLess(state)
      state.deletedIds.push(payload)
      state.nextOffset = Math.max(0, state.nextOffset - 1)
    },
    setNotificationRead: (state, { payload }: PayloadAction<string>) => {
      const found = state.notifications.find(({ id }) => id === payload)
      if (found) Object.assign(found, { isRead: true, disabled: true })
    },
    decrementNotificationCount: countOneLess,
    resetNotificationState: reset(initialState),
  },
})
