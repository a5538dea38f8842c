/*
 * Collects the employee's details and password across the account-linking form, and notes when the
 * account has been created.
 */
import { createSlice } from '@reduxjs/toolkit'
import { reset, set } from '#/store/reducers.ts'

const initialState = {
  empDetails: {
    firstName: '',
    lastName: '',
    ssnSin: '',
    postalCode: '',
    otpEmail: null as string | null,
    userId: null as string | null,
  },
  password: '',
  createdAccount: false,
}

/** The account-linking form. */
export const linkAccount = createSlice({
  name: 'linkAccount',
  initialState,
  reducers: {
    setEmployeeDetails: set('empDetails'),
    // Needs no payload and can only set true; `reset` is given the state in which it is false.
    setCreatedAccount: (state) => {
      state.createdAccount = true
    },
    setPassword: set('password'),
    reset: reset(initialState),
  },
})
