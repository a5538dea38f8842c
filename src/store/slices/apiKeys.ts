import { createSlice } from '@reduxjs/toolkit'
import { set } from '#/store/reducers.ts'

/** Keys that the backend hands out; they live in memory only. */
export const apiKeys = createSlice({
  name: 'apiKeys',
  initialState: { googleMapApiKey: '', isMapKeyRefused: false },
  reducers: { setKey: set('googleMapApiKey'), setRefused: set('isMapKeyRefused') },
})
