import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { documents } from '#/components/icons/animation/documents.ts'
import { LottieAnimation, type LottieAnimationProps } from '#/components/icons/animation/LottieAnimation.tsx'
import { getPlayer } from '#/components/icons/animation/player.ts'
import type { IconStyle } from '#/components/icons/drawings.tsx'
import type { IconKey } from '#/components/icons/iconKey.ts'
import { resolveIcon } from '#/components/icons/resolveIcon.ts'

interface TenantIconProps {
  tenantVectorName?: IconKey
  styleProps?: IconStyle
  tenantNumber?: number
  /** The control around the icon was tapped: an animation plays. */
  wrapperClicked?: boolean
  /** Runs when the animation has ended, and at once where there is none to play. */
  wrapperCallback?: () => void
  resetAnimation?: unknown
  /** Shown where the tenant has no picture: a control must not vanish for that. */
  otherwise?: ReactNode
}

/** The picture that the tenant has for a key. */
export function TenantIcon(props: TenantIconProps) {
  const { tenantVectorName, styleProps = {}, tenantNumber, wrapperClicked = false, resetAnimation } = props
  const { drawing: Drawn, animation } = resolveIcon(tenantVectorName, tenantNumber)
  const callBack = useEffectEvent(() => props.wrapperCallback?.())
  const canPlay = Boolean(getPlayer() && documents[animation?.document ?? ''])

  useEffect(() => {
    if (wrapperClicked && !canPlay) callBack()
  }, [wrapperClicked, canPlay])

  if (Drawn) return <Drawn {...styleProps} />
  if (!animation?.document) return props.otherwise
  return (
    <LottieAnimation
      {...animation}
      {...(styleProps as LottieAnimationProps)}
      animationCompletedCallback={props.wrapperCallback}
      shouldPlay={wrapperClicked}
      resetAnimation={resetAnimation}
      isClickToPauseDisabled={wrapperClicked || Boolean(props.wrapperCallback)}
    />
  )
}
