import { toastr, type ToastMessage } from '#/store/slices/toastr.ts'
import { store } from '#/store/store.ts'

type Toast = Pick<ToastMessage, 'title'> & Partial<ToastMessage>

export const showErrorToast = (toast: Toast) => store.dispatch(toastr.actions.showError({ message: '', ...toast }))

export const showSuccessToast = (toast: Toast) => store.dispatch(toastr.actions.showSuccess({ message: '', ...toast }))
