/*
 * Shows the user's picture and name as one large link to the photo page.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { Link } from 'react-router'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { AddPhotoIcon } from '#/components/icons/fixedIcons.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useProfilePhoto } from '#/features/profile/home/useProfilePhoto.ts'

/** The user's picture, or the invitation to add one. */
export function PhotoBanner({ name }: { name: string }) {
  const photo = useProfilePhoto()
  // Without a picture the avatar falls back to its child, the icon for adding one. Its `alt` is
  // empty because the name stands next to it. `minWidth: 0` lets a long name shrink and wrap
  // instead of pushing the arrow out.
  return (
    <ButtonBase component={Link} to="/profile/photo" sx={{ display: 'block', width: '100%', textAlign: 'left' }}>
      <ShadedBox>
        <Box sx={{ display: 'flex', alignItems: 'center', gap: '1rem' }}>
          <Avatar src={photo} alt="" sx={{ width: 72, height: 72, backgroundColor: '#fff' }}>
            <AddPhotoIcon />
          </Avatar>
          <AppTypography component="h2" variant="h3" sx={{ flex: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
            {name}
          </AppTypography>
          <BrandArrow />
        </Box>
      </ShadedBox>
    </ButtonBase>
  )
}
