import Box from '@mui/material/Box'
import { imagesBasePath } from '#/lib/addresses.ts'

/** A picture of the onboarding; it says nothing that the text beside it doesn't. */
export function Illustration({ name }: { name: string }) {
  return (
    <Box
      component="img"
      src={`${imagesBasePath}/onboarding/${name}.svg`}
      alt=""
      width={200}
      height={200}
      sx={{ alignSelf: 'center', margin: '1.5rem 0 0.5rem' }}
    />
  )
}
