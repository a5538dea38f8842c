/*
 * Wraps the full-screen camera view for photographing papers with the back camera, and turns the
 * blob that comes back into a File named by photoName before it goes to onPhotoTaken; closing is
 * left to the owner.
 */
import { useTranslation } from 'react-i18next'
import { CameraView } from '#/components/documents/CameraView.tsx'
import { photoName } from '#/components/documents/photoName.ts'

interface CameraCaptureProps {
  /** Without its extension. */
  filename?: string
  onPhotoTaken: (photo: File) => void
  onClose: () => void
}

/** Takes a picture of a paper. */
export function CameraCapture({ filename, onPhotoTaken, onClose }: CameraCaptureProps) {
  const { t } = useTranslation('documents')
  return (
    <CameraView
      className="feature-documents"
      side="environment"
      buttonText={t('takeAPhoto')}
      onPicture={(picture) => onPhotoTaken(new File([picture], photoName(filename)))}
      onClose={onClose}
    />
  )
}
