import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { cases } from '#/store/slices/cases.ts'
import { store } from '#/store/store.ts'

/** Empties the form for a new case. From then on, what is typed and the picked file outlive the way to the file. */
export const startCase = (form?: string) => {
  PendingDocuments.clearDocuments(form)
  store.dispatch(cases.actions.setNewCase(undefined))
}
