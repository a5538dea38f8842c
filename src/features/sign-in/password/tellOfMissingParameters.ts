import { toastr } from '#/store/slices/toastr.ts'
import { store } from '#/store/store.ts'

export const tellOfMissingParameters = () =>
  store.dispatch(toastr.actions.showError({ title: 'Error', message: 'Missing required parameters' }))
