import type { UnknownAction } from '@reduxjs/toolkit'
import { PendingDocuments } from '#/store/pendingDocuments.ts'

/** What a form hands over to the page where its files are chosen. A reload there empties the form. */
export interface WaitingForm {
  /** Fills it again. */
  refill: UnknownAction
  /** The names of the files that it has already: they themselves can't be kept. */
  files: string[]
}

const filesOf = (path: string) => PendingDocuments.getDocuments(path).map(({ name }) => name)

export const waitingForm = (path: string, refill: UnknownAction): WaitingForm => ({ refill, files: filesOf(path) })

export const lostFiles = (path: string, form?: WaitingForm) => {
  const kept = filesOf(path)
  return form?.files.filter((name) => !kept.includes(name)) ?? []
}
