/*
 * Holds a single application beside the status of its request. The two are set by separate
 * actions, and `currentApplication` is missing until the first `setApplication`.
 */
import { createSlice } from '@reduxjs/toolkit'
import type { Application } from '#/lib/records/assignment.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { set, status } from '#/store/reducers.ts'

export const application = createSlice({
  name: 'application',
  initialState: { fetchApplicationStatus: RequestStatus.none } as {
    fetchApplicationStatus: RequestStatus
    currentApplication?: Application
  },
  reducers: { setStatus: status(), setApplication: set('currentApplication') },
})
