/*
 * Stores the grouped news and the status of its request.
 */
import { createSlice } from '@reduxjs/toolkit'
import type { NewsGroup } from '#/lib/records/news.ts'
import type { RequestStatus } from '#/lib/requestStatus.ts'
import { reset, set, status } from '#/store/reducers.ts'

/**
 * Both members start absent, so the status is undefined, not `none`, before the first request.
 */
const initialState: { groupNewsData?: NewsGroup; fetchNewsStatus?: RequestStatus } = {}

export const news = createSlice({
  name: 'news',
  initialState,
  reducers: { setStatus: status(), setNews: set('groupNewsData'), reset: reset(initialState) },
})
