import { useState } from 'react'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { readText, removeStored, type StorageKey, writeText } from '#/store/storage.ts'

/** The way back of a screen to which others return without naming one: it is kept until the user leaves by it. */
export const useKeptBackPath = (key: StorageKey, usual: string) => {
  const named = useBackPath()
  const [backPath] = useState(() => named ?? readText(key) ?? usual)
  useOnce(() => writeText(key, backPath))
  return [backPath, () => removeStored(key)] as const
}
