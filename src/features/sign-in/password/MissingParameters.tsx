import { Navigate } from 'react-router'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { showErrorToast } from '#/store/toasts.ts'

/** For whoever opens a page without what it needs. */
export function MissingParameters() {
  useOnce(() => showErrorToast({ title: 'Error', message: 'Missing required parameters' }))
  return <Navigate to="/" replace />
}
