/*
 * Checks the upload rules at their edges: the exact size limit, empty and unknown sizes, upper
 * case, related extensions and names without a usable one.
 */
import { expect, test } from 'vitest'
import { fileErrorDialogText, FileValidationError, validateFile } from '#/components/documents/uploadFileRules.ts'

/**
 * Equals the default of 3 MB: 3145728 bytes pass and one more is too big. The oversized film.mov
 * shows that size is judged before the extension.
 */
const limit = 3 * 1024 * 1024
const { FILE_TOO_BIG, FILE_EXTENSION_NOT_SUPPORTED, FILE_EMPTY } = FileValidationError

test.each([
  { name: 'SCAN.PDF', size: limit, error: null },
  { name: 'scan.pdf', size: limit + 1, error: FILE_TOO_BIG },
  { name: 'scan.pdf', size: 0, error: FILE_EMPTY },
  { name: 'scan.pdf', size: undefined, error: null },
  { name: 'photo.JPEG', size: 1, extensions: ['.jpg'], error: null },
  { name: 'film.mov', size: 1, extensions: ['.avi'], error: FILE_EXTENSION_NOT_SUPPORTED },
  { name: 'film.mov', size: limit + 1, error: FILE_TOO_BIG },
  { name: 'photo.jpeg.bak', size: 1, error: FILE_EXTENSION_NOT_SUPPORTED },
  { name: 'scan', size: 1, error: FILE_EXTENSION_NOT_SUPPORTED },
  { name: 'scan.', size: 1, error: FILE_EXTENSION_NOT_SUPPORTED },
  { name: 'letter.txt', size: 1, extensions: ['.pdf'], error: FILE_EXTENSION_NOT_SUPPORTED },
])('$name of $size bytes: $error', ({ name, size, extensions, error }) => {
  expect(validateFile({ name, size }, undefined, extensions)).toBe(error)
  // The fallback "Unknown error" doesn't match, so each code in the table needs its own text.
  if (error) expect(fileErrorDialogText(error).text).toMatch(/^error-dialog\./)
})
