import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { lackingTexts, loadMissingTexts } from '#/i18n/setUp.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'

/**
 * Whether the texts of all namespaces have come; the translation library calls itself ready after a failure too. Where
 * each of them is `needed`, one that the backend doesn't have counts as a failure.
 */
export const useTextsRead = (namespaces: string[], needed = false): Read<true> => {
  // Waits for them, and has the page drawn again when missing ones come.
  useTranslation(namespaces)
  const [isLoading, setLoading] = useState(false)
  const lacking = lackingTexts(namespaces, needed)
  return {
    data: lacking.length ? undefined : true,
    status: isLoading ? RequestStatus.pending : RequestStatus.error,
    reload: () => {
      setLoading(true)
      void loadMissingTexts(lacking).finally(() => setLoading(false))
    },
  }
}
