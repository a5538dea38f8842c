import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { readDay } from '#/i18n/dates.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { store } from '#/store/store.ts'

const { saveState, setUserDocumentToEdit, wipeOut } = personalDocuments.actions

/** Empties the form, or fills it with a stored document. All that is typed from then on outlives the ways to its files. */
export const startDocument = (document?: UserDocumentWithUrls) => {
  PendingDocuments.clearDocuments()
  store.dispatch(wipeOut())
  if (!document) return
  const { type, name: title, number, expiration, comment } = document
  store.dispatch(setUserDocumentToEdit(document))
  store.dispatch(
    saveState({
      type,
      title,
      number: number ?? '',
      expiration: readDay(expiration)?.toISOString() ?? null,
      comment: comment ?? '',
    }),
  )
}
