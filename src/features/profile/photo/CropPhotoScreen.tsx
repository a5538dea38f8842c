/*
 * Shows the pending picture for turning, mirroring and cropping, and saves the chosen circle as a
 * JPEG data URL. The picture is read into an image, which Cropper draws on a canvas that this
 * screen owns; Cropper also reports the selected part. Saving reads the canvas and the part at
 * that moment, so Cropper must have drawn before. The result screen's start runs the save, and its
 * show wraps the page.
 */
import Flip from '@mui/icons-material/FlipOutlined'
import RotateRight from '@mui/icons-material/RotateRightOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useNavigate } from 'react-router'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { ChoosePictureButton } from '#/features/profile/photo/ChoosePictureButton.tsx'
import { Cropper } from '#/features/profile/photo/Cropper.tsx'
import { cutCircle, mirror, type Part, readPicture, turn, upright } from '#/features/profile/photo/picture.ts'
import { savePhoto } from '#/features/profile/photo/savePhoto.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { PendingPhoto } from '#/store/pendingPhoto.ts'

const photoPath = '/profile/photo'

/** Cuts the user's picture to a circle, and saves that. */
export default function CropPhotoScreen() {
  const { t } = useTranslation(['photo', 'documents', 'my-profile', 'common'])
  const navigate = useNavigate()
  const asUser = useAsUser()
  const { start, show } = useResultScreen()
  // Only the first render's pending picture counts here; later ones come through chooseAnother.
  // The number rises with each choice, from 0 to 1 and so on, and tells the reads of different
  // files apart.
  const [chosen, choose] = useState({ picture: PendingPhoto.get(), number: 0 })
  const [position, setPosition] = useState(upright)
  // Cropper draws the picture here already turned and mirrored, so cutting needs no position.
  const canvas = useRef<HTMLCanvasElement>(null)
  // A ref, not state: moving the circle changes it often, and nothing on this screen has to render
  // again for that.
  const part = useRef<Part>(null)
  const { picture, number } = chosen
  const { data: image, status } = useRead(picture && (() => readPicture(picture)), number)

  // Must stay below the hooks, which have to run in the same order on every render. Replacing the
  // entry keeps the back button from returning to a crop screen without a picture.
  if (!picture) return <Navigate to={photoPath} replace />

  const chooseAnother = (another: File) => {
    // The pending picture changes too, so that mounting this screen again would start from the
    // newest choice.
    PendingPhoto.set(another)
    // Otherwise the new picture would take over the turns and the mirroring of the former one.
    setPosition(upright)
    choose({ picture: another, number: number + 1 })
  }
  const save = () =>
    start(
      asUser((tenantId, userId) => {
        // Both are null until Cropper has mounted and reported its first part.
        if (!canvas.current || !part.current) throw new Error('Image cropping failed!')
        // The part is in hundredths of the canvas. For a picture of 400 by 300, the initial part
        // is 75 wide and 100 high at x 12.5, which cuts 300 by 300 pixels starting at pixel 50.
        return savePhoto(tenantId, userId, cutCircle(canvas.current, part.current))
      }),
      {
        title: t('common:updating'),
        successText: t('my-profile:profileHasBeenUpdated'),
        errorText: t('documents:somethingWentWrong'),
        next: { path: '/profile' },
      },
    )

  return show(
    <PageLayout
      className="feature feature-crop-photo"
      header={closableHeader('crop-photo', { closeClickHandler: () => void navigate(photoPath, { replace: true }) })}
    >
      <Column>
        {image && (
          <>
            <Box sx={{ display: 'flex', flexDirection: 'row-reverse' }}>
              <IconButton aria-label={t('turn')} onClick={() => setPosition(turn)}>
                <RotateRight />
              </IconButton>
              <IconButton aria-label={t('mirror')} onClick={() => setPosition(mirror)}>
                <Flip />
              </IconButton>
            </Box>
            <Box sx={{ display: 'grid', placeItems: 'center', minHeight: '17.5em' }}>
              <Cropper image={image} position={position} canvas={canvas} onPart={(next) => (part.current = next)} />
            </Box>
          </>
        )}
        {status === RequestStatus.error && (
          <AppTypography role="alert" align="center">
            {t('documents:somethingWentWrong')}
          </AppTypography>
        )}
        <ChoosePictureButton text={t('uploadAnotherImage')} onPicture={chooseAnother} />
        <Button variant="contained" size="large" disabled={!image} onClick={save}>
          {t('common:save')}
        </Button>
      </Column>
    </PageLayout>,
  )
}
