import dayjs, { type Dayjs } from 'dayjs'
import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { changeDocument, sendDocument } from '#/data/documents.ts'
import { toEnglishDate } from '#/i18n/dates.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'

export interface DocumentForm {
  type: string
  title: string
  number: string
  /** A text after the phone has ended the app meanwhile. */
  expiration: Dayjs | string | null
  comment: string
}

interface Owner {
  tenantId: number
  userId: string
}

const create = ({ tenantId, userId }: Owner, form: DocumentForm, expiration: string, files: File[], extras: Extras) => {
  const { type, title, number, comment } = form
  if (files.length)
    return apiService.createDocument(tenantId, userId, files, type, number, expiration, comment, title, extras)
  return apiService.createDocumentWithoutFiles(
    { tenantId, userId, type, number, expiration, comment, name: title },
    extras,
  )
}

/**
 * Sends the form: as a change of the stored document, or as a new one with the files that wait for it. `changes` are those
 * that its user has made.
 */
export const saveDocument = async (
  owner: Owner,
  form: DocumentForm,
  edited: UserDocumentWithUrls | null,
  files: File[],
  changes: Partial<DocumentForm>,
) => {
  const expiration = toEnglishDate(form.expiration ? dayjs(form.expiration) : null)
  if (!edited)
    return sendDocument({ type: form.type, name: form.title, files }, (extras) =>
      create(owner, form, expiration, files, extras),
    )
  // A part that is empty goes out only where its user has emptied it.
  const partOf = (name: keyof DocumentForm, value: string) => (value || name in changes ? value : undefined)
  return changeDocument({
    ...owner,
    id: edited.id,
    type: form.type,
    name: form.title,
    number: partOf('number', form.number),
    expiration: partOf('expiration', 'expiration' in changes ? expiration : (edited.expiration ?? '')),
    comment: partOf('comment', form.comment),
  })
}
