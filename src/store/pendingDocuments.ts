let documents: File[] = []

/**
 * The files that the user has chosen and that wait for the form which sends them. Files don't belong in a slice. Whoever
 * starts a form empties the list, and so does the end of a session.
 */
export const PendingDocuments = {
  /** A file takes the place of one with the same name. */
  addDocumentOverride: (file: File) => {
    PendingDocuments.removeDocument(file)
    documents.push(file)
  },
  addDocuments: (files: Iterable<File>) => {
    for (const file of files) PendingDocuments.addDocumentOverride(file)
  },
  removeDocument: ({ name }: File) => {
    documents = documents.filter((document) => document.name !== name)
  },
  getDocuments: () => [...documents],
  clearDocuments: () => {
    documents = []
  },
}
