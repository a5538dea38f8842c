import { useNavigate } from 'react-router'
import { isFirstPage } from '#/store/pageHistory.ts'

/** Goes back one step. Where the app was opened on this very screen, by a link or a message, that is its start page. */
export const useGoBack = (otherwise = '/') => {
  const navigate = useNavigate()
  return () => (isFirstPage() ? navigate(otherwise, { replace: true }) : navigate(-1))
}
