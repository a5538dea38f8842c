import type { UnknownAction } from '@reduxjs/toolkit'
import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { handToForm } from '#/components/documents/waitingForm.ts'
import type { UploadRow, UploadState, UploadVisit } from '#/components/documents/uploadRow.ts'
import { sendDocument } from '#/data/documents.ts'
import { newFiles, saveNew } from '#/data/sendOnce.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { store } from '#/store/store.ts'

/** Where the files of an upload screen can go. */

interface FormUploadState extends UploadState {
  /** The stored document that the form changes. */
  editUserDocumentId?: string | null
}

/**
 * To the form that waits behind the screen: a stored document gets them at once, and the form shows it anew; for a new one
 * they are kept until the form sends them.
 */
export const toForm =
  (show?: (document: UserDocumentWithUrls) => UnknownAction) =>
  async (files: File[], { tenantId, userId, state }: UploadVisit<FormUploadState>) => {
    const { editUserDocumentId: id } = state
    if (!id) return handToForm(state.form, files)
    const changed = await saveNew(
      `files of ${id}`,
      (extras) => apiService.updateDocumentAddDocumentUrls(tenantId, userId, id, files, extras),
      {
        sent: files.map(({ name, size }) => [name, size]),
        load: (extras: Extras) => apiService.fetchDocumentWithUrls(tenantId, userId, id, extras),
        find: newFiles(files, ({ urls }) => urls),
      },
    )
    if (show) store.dispatch(show(changed))
  }

/** To the user's profile, as a document of that type. */
export const toProfile =
  (type: string) =>
  async (files: File[], { tenantId, userId }: Pick<UploadVisit<UploadState>, 'tenantId' | 'userId'>) => {
    await sendDocument({ type, files }, (extras) =>
      apiService.createDocument(tenantId, userId, files, type, '', '', '', '', extras),
    )
  }

/** What every screen that takes a CV has in common. */
export const cvUpload = {
  extensions: ({ featureConfiguration }) => featureConfiguration.uploadDocument?.allowedCvExtensions,
  limitsChooser: true,
  withoutSources: ['showTakePhoto'],
  deliver: toProfile(UserDocumentType.cv),
  successTimeout: 3500,
} satisfies Partial<UploadRow>

/** … and every one that takes a cover letter. */
export const coverLetterUpload = {
  photoName: 'coverLetter',
  deliver: toProfile(UserDocumentType.coverLetter),
} satisfies Partial<UploadRow>
