import { createSlice } from '@reduxjs/toolkit'
import type { NewCase } from '#/lib/records/case.ts'
import { set } from '#/store/reducers.ts'

interface CasesState {
  /** What has been typed into a new case, while the user picks its file on another page. */
  newCase: NewCase | undefined
}

const initialState: CasesState = { newCase: undefined }

/** Support cases; mounted as `case`. */
export const cases = createSlice({
  name: 'case',
  initialState,
  reducers: { setNewCase: set('newCase') },
})
