/*
 * Carries the end date and the reason of a deactivation until it is sent or wiped; null means not
 * chosen yet.
 */
import { createSlice } from '@reduxjs/toolkit'
import { reset, set } from '#/store/reducers.ts'

const initialState = { deactivationEndDate: null as string | null, reason: null as string | null }

export const userDeactivation = createSlice({
  name: 'userDeactivation',
  initialState,
  reducers: {
    updateDeactivationEndDate: set('deactivationEndDate'),
    updateReason: set('reason'),
    wipeOut: reset(initialState),
  },
})
