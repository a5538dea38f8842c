/*
 * Shows one fixed error toast each time it is called.
 */
import { showErrorToast } from '#/store/toasts.ts'

export const tellOfMissingParameters = () => showErrorToast({ title: 'Error', message: 'Missing required parameters' })
