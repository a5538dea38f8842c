/*
 * Takes one picture with the rear camera and uploads it as a cover letter without a further
 * question. The picture becomes a data URL, is sent as the current user, and the promise of all
 * this drives the result screen that stands in for the camera. On success the stored document is
 * handed to the page at `donePath` through the location state.
 */
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { CameraView } from '#/components/documents/CameraView.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { sendDocument } from '#/data/documents.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocument } from '#/lib/records/user.ts'
import { toDataUrl } from '#/phone/files.ts'

const { coverLetter } = UserDocumentType

/** Takes a picture of a cover letter and uploads it at once. */
export function CoverLetterPhotoScreen() {
  const { t } = useTranslation(['documents', 'common'])
  const { donePath = '/profile/cv-cover-letter' } = (useLocation().state ?? {}) as { donePath?: string }
  const navigate = useNavigate()
  const asUser = useAsUser()
  const isShown = useIsShown()
  const { start, show } = useResultScreen()

  // Closing the camera passes no documents. Replacing the entry keeps the camera out of the way
  // back.
  const leave = (documents?: UserDocument[]) => void navigate(donePath, { replace: true, state: { documents } })

  const upload = (picture: Blob) => {
    const sending = asUser(async (tenantId, userId) => {
      const content = await toDataUrl(picture)
      const document = await sendDocument({ type: coverLetter }, (extras) =>
        apiService.createDocumentRawData(tenantId, userId, content, coverLetter, '', undefined, '', extras),
      )
      // Reached only when the upload went through; a rejection goes straight to the result screen.
      trackFileOperation(FileOperation.upload, document.name)
      return document
    })
    start(sending, {
      title: t('uploading'),
      successText: t('documentUploaded'),
      errorText: t('somethingWentWrong'),
      // The promise has already resolved here and is used to get at the document. If the user has
      // left the screen meanwhile, nothing navigates, so they aren't pulled away from where they
      // are.
      onSuccess: () => void sending.then((document) => isShown.current && leave([document])),
    })
  }

  return show(
    <CameraView
      className="feature-documents"
      side="environment"
      buttonText={t('takeAPhoto')}
      onPicture={upload}
      onClose={() => leave()}
    />,
  )
}
