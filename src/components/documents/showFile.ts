import { FileOperation, openFile, trackFileOperation } from '#/api/fileOperations.ts'

/** Opens what has come of a file, under its name. Without content nothing happens. */
export const showFile = async (content: ArrayBuffer | undefined, name: string) => {
  if (!content?.byteLength) return
  await openFile(new Blob([content]), name)
  trackFileOperation(FileOperation.download, name)
}
