import { createSlice } from '@reduxjs/toolkit'
import { reset, set } from '#/store/reducers.ts'

/** Each text is a translation key or plain text. */
export interface ToastMessage {
  title: string
  message: string
}

const empty: ToastMessage = { title: '', message: '' }
const initialState = { error: empty, success: empty }

/** A mailbox for one message of each kind, emptied by the toast host. */
export const toastr = createSlice({
  name: 'toastr',
  initialState,
  reducers: { showError: set('error'), showSuccess: set('success'), clear: reset(initialState) },
})
