import Box from '@mui/material/Box'
import { imagesBasePath } from '#/lib/addresses.ts'

interface IllustrationProps {
  name: string
  width?: number
  height?: number
}

/** A picture of the onboarding; it says nothing that the text beside it doesn't. */
export function Illustration({ name, width = 200, height = 200 }: IllustrationProps) {
  return (
    <Box
      component="img"
      src={`${imagesBasePath}/onboarding/${name}.svg`}
      alt=""
      width={width}
      height={height}
      // On a small phone it leaves the words their room.
      sx={{ alignSelf: 'center', flexShrink: 0, width: 'auto', height: `min(${height}px, 24dvh)` }}
    />
  )
}
