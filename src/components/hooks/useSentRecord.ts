import { useState } from 'react'

/**
 * For a form that reads its record while it saves it. What is saved shows in the record at once: here it would look like
 * an earlier entry. So the form goes on with the record as it was, unless the save fails. `send` runs it.
 */
export const useSentRecord = <Data>(record: Data) => {
  const [former, keep] = useState<{ record: Data }>()
  const send = async (save: () => Promise<unknown>) => {
    keep({ record })
    try {
      await save()
    } catch (error) {
      keep(undefined)
      throw error
    }
  }
  return [former ? former.record : record, send] as const
}
