import { apiService } from '#/api/apiService.ts'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import type { Extras } from '#/api/verbs.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { useSaves } from '#/components/hooks/useSaves.ts'
import { readProfile } from '#/data/profile.ts'
import { newEntry, saveNew } from '#/data/sendOnce.ts'
import type { UserDocument, UserDocumentWithUrls, UserProfile } from '#/lib/records/user.ts'
import { changed, nextMoment, saveRecord, savesOf, without, withSaves } from '#/store/knownRecords.ts'
import { auth, singleTypes } from '#/store/slices/auth.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { store, useAppSelector } from '#/store/store.ts'

const name = 'documents'

/**
 * What `choose` takes of the user's documents. Those that the stored profile names are there at once, while the backend's
 * are asked for.
 */
const useDocuments = <Chosen>(choose: (documents: UserDocument[]) => Chosen): Read<Chosen> => {
  const stored = useAppSelector((state) => state.auth.userProfile?.documents)
  const load = async (tenantId: number, userId: string) => (await readProfile(tenantId, userId)).documents ?? []
  const { data = stored, status, reload } = useOwnRead(load, '', { record: name })
  return { data: data && choose(data), status, reload }
}

/** The user's documents of the given types, or all of them. */
export const useUserDocuments = (types?: string[]) =>
  useDocuments((documents) => documents.filter(({ type }) => !types || types.includes(type)))

/** The one document of a type, or null. Where there are several, none is the one. */
export const useUserDocument = (wanted: string) =>
  useDocuments((documents) => {
    const [document, another] = documents.filter(({ type }) => type === wanted)
    if (!another) return document ?? null
    console.error(`Single document fetch has been called, but multiple documents are found of type: ${wanted}`)
    return null
  })

const note = (saved: UserDocument) => store.dispatch(auth.actions.saveDocument(saved))

interface NewDocument {
  type: string
  /** Its title. A document that has none bears the name of its file. */
  name?: string
  files?: File[]
}

/** Sends a new document; the stored profile names it from then on. */
export const sendDocument = async (document: NewDocument, send: (extras: Extras) => Promise<UserDocument>) => {
  const { type, files = [], name: title = files[0]?.name } = document
  const isSingle = singleTypes.includes(type)
  const { tenant, auth: session } = store.getState()
  const search = {
    // A CV takes the place of the former one, however often it is sent.
    sent: !isSingle && [type, title, files.map(({ size }) => size)],
    load: (extras: Extras) => apiService.fetchUserProfile(tenant.tenantId!, session.userId!, extras),
    find: newEntry(
      (profile: UserProfile) => profile.documents,
      (one) => one.type === type && (title === undefined || one.name === title),
    ),
  }
  const saved = await saveNew(name, send, search, isSingle ? { id: type } : undefined)
  note(saved)
  return saved
}

/** A document with its files, for the form that changes it. What is being saved of it counts already. */
export const fetchDocument = async (tenantId: number, userId: string, id: string) => {
  const askedAt = nextMoment()
  const data = await apiService.fetchDocumentWithUrls(tenantId, userId, id)
  return withSaves({ data, askedAt }, savesOf(name))
}

export const changeDocument = (document: Parameters<typeof apiService.updateDocument>[0] & { id: string }) => {
  const { id, type, name: title } = document
  const change = changed(id, document)
  const sendAndNote = async () => {
    await apiService.updateDocument(document)
    const known = store.getState().auth.userProfile?.documents?.find((one) => one.id === id)
    if (known) note({ ...known, type, name: title })
    // An older visit of its form may still be open below.
    const { userDocumentToEdit: opened } = store.getState().personalDocuments
    if (opened) store.dispatch(personalDocuments.actions.setUserDocumentToEdit(change(opened) as UserDocumentWithUrls))
  }
  return saveRecord(name, sendAndNote, { id, change })
}

/** Whether a document has been deleted since its form was opened. */
export const useIsDeleted = (opened: UserDocumentWithUrls | null) => {
  const [saves] = useSaves(name)
  return opened !== null && !withSaves({ data: opened, askedAt: 0 }, saves)
}

/** The names of its files are reported. */
const remove = async (id: string, files: string | string[], send: () => Promise<unknown>) => {
  await saveRecord(name, send, { id, changeAfter: without(id) })
  trackFileOperation(FileOperation.delete, files)
  store.dispatch(auth.actions.removeDocument({ id }))
}

/** Most documents have one file, and bear its name. */
export const deleteDocument = (
  tenantId: number,
  userId: string,
  { id, name: title, files = title }: { id: string; name: string; files?: string | string[] },
) => remove(id, files, () => apiService.deleteDocument(tenantId, userId, id))

/** Files of a support case are documents of the user, too. */
export const deleteCaseAttachment = (
  tenantId: number,
  userId: string,
  caseNumber: string,
  { id, name: title }: UserDocument,
) => remove(id, title, () => apiService.deleteCaseAttachment(tenantId, userId, caseNumber, id))
