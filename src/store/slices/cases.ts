import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, set, status } from '#/store/reducers.ts'

interface SupportCase {
  caseNumber: string
  caseComments?: unknown
  [member: string]: unknown
}

interface UserCases {
  cases: SupportCase[]
  caseType: Record<string, unknown>
  caseReason: Record<string, unknown>
  caseStatus: Record<string, unknown>
}

interface CasesState extends UserCases {
  fetchCases: RequestStatus
  fetchCaseComments: RequestStatus
  addCase: RequestStatus
  updateStatus: string
  caseCategories?: unknown
}

const initialState: CasesState = {
  cases: [],
  caseType: {},
  caseReason: {},
  caseStatus: {},
  fetchCases: RequestStatus.none,
  fetchCaseComments: RequestStatus.none,
  addCase: RequestStatus.none,
  updateStatus: '',
}

/** Support cases; mounted as `case`. */
export const cases = createSlice({
  name: 'case',
  initialState,
  reducers: {
    setStatus: status(),
    setUserCases: (state, { payload }: PayloadAction<Partial<UserCases>>) => void Object.assign(state, payload),
    setCaseCategories: set('caseCategories'),
    setCaseComments: (state, { payload }: PayloadAction<{ caseNumber: string; comments: unknown }>) => {
      const found = state.cases.find(({ caseNumber }) => caseNumber === payload.caseNumber)
      if (found) found.caseComments = payload.comments
    },
    setUpdateStatus: set('updateStatus'),
    noop: same,
  },
})
