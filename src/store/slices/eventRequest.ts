import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { EventRequest, EventRequestValues } from '#/lib/records/eventRequest.ts'
import type { StoredFile, UserDocumentWithUrls } from '#/lib/records/user.ts'
import { reset, set } from '#/store/reducers.ts'

const initialState = {
  eventRequestList: [] as EventRequest[],
  userDocumentToEdit: null as UserDocumentWithUrls | null,
  /** Files that the user has taken off a request, for as long as its form shows it anew. */
  documentUrlsToDelete: [] as StoredFile[],
  /** What is typed into the form. It outlives a trip to the upload page. */
  eventRequestData: null as EventRequestValues | null,
  /** The request that these values belong to; none for a new one. */
  eventRequestId: null as string | null,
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
    addUrlToDelete: (state, { payload }: PayloadAction<StoredFile>) => void state.documentUrlsToDelete.push(payload),
    setEventRequest: (state, { payload }: PayloadAction<{ id: string | null; values: EventRequestValues }>) => {
      state.eventRequestId = payload.id
      state.eventRequestData = payload.values
    },
    wipeOut: reset(initialState),
  },
})
