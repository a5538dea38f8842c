import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'

interface PersonalDocumentsState {
  /** The stored document that is open, or was last. */
  userDocumentToEdit: UserDocumentWithUrls | null
}

const initialState: PersonalDocumentsState = { userDocumentToEdit: null }

const withFiles = (document: UserDocumentWithUrls) => ({ ...document, urls: document.urls ?? [] })

export const personalDocuments = createSlice({
  name: 'personalDocuments',
  initialState,
  reducers: {
    setUserDocumentToEdit: (state, { payload: document }: PayloadAction<UserDocumentWithUrls>) => {
      state.userDocumentToEdit = withFiles(document)
    },
    /** The document has other files now. By then another one may be open. */
    setFiles: (state, { payload: document }: PayloadAction<UserDocumentWithUrls>) => {
      if (state.userDocumentToEdit?.id === document.id) state.userDocumentToEdit = withFiles(document)
    },
  },
})
