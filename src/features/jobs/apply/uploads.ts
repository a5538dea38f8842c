/*
 * Builds the upload screens for the CV and the cover letter from one factory. Both share the ways
 * out, while the texts, headers and upload settings are their own.
 */
import { coverLetterUpload, cvUpload } from '#/components/documents/deliveries.ts'
import { uploadScreen } from '#/components/documents/UploadDocumentScreen.tsx'
import type { UploadState } from '#/components/documents/uploadRow.ts'

interface ApplicationUploadState extends UploadState {
  /** Where the close button leads, if not to the application. */
  cancelPath?: string
}

const onTheWay = {
  // Finishing leads to backPath and asks for a done button there; closing brings no such state and
  // falls back to backPath without a cancelPath.
  whenDone: ({ backPath }: ApplicationUploadState) => ({ path: backPath, state: { showDoneButton: true } }),
  whenClosed: ({ backPath, cancelPath = backPath }: ApplicationUploadState) => ({ path: cancelPath }),
  home: '/search',
}

export const AddCvScreen = uploadScreen<ApplicationUploadState>({
  ...cvUpload,
  ...onTheWay,
  header: { headerId: 'add-a-cv', screenName: 'add-a-cv', color: 'primary' },
  heading: 'cv.addingCv',
})

export const AddCoverLetterScreen = uploadScreen<ApplicationUploadState>({
  ...coverLetterUpload,
  ...onTheWay,
  header: { headerId: 'cover-letter', screenName: 'cover-letter' },
  heading: 'cover-letter.addingCoverLetter',
})
