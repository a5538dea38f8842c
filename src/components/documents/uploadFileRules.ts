import { numbered, type ValueOf } from '#/lib/constantTable.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import { extensionOf, mediaTypes } from '#/lib/mediaTypes.ts'

/** What the backend takes from a user. */
export const uploadFileRules = {
  maxUploadSizeMb: 3,
  allowedFileExtensions: [...mediaTypes.keys()],
  /** The types of documents that the user keeps under "Documents". */
  personalDocumentTypes: [UserDocumentType.id, UserDocumentType.drivingLicence, UserDocumentType.other],
}

export const bytesOf = (megabytes: number) => megabytes * 1024 * 1024

export const mimeTypesForExtensions = (extensions: string[]) =>
  extensions.map((extension) => mediaTypes.get(extension) ?? '')

export const FileValidationError = numbered({ FILE_TOO_BIG: 1, FILE_EXTENSION_NOT_SUPPORTED: 2, FILE_EMPTY: 3 })
export type FileValidationError = ValueOf<typeof FileValidationError>

/** A ".jpeg" is taken wherever a ".jpg" is. */
const isOneOf = (extensions: string[], extension: string) => {
  const mimeType = mediaTypes.get(extension)
  return extensions.some((one) => one === extension || (mimeType && mimeType === mediaTypes.get(one)))
}

/** What a cloud store tells of a file before its download, some without the size. */
export type FileFacts = Pick<File, 'name'> & { size?: number }

/** Why a file can't be taken, or null. */
export const validateFile = (
  { name, size = 1 }: FileFacts,
  sizeLimit = uploadFileRules.maxUploadSizeMb,
  extensions = uploadFileRules.allowedFileExtensions,
): FileValidationError | null => {
  if (size > bytesOf(sizeLimit)) return FileValidationError.FILE_TOO_BIG
  if (!isOneOf(extensions, extensionOf(name))) return FileValidationError.FILE_EXTENSION_NOT_SUPPORTED
  return size ? null : FileValidationError.FILE_EMPTY
}

const refusals: Record<number, { title: string; text: string }> = {
  [FileValidationError.FILE_TOO_BIG]: {
    title: 'error-dialog.fileSizeLimitExceeds',
    text: 'error-dialog.fileSizeLimitExceedsText',
  },
  [FileValidationError.FILE_EXTENSION_NOT_SUPPORTED]: {
    title: 'error-dialog.fileTypeNotSupported',
    text: 'error-dialog.fileTypeNotSupportedText',
  },
  [FileValidationError.FILE_EMPTY]: { title: 'error-dialog.fileEmpty', text: 'error-dialog.fileEmptyText' },
}

/** The keys of the dialog that says so. */
export const fileErrorDialogText = (error: number) =>
  refusals[error] ?? { title: 'Unknown error', text: 'Unknown error' }
