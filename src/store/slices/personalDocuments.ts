import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { merge, reset } from '#/store/reducers.ts'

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

const withFiles = (document: UserDocumentWithUrls) => ({ ...document, urls: document.urls ?? [] })

/** The document being added or edited. */
export const personalDocuments = createSlice({
  name: 'personalDocuments',
  initialState,
  reducers: {
    saveState: (state, { payload }: PayloadAction<DocumentForm>) => {
      const { type, title, number, expiration, comment } = payload
      Object.assign(state, { type, title, number, expiration, comment })
    },
    /** Fills the form with a stored document. */
    setUserDocumentToEdit: (state, { payload: document }: PayloadAction<UserDocumentWithUrls>) => {
      const { type, name, number, expiration, comment } = document
      Object.assign(state, {
        type,
        title: name,
        number: number ?? '',
        expiration: expiration ?? null,
        comment: comment ?? '',
      })
      state.userDocumentToEdit = withFiles(document)
    },
    /** The document has other files now; what the user has typed stays. By then the form may show another one. */
    setFiles: (state, { payload: document }: PayloadAction<UserDocumentWithUrls>) => {
      if (state.userDocumentToEdit?.id === document.id) state.userDocumentToEdit = withFiles(document)
    },
    refill: merge(),
    wipeOut: reset(initialState),
  },
})
