let documents: File[] = []
/** The route of the form for which they were chosen. */
let owner: string | undefined

/**
 * The files that the user has chosen and that wait for the form which sends them. Files don't belong in a slice. Whoever
 * starts a form empties the list, and so does the end of a session. A form that names its route gets none that were
 * chosen for another one, wherever the user has been meanwhile.
 */
export const PendingDocuments = {
  /** A file takes the place of one with the same name. */
  addDocumentOverride: (file: File) => {
    PendingDocuments.removeDocument(file)
    documents.push(file)
  },
  addDocuments: (files: Iterable<File>, form?: string) => {
    if (form !== owner) PendingDocuments.clearDocuments()
    owner = form
    for (const file of files) PendingDocuments.addDocumentOverride(file)
  },
  removeDocument: ({ name }: File) => {
    documents = documents.filter((document) => document.name !== name)
  },
  getDocuments: (form = owner) => (owner === undefined || form === owner ? [...documents] : []),
  /** A save that ends late names its form: by then others may wait for another one. */
  clearDocuments: (form = owner) => {
    if (form !== owner) return
    documents = []
    owner = undefined
  },
}
