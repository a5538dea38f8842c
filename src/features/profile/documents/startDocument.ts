import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { store } from '#/store/store.ts'

const { setUserDocumentToEdit, wipeOut } = personalDocuments.actions

/** Empties the form, or fills it with a stored document. All that is typed from then on outlives the ways to its files. */
export const startDocument = (document?: UserDocumentWithUrls) => {
  PendingDocuments.clearDocuments()
  store.dispatch(wipeOut())
  if (document) store.dispatch(setUserDocumentToEdit(document))
}
