import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { reset } from '#/store/reducers.ts'

interface Redirect {
  /** Where to return after a sign-in. */
  redirectTo: string | null
  /** The action that a guest was about to take; the start page is in guest-apply mode while it is set. */
  redirectInitiatedFrom: string | null
}

const initialState: Redirect & { carouselSlide: number } = {
  redirectTo: null,
  redirectInitiatedFrom: null,
  carouselSlide: 0,
}

export const shared = createSlice({
  name: 'shared',
  initialState,
  reducers: {
    redirectTo: (state, { payload }: PayloadAction<Redirect>) => void Object.assign(state, payload),
    wipeOut: reset(initialState),
    setCarouselSlide: (state, { payload }: PayloadAction<{ carouselSlide: number }>) => {
      state.carouselSlide = payload.carouselSlide
    },
  },
})
