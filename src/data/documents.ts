import { apiService } from '#/api/apiService.ts'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { startingFrom } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { readProfile } from '#/data/profile.ts'
import type { UserDocument } from '#/lib/records/user.ts'
import { auth } from '#/store/slices/auth.ts'
import { store, useAppSelector } from '#/store/store.ts'

/**
 * What `choose` takes of the user's documents. Those that the stored profile names are there at once, while the backend's
 * are asked for.
 */
const useDocuments = <Chosen>(choose: (documents: UserDocument[]) => Chosen, types?: string) => {
  const stored = useAppSelector((state) => state.auth.userProfile?.documents)
  const read = useOwnRead(async (tenantId, userId) => {
    const { documents } = await readProfile(tenantId, userId)
    return choose(documents ?? [])
  }, types)
  return startingFrom(read, stored && choose(stored))
}

/** The user's documents of the given types, or all of them. */
export const useUserDocuments = (types?: string[]) =>
  useDocuments((documents) => documents.filter(({ type }) => !types || types.includes(type)), types?.join())

/** The one document of a type, or null. Where there are several, none is the one. */
export const useUserDocument = (wanted: string) =>
  useDocuments((documents) => {
    const [document, another] = documents.filter(({ type }) => type === wanted)
    if (!another) return document ?? null
    console.error(`Single document fetch has been called, but multiple documents are found of type: ${wanted}`)
    return null
  }, wanted)

/** For what saves a document: the stored profile names it from then on. */
export const noteDocument = (saved: UserDocument) => store.dispatch(auth.actions.saveDocument(saved))

const noteDeleted = (id: string, files: string | string[]) => {
  trackFileOperation(FileOperation.delete, files)
  store.dispatch(auth.actions.removeDocument({ id }))
}

/** The names of its files are reported; most documents have one, and bear its name. */
export const deleteDocument = async (
  tenantId: number,
  userId: string,
  { id, name, files = name }: { id: string; name: string; files?: string | string[] },
) => {
  await apiService.deleteDocument(tenantId, userId, id)
  noteDeleted(id, files)
}

/** Files of a support case are documents of the user, too. */
export const deleteCaseAttachment = async (
  tenantId: number,
  userId: string,
  caseNumber: string,
  { id, name }: UserDocument,
) => {
  await apiService.deleteCaseAttachment(tenantId, userId, caseNumber, id)
  noteDeleted(id, name)
}
