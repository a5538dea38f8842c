import Box from '@mui/material/Box'
import { useEffect, useState } from 'react'
import { useStepTexts } from '#/onboarding/kit/texts.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** After this time a film counts as viewed; nobody looks whether it plays. */
const viewingTime = 5000

/** A film from the address that a text holds, and whether it was viewed. */
function Film({ address }: { address: string }) {
  const { t, keyOf } = useStepTexts()
  const { videoWidth, videoHeight, videoStatusBox: look } = useBrandTheme().designSystem.molecules.videoWrapper
  const [isViewed, setViewed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setViewed(true), viewingTime)
    return () => clearTimeout(timer)
  }, [])

  // An address that isn't one would show the app within itself.
  const url = t(keyOf(address), { defaultValue: '' })
  return (
    <>
      {url && (
        <Box
          component="iframe"
          src={url}
          title="Video"
          allow="accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture"
          allowFullScreen
          sx={{ width: videoWidth, height: videoHeight, aspectRatio: '16 / 9', border: 0 }}
        />
      )}
      <Box
        component="output"
        sx={{
          alignSelf: 'start',
          margin: look.margin,
          padding: look.padding,
          borderRadius: look.borderRadius,
          fontSize: look.fontSize,
          color: isViewed ? look.colorViewed : look.colorNotViewed,
          backgroundColor: isViewed ? look.backgroundColorViewed : look.backgroundColorNotViewed,
        }}
      >
        {isViewed ? 'Viewed' : 'Not yet viewed'}
      </Box>
    </>
  )
}

export const filmAt = (address: string) => <Film address={address} />
