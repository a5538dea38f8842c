/*
 * Keeps what the branch finder works with: the known branches, the last search result, the search
 * text and the fetch status. Apart from `setStatus`, each reducer is tied to its state member by
 * the name given to `set`.
 */
import { createSlice } from '@reduxjs/toolkit'
import type { Branch } from '#/lib/records/branch.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { set, status } from '#/store/reducers.ts'

interface BranchState {
  branches?: Branch[]
  /** What the last search has found. */
  branchesInformation?: Branch[]
  fetchBranchesStatus: RequestStatus
  searchString: string
  /** The branch finder was opened from the sign-up. */
  isNavFromSignup: boolean
}

/**
 * Both lists start absent, so a reader can tell "not loaded yet" from an empty result.
 */
const initialState: BranchState = { fetchBranchesStatus: RequestStatus.none, searchString: '', isNavFromSignup: false }

export const branch = createSlice({
  name: 'branch',
  initialState,
  reducers: {
    setStatus: status(),
    setBranches: set('branches'),
    setBranchesInformation: set('branchesInformation'),
    setSearchString: set('searchString'),
    setBranchNavigation: set('isNavFromSignup'),
  },
})
