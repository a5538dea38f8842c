/*
 * Takes a picture with the camera on the user's side and passes it to the crop screen through
 * PendingPhoto.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { CameraView } from '#/components/documents/CameraView.tsx'
import { PendingPhoto } from '#/store/pendingPhoto.ts'

/** Takes a picture of the user. */
export function TakePhotoScreen() {
  const { t } = useTranslation(['photo', 'common'])
  const navigate = useNavigate()
  return (
    <CameraView
      className="feature-take-photo"
      side="user"
      buttonText={t('takeAPhoto')}
      onPicture={(picture) => {
        // Stored first, since the crop screen looks for it as soon as it renders.
        PendingPhoto.set(picture)
        // Replaces the camera's entry, so going back doesn't open the camera again.
        void navigate('/profile/crop-photo', { replace: true })
      }}
      onClose={() => void navigate('/profile/photo', { replace: true })}
    />
  )
}
