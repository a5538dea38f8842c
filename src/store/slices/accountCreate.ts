/*
 * Keeps the entries of the sign-up form and the list of industries in memory. Each setter replaces
 * its whole member, so a step has to dispatch the complete object: fields it leaves out are lost.
 */
import { createSlice } from '@reduxjs/toolkit'
import { reset, set } from '#/store/reducers.ts'

/**
 * Also what `setInitialState` returns to; the casts leave field names and value types unchecked.
 */
const initialState = {
  signUp: {
    emailAddress: '',
    emailAddressConfirm: '',
    password: '',
    passwordConfirm: '',
    authorizeToWork: '',
    ageConfirmation: '',
    marketing: false,
    terms: false,
    smsPreferences: false,
  } as Record<string, unknown>,
  personalDetails: {
    firstName: '',
    lastName: '',
    countryId: '',
    city: '',
    callingCodeCountryId: '',
    phone: '',
    country: '',
    callingCode: '',
    industries: '',
  } as Record<string, unknown>,
  industries: [] as { id: string | number; name: string }[],
}

/** The sign-up form between its steps. */
export const accountCreate = createSlice({
  name: 'accountCreate',
  initialState,
  reducers: {
    setSignUp: set('signUp'),
    setPersonalDetails: set('personalDetails'),
    setIndustries: set('industries'),
    setInitialState: reset(initialState),
  },
})
