import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { reset } from '#/store/reducers.ts'

/** What the user has typed so far. */
export interface DocumentForm {
  type: string
  title: string
  number: string
  /** The day as text, in ISO form or as the backend has it. */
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
    /** Fills the form with another document. Where only its files have changed, what the user has typed stays. */
    setUserDocumentToEdit: (state, { payload: document }: PayloadAction<UserDocumentWithUrls | null>) => {
      if (document && document.id !== state.userDocumentToEdit?.id) {
        const { type, name, number, expiration, comment } = document
        Object.assign(state, {
          type,
          title: name,
          number: number ?? '',
          expiration: expiration ?? null,
          comment: comment ?? '',
        })
      }
      state.userDocumentToEdit = document && { ...document, urls: document.urls ?? [] }
    },
    wipeOut: reset(initialState),
  },
})
