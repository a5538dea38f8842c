/*
 * Offers two ways to a profile picture: the library or the camera. A picture from the library is
 * put into PendingPhoto and cropped next; the camera has a screen of its own that does the same.
 */
import PhotoCamera from '@mui/icons-material/PhotoCameraOutlined'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { ChoosePictureButton } from '#/features/profile/photo/ChoosePictureButton.tsx'
import { PendingPhoto } from '#/store/pendingPhoto.ts'

/** The ways to a picture of the user. */
export function ProfilePhotoScreen() {
  const { t } = useTranslation(['photo', 'common'])
  const backPath = useBackPath('/profile')
  const navigate = useNavigate()

  const crop = (picture: File) => {
    // Has to come before the navigation: the crop screen reads the pending picture on its first
    // render and sends the user back here if there is none.
    PendingPhoto.set(picture)
    // Adds a history entry, so going back from cropping leads to this choice again.
    void navigate('/profile/crop-photo')
  }

  return (
    <PageLayout className="feature feature-profile-photo" header={plainHeader('photo', { backPath })}>
      <Column>
        <ShadedBox text={t('addProfilePicture')} />
        <ChoosePictureButton text={t('photoFromLibrary')} onPicture={crop} />
        <SourceButton endIcon={<PhotoCamera />} onClick={() => void navigate('/profile/take-photo')}>
          {t('takeAPhoto')}
        </SourceButton>
      </Column>
    </PageLayout>
  )
}
