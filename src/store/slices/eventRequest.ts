import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { reset, set } from '#/store/reducers.ts'

interface EventRequest {
  id: string
  [member: string]: unknown
}

const initialState = {
  eventRequestList: [] as EventRequest[],
  userDocumentToEdit: null as UserDocumentWithUrls | null,
  documentUrlsToDelete: [] as string[],
  eventRequestData: null as object | null,
}

/** Absence and event requests. */
export const eventRequest = createSlice({
  name: 'event-request-slice',
  initialState,
  reducers: {
    setEventRequestList: set('eventRequestList'),
    removeEventRequest: (state, { payload }: PayloadAction<string>) => {
      state.eventRequestList = state.eventRequestList.filter(({ id }) => id !== payload)
    },
    setUserDocumentToEdit: set('userDocumentToEdit'),
    addUrlToDelete: (state, { payload }: PayloadAction<string>) => void state.documentUrlsToDelete.push(payload),
    setEventRequest: set('eventRequestData'),
    wipeOut: reset(initialState),
  },
})
