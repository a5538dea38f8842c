import dayjs, { type Dayjs } from 'dayjs'
import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { changeDocument, sendDocument } from '#/data/documents.ts'
import { readDay, toEnglishDate } from '#/i18n/dates.ts'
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

/** A part that is empty goes out only where that takes away what is stored. */
const partOf = (value: string, stored: unknown) => (value || stored ? value : undefined)

/** Sends the form: as a change of the stored document, or as a new one with the files that wait for it. */
export const saveDocument = async (
  owner: Owner,
  form: DocumentForm,
  edited: UserDocumentWithUrls | null,
  files: File[],
) => {
  const expiration = toEnglishDate(form.expiration ? dayjs(form.expiration) : null)
  if (!edited)
    return sendDocument({ type: form.type, name: form.title, files }, (extras) =>
      create(owner, form, expiration, files, extras),
    )
  return changeDocument({
    ...owner,
    id: edited.id,
    type: form.type,
    name: form.title,
    number: partOf(form.number, edited.number),
    // One that can't be read hasn't been on show: nobody has taken it away.
    expiration: partOf(expiration, readDay(edited.expiration)),
    comment: partOf(form.comment, edited.comment),
  })
}
