import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { NewCase, UserCases } from '#/lib/records/case.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { set, status } from '#/store/reducers.ts'

interface CasesState extends UserCases {
  fetchCases: RequestStatus
  /** What has been typed into a new case, while the user picks its file on another page. */
  newCase: NewCase | undefined
}

const initialState: CasesState = {
  cases: [],
  caseType: {},
  caseReason: {},
  caseStatus: {},
  fetchCases: RequestStatus.none,
  newCase: undefined,
}

/** Support cases; mounted as `case`. */
export const cases = createSlice({
  name: 'case',
  initialState,
  reducers: {
    setStatus: status(),
    setUserCases: (state, { payload }: PayloadAction<Partial<UserCases>>) => void Object.assign(state, payload),
    setNewCase: set('newCase'),
  },
})
