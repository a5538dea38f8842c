/*
 * Reads, uploads, changes and deletes a user's documents. Uploads travel as multipart forms built
 * by formOf, and those with files report the file names to trackFileOperation before the request
 * starts. Creating leaves out what is empty, while updating tells an empty text from a missing
 * one.
 */
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { path } from '#/api/path.ts'
import { type Extras, get, type Id, patch, post, remove } from '#/api/verbs.ts'
import type { UserDocument, UserDocumentWithUrls } from '#/lib/records/user.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

/**
 * An array or a FileList fits. The uploads go through it twice, for the names and for the form, so
 * a generator would be used up before the second pass.
 */
type Files = Iterable<File>

interface DocumentRecord {
  tenantId: Id
  userId: Id
  id: Id
  type: string
  name: string
  number?: string
  expiration?: string
  comment?: string
}

/** A form with the files first, then the named parts in their order; an empty text makes no part. */
export const formOf = (files: Files, parts: Record<string, string | Blob | null | undefined>) => {
  const form = new FormData()
  for (const file of files) form.append('file', file)
  // A Blob is truthy even with no bytes in it, so it makes a part.
  for (const [name, value] of Object.entries(parts)) if (value) form.append(name, value)
  return form
}

const namesOf = (files: Files) => Array.from(files, ({ name }) => name)

/**
 * For replies that are the bytes of a file.
 */
const bytes = (storeUpdate?: StoreUpdate) => ({ storeUpdate, responseType: 'arraybuffer' })

export const documentEndpoints = {
  fetchDocument: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    get<ArrayBuffer>(path`tenant/${t}/user/${u}/document/${id}`, bytes(s)),
  fetchDocumentUrl: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    get<ArrayBuffer>(path`tenant/${t}/user/${u}/documentUrl/${id}`, bytes(s)),
  fetchDocumentWithUrls: (t: Id, u: Id, id: Id, s?: Extras) =>
    get<UserDocumentWithUrls>(path`tenant/${t}/user/${u}/document-with-urls/${id}`, s),
  createDocument: (
    t: Id,
    u: Id,
    files: Files,
    documentType: string,
    number?: string,
    expiration?: string,
    comment?: string,
    title?: string,
    s?: Extras,
  ) => {
    // Reported before the request, so an upload that then fails has been reported too.
    trackFileOperation(FileOperation.upload, namesOf(files))
    // With number and expiration empty and no title, only `documentType` and `comment` follow the
    // files.
    const form = formOf(files, { documentType, number, expiration, comment, title })
    return post<UserDocument>(path`tenant/${t}/user/${u}/documentWithFiles`, form, s)
  },
  createDocumentRawData: (
    t: Id,
    u: Id,
    fileData: string,
    documentType: string,
    number?: string,
    expiration?: Date,
    comment?: string,
    s?: Extras,
  ) => {
    // The content is a text part here, so there are no files to list or report. An invalid Date
    // makes toISOString throw, which apiService turns into a rejection.
    const form = formOf([], { fileData, documentType, number, expiration: expiration?.toISOString(), comment })
    return post<UserDocument>(path`tenant/${t}/user/${u}/documentRawData`, form, s)
  },
  createDocumentWithoutFiles: (record: Omit<DocumentRecord, 'id'>, s?: Extras) =>
    post<UserDocument>(path`tenant/${record.tenantId}/user/${record.userId}/document`, record, s),
  updateDocumentAddDocumentUrls: (t: Id, u: Id, id: Id, files: Files, s?: Extras) => {
    trackFileOperation(FileOperation.update, namesOf(files))
    // The form holds the files and nothing else.
    return patch<UserDocumentWithUrls>(path`tenant/${t}/user/${u}/document/${id}/addUrls`, formOf(files, {}), s)
  },
  // Without `urlsToRemove` the form has no such part; `[{ id: 4 }, { id: 9 }]` becomes "4,9".
  updateDocument: (record: DocumentRecord, urlsToRemove?: { id: Id }[], files: Files = [], s?: StoreUpdate) => {
    const { tenantId, userId, id, type, name, number, expiration, comment } = record
    // Type and name go through formOf, so an empty one is left out and can't clear what is stored.
    const form = formOf(files, { type, name })
    // An empty text takes away what is stored; what isn't given stays.
    for (const [part, value] of Object.entries({ number, expiration, comment }))
      if (value !== undefined) form.append(part, value)
    // Also an empty list is sent: it removes nothing.
    if (urlsToRemove) form.append('urlsToRemove', urlsToRemove.map((url) => url.id).join(','))
    trackFileOperation(FileOperation.update, namesOf(files))
    return patch(path`tenant/${tenantId}/user/${userId}/document/${id}`, form, s)
  },
  deleteDocument: (t: Id, u: Id, id: Id) => remove(path`tenant/${t}/user/${u}/document/${id}`),
  // A file that is gone already, a 404, counts as deleted; a 403 still rejects.
  deleteDocumentUrl: (t: Id, u: Id, id: Id) => remove(path`tenant/${t}/user/${u}/documentUrl/${id}`),
}
