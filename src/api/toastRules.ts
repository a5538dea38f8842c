import type { ToastMessage } from '#/store/slices/toastr.ts'

const timeoutToast = { title: 'common:error.title', message: 'common:error.notificationTimeoutError' }
export const networkToast = { title: 'Network error', message: 'Please, try again or check your internet connection' }
/** For a sign-in that has failed though everybody has answered. */
export const refusalToast = { title: 'common:error.title', message: 'common:error.loginHint' }
/** For a session that can't be renewed. */
export const sessionEndToast = { title: 'common:error.refreshTokenFailed', message: 'common:error.loginHint' }

/** What a caller says to the toast of its failed request; null where it has reached its aim all the same. */
export type ToastAnswer = boolean | ToastMessage | null | undefined

/** A failed request shows one toast at most; a time-out shows also where the caller is quiet. */
export const chooseToast = (errorName: string | undefined, answer: ToastAnswer) => {
  // The start page tells of it.
  if (errorName === 'AccountDeleted') return undefined
  if (typeof answer === 'object') return answer
  if (answer === true) return networkToast
  if (errorName === 'TimeoutError' || errorName === 'Error') return timeoutToast
  return answer === false ? undefined : networkToast
}
