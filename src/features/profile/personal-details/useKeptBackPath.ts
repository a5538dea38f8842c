import { useState } from 'react'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { readText, removeStored, writeText } from '#/store/storage.ts'

const key = 'profileDetailsBackButton'

/** The pickers return without a way back: until the user leaves by it, the screen keeps its own. */
export const useKeptBackPath = () => {
  const backPath = useBackPath()
  const [kept] = useState(() => backPath ?? readText(key) ?? '/profile')
  useOnce(() => writeText(key, kept))
  return [kept, () => removeStored(key)] as const
}
