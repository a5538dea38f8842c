import { parseJson } from '#/lib/json.ts'
import { toastr, type ToastMessage } from '#/store/slices/toastr.ts'
import { store } from '#/store/store.ts'

type Toast = Pick<ToastMessage, 'title'> & Partial<ToastMessage>

export const showErrorToast = (toast: Toast) => store.dispatch(toastr.actions.showError({ message: '', ...toast }))

export const showSuccessToast = (toast: Toast) => store.dispatch(toastr.actions.showSuccess({ message: '', ...toast }))

const keptKey = 'keptToast'

/** For what has to be said while the app restarts. Only this tab says it. */
export const keepErrorToast = (toast: Toast) => sessionStorage.setItem(keptKey, JSON.stringify(toast))

export const showKeptToast = () => {
  const toast = parseJson<Toast>(sessionStorage.getItem(keptKey))
  sessionStorage.removeItem(keptKey)
  if (toast) showErrorToast(toast)
}
