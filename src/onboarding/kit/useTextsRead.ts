import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { loadMissingTexts } from '#/i18n/setUp.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'

/** Whether the texts of all namespaces have come. The translation library calls itself ready after a failure too. */
export const useTextsRead = (namespaces: string[]): Read<true> => {
  const { i18n } = useTranslation(namespaces)
  const [isLoading, setLoading] = useState(false)
  const missing = namespaces.filter((one) => !i18n.hasResourceBundle(i18n.language, one))
  return {
    data: missing.length ? undefined : true,
    status: isLoading ? RequestStatus.pending : RequestStatus.error,
    reload: () => {
      setLoading(true)
      void loadMissingTexts(missing).finally(() => setLoading(false))
    },
  }
}
