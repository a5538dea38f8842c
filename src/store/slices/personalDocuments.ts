import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { reset, set } from '#/store/reducers.ts'

interface DocumentForm {
  type: string
  title: string
  number: string
  expiration: string
  comment: string
}

const initialState: DocumentForm & { userDocumentToEdit: UserDocumentWithUrls | null } = {
  type: UserDocumentType.other,
  title: '',
  number: '',
  expiration: new Date().toISOString(),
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
    setUserDocumentToEdit: set('userDocumentToEdit'),
    wipeOut: reset(initialState),
  },
})
