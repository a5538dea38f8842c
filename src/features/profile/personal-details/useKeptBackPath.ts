import { useState } from 'react'
import { useLocation } from 'react-router'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { readText, removeStored, writeText } from '#/store/storage.ts'

const key = 'profileDetailsBackButton'

/** The pickers return without a way back: until the user leaves by it, the screen keeps its own. */
export const useKeptBackPath = () => {
  const { backPath } = (useLocation().state ?? {}) as { backPath?: string }
  const [kept] = useState(() => backPath ?? readText(key) ?? '/profile')
  useOnce(() => writeText(key, kept))
  return [kept, () => removeStored(key)] as const
}
