import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { reset, set } from '#/store/reducers.ts'

/** What the user has typed so far. */
export interface DocumentForm {
  type: string
  title: string
  number: string
  /** A date-time text, or null without one. */
  expiration: string | null
  comment: string
}

interface PersonalDocumentsState extends DocumentForm {
  /** The stored document that is being changed; null for a new one. */
  userDocumentToEdit: UserDocumentWithUrls | null
}

const initialState: PersonalDocumentsState = {
  type: UserDocumentType.other,
  title: '',
  number: '',
  expiration: null,
  comment: '',
  userDocumentToEdit: null,
}

/** The document being added or edited. */
export const personalDocuments = createSlice({
  name: 'personalDocuments',
  initialState,
  reducers: {
    saveState: (state, { payload }: PayloadAction<DocumentForm>) => {
      const { type, title, number, expiration, comment } = payload
      Object.assign(state, { type, title, number, expiration, comment })
    },
    /** Also after each change of its files: what the user has typed stays. */
    setUserDocumentToEdit: set('userDocumentToEdit'),
    wipeOut: reset(initialState),
  },
})
