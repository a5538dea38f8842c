import { createSlice } from '@reduxjs/toolkit'
import { flag, same, set } from '#/store/reducers.ts'

export const chatConversations = createSlice({
  name: 'chat-slice',
  initialState: {
    chats: {} as Record<string, unknown>,
    previousChatDescription: {} as Record<string, unknown>,
    previousChatId: '',
  },
  reducers: {
    setChatConversations: flag,
    setPreviousChatConversations: set('chats'),
    setPreviousChatId: set('previousChatId'),
    noop: same,
  },
})
