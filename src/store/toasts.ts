import { parseJson } from '#/lib/json.ts'
import { toastr, type ToastMessage } from '#/store/slices/toastr.ts'
import { removeStored, takeJson, writeJson } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

type Toast = Pick<ToastMessage, 'title'> & Partial<ToastMessage>

export const showErrorToast = (toast: Toast) => store.dispatch(toastr.actions.showError({ message: '', ...toast }))

export const showSuccessToast = (toast: Toast) => store.dispatch(toastr.actions.showSuccess({ message: '', ...toast }))

const keptKey = 'keptToast'

/** For what has to be said while the app restarts. Only this tab says it. */
export const keepErrorToast = (toast: Toast) => sessionStorage.setItem(keptKey, JSON.stringify(toast))

/** Said at the next start, also after the phone has ended the app, unless the returned function runs before. */
export const keepForNextStart = (toast: Toast) => {
  writeJson(keptKey, toast)
  return () => removeStored(keptKey)
}

export const showKeptToast = () => {
  const ofPhone = takeJson<Toast>(keptKey)
  const toast = parseJson<Toast>(sessionStorage.getItem(keptKey)) ?? ofPhone
  sessionStorage.removeItem(keptKey)
  if (toast) showErrorToast(toast)
}
