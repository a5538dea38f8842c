import { useEffect } from 'react'
import { removeStored } from '#/store/storage.ts'

/**
 * For the page on which the user has become a guest. Stepping back from it meets a guard, which notes the page for after
 * the next sign-in: nobody wants to begin by leaving again.
 */
export const useLastPage = () => {
  useEffect(() => () => void setTimeout(() => removeStored('attemptedPath')), [])
}
