import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AbsenceValues } from '#/lib/records/absence.ts'
import type { StoredFile, UserDocumentWithUrls } from '#/lib/records/user.ts'
import { merge, reset, set } from '#/store/reducers.ts'

const initialState = {
  userDocumentToEdit: null as UserDocumentWithUrls | null,
  /** Files that the user has taken off a request, for as long as its form shows it anew. */
  documentUrlsToDelete: [] as StoredFile[],
  /** What is typed into the form. It outlives a trip to the upload page. */
  draft: null as Partial<AbsenceValues> | null,
  /** The visit of the form in which it was typed: another one begins anew. */
  draftVisit: null as string | null,
}

/** The absence request whose form is open. */
export const absence = createSlice({
  name: 'absence',
  initialState,
  reducers: {
    setUserDocumentToEdit: set('userDocumentToEdit'),
    addUrlToDelete: (state, { payload }: PayloadAction<StoredFile>) => void state.documentUrlsToDelete.push(payload),
    setDraft: (state, { payload }: PayloadAction<{ visit: string; values: Partial<AbsenceValues> }>) => {
      state.draftVisit = payload.visit
      state.draft = payload.values
    },
    refill: merge(),
    wipeOut: reset(initialState),
  },
})
