/*
 * Configures the shared upload screen for three uses: files of a personal document, a CV and a
 * cover letter. Each one says where finishing and closing lead and what state the next page
 * receives.
 */
import { coverLetterUpload, cvUpload, toForm } from '#/components/documents/deliveries.ts'
import { uploadScreen } from '#/components/documents/UploadDocumentScreen.tsx'
import type { UploadState } from '#/components/documents/uploadRow.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'

export const SelectDocumentScreen = uploadScreen({
  deliver: toForm(personalDocuments.actions.setFiles),
  // The id goes back on both ways out, since the form needs it to recognise the document being
  // changed.
  whenDone: ({ backPath, editUserDocumentId }) => ({
    path: backPath,
    state: { clearStore: false, editUserDocumentId },
  }),
  whenClosed: ({ backPath, editUserDocumentId }) => ({ path: backPath, state: { editUserDocumentId } }),
  home: '/documents',
})

interface CvUploadState extends UploadState {
  /** Where the list of CV and cover letter was opened from. */
  initPage?: string
}

const home = '/profile/cv-cover-letter'

export const CvUploadScreen = uploadScreen<CvUploadState>({
  ...cvUpload,
  selectFileId: PageLocators.uploadDocumentPageLocators.aSelectFileButton,
  // The paths move up by one: with `backPath` '/profile/cv-cover-letter' and `initPage`
  // '/profile', the screen leads to the former and gives it '/profile' as its own way back.
  whenDone: ({ backPath, initPage }) => ({ path: backPath, state: { showDoneButton: true, backPath: initPage } }),
  whenClosed: ({ backPath, initPage }) => ({ path: backPath, state: { backPath: initPage } }),
  home,
})

export const CoverLetterUploadScreen = uploadScreen({
  ...coverLetterUpload,
  whenDone: ({ backPath }) => ({ path: backPath, state: { showDoneButton: true } }),
  home,
})
