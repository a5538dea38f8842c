import { shared } from '#/store/slices/shared.ts'
import { removeStored } from '#/store/storage.ts'
import type { AppDispatch } from '#/store/store.ts'

/** Remembers what a guest was about to do, so that a later sign-in can go on with it. */
export const setRedirect = (dispatch: AppDispatch, redirectInitiatedFrom: string | null, redirectTo: string | null) =>
  dispatch(shared.actions.redirectTo({ redirectTo, redirectInitiatedFrom }))

/** The guest has gone on without an account: a later sign-in begins at home. */
export const forgetRedirect = (dispatch: AppDispatch) => {
  removeStored('applyForJob')
  removeStored('attemptedPath')
  setRedirect(dispatch, null, null)
}
