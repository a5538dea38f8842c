/*
 * Stores chats by key, the id of the previous chat and the status of the conversation request. The
 * reducer `setPreviousChatConversations` is bound to `chats`, so look there for what it writes.
 */
import { createSlice } from '@reduxjs/toolkit'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { flag, same, set, status } from '#/store/reducers.ts'

export const chatConversations = createSlice({
  name: 'chat-slice',
  initialState: {
    chats: {} as Record<string, unknown>,
    previousChatDescription: {} as Record<string, unknown>,
    previousChatId: '',
    getChatConversations: RequestStatus.none as RequestStatus,
  },
  reducers: {
    setStatus: status(),
    setChatConversations: flag,
    setPreviousChatConversations: set('chats'),
    setPreviousChatId: set('previousChatId'),
    noop: same,
  },
})
