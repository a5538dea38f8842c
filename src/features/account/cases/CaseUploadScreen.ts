import { toProfile } from '#/components/documents/deliveries.ts'
import { uploadScreen } from '#/components/documents/UploadDocumentScreen.tsx'
import { handToForm } from '#/components/documents/waitingForm.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'

/** Files for the case that the path's document type names, or the one file of a new case, which has no number yet. */
export const CaseUploadScreen = uploadScreen({
  photoName: UserDocumentType.caseAttachment,
  deliver: (files, visit) => {
    const { documentType = UserDocumentType.caseAttachment } = visit.params
    if (documentType !== UserDocumentType.caseAttachment) return toProfile(documentType)(files, visit)
    return handToForm(visit.state.form, files.slice(0, 1), 1)
  },
  whenDone: ({ backPath }) => ({ path: backPath, state: { showDoneButton: true } }),
  home: '/contact-us',
})
