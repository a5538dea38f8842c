import { useSyncExternalStore } from 'react'
import { lastEndOf, listenToSaves, savesOf } from '#/store/knownRecords.ts'

/** The saves of a kind of the user's records, and the moment at which the last one has ended. */
export const useSaves = (record = '') => {
  const saves = useSyncExternalStore(listenToSaves, () => savesOf(record))
  return [saves, lastEndOf(saves)] as const
}
