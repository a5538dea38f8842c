import type { UnknownAction } from '@reduxjs/toolkit'
import { randomString } from '#/lib/random.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { store } from '#/store/store.ts'

/** What a form hands over to the page where its files are chosen. A restart of the app there empties the form. */
export interface WaitingForm {
  id: string
  /** Fills it again. */
  refill: UnknownAction
  /** The names of the files that it has already: they themselves can't be kept. */
  files: string[]
}

/** Those that no restart has emptied, or that have been filled again: the user may have typed more since. */
const filled = new Set<string>()

export const waitingForm = (path: string, refill: UnknownAction): WaitingForm => {
  const id = randomString(8)
  filled.add(id)
  return { id, refill, files: PendingDocuments.getDocuments(path).map(({ name }) => name) }
}

/** Fills a form that a restart has emptied, and tells whether it has lost files. */
export const refillForm = ({ id, refill, files }: WaitingForm) => {
  if (filled.has(id)) return false
  filled.add(id)
  store.dispatch(refill)
  return files.length > 0
}
