/*
 * Shows a full-height picture or animation while an effect that runs once locks the session, and
 * then gives way to the start route. The feature configuration chooses between picture and
 * animation, the brand theme supplies the backdrop, and a version number picks the background
 * class. The route is replaced, not pushed, so going back doesn't lead to the goodbye again.
 */
import Box from '@mui/material/Box'
import { useNavigate } from 'react-router'
import { lock } from '#/auth/lock.ts'
import { LottieAnimation } from '#/components/icons/animation/LottieAnimation.tsx'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { wait } from '#/lib/wait.ts'
import { useSession } from '#/store/session.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface IdleScreenConfig {
  type?: string
  /** The name of an animation, or the address of a picture. */
  data?: string
}

const leastTime = 3500
/**
 * A version without an entry adds no class: the fallback to an empty string keeps the word
 * "undefined" out of the class name.
 */
const backgrounds: Partial<Record<number, string>> = {
  1: 'feature-user-idle__background-image',
  2: 'feature-user-idle__lr-bg',
}

/** Says goodbye while it locks the app, then leads to the start page. */
export default function IdleScreen() {
  const navigate = useNavigate()
  const isShown = useIsShown()
  const [, userId] = useSession()
  const [version] = useComponentsVersion(1)
  const { type, data } = useFeatureConfig<IdleScreenConfig>(FeatureName.IdleScreen)
  const { backdrop } = useBrandTheme().shared

  useOnce(async () => {
    // Both have to finish: a quick lock still leaves the picture up for 3500 ms, and a slow one
    // holds the navigation back. Without a user id there is nothing to lock and only the wait
    // counts.
    await Promise.all([wait(leastTime), userId && lock()])
    // Read after the wait, not before it: whoever has moved on in the meantime isn't pulled to the
    // start page.
    if (isShown.current) await navigate('/', { replace: true, state: { showExpiredSessionDialog: true } })
  })

  return (
    <Box
      className={`feature feature-user-idle ${backgrounds[version] ?? ''}`}
      sx={{
        minHeight: '100dvh',
        display: 'grid',
        placeItems: 'center',
        background: backdrop,
      }}
    >
      {type === 'fullScreenImg' ? (
        <img src={data} alt="" style={{ width: '100%', height: '100dvh', objectFit: 'cover' }} />
      ) : (
        <LottieAnimation document={`idle-${data ?? 'halvex'}`} width="360px" height="270px" shouldAutoPlay />
      )}
    </Box>
  )
}
