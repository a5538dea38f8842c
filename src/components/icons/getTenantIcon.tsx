import { LottieAnimation } from '#/components/icons/animation/LottieAnimation.tsx'
import { completeAnimation } from '#/components/icons/animations.ts'
import type { IconStyle } from '#/components/icons/drawings.tsx'
import type { IconKey } from '#/components/icons/iconKey.ts'
import { resolveIcon } from '#/components/icons/resolveIcon.ts'

interface TenantIconOptions extends IconStyle {
  /** Runs when the animation has ended; a still icon runs it on a tap. */
  animationCompletedCallback?: () => void
}

/** The stored tenant's picture for a key as an element, for tables that hold their icons. */
export const getTenantIcon = (
  key: IconKey,
  { animationCompletedCallback, ...style }: TenantIconOptions = {},
  navigate: (path: string) => void = () => undefined,
) => {
  const { drawing: Drawn, animation } = resolveIcon(key)
  if (Drawn) return <Drawn onClick={animationCompletedCallback} {...style} />
  if (!animation) return null
  if (!animation.document) {
    console.warn(`Couldn't find icon Lottie Icon Props for icon ${key}`)
    return null
  }
  const { width, height, fillColor, className, style: boxStyle } = style
  return (
    <LottieAnimation
      {...animation}
      {...(width !== undefined && { width })}
      {...(height !== undefined && { height })}
      fillColor={fillColor}
      className={className}
      style={boxStyle}
      animationCompletedCallback={animationCompletedCallback ?? (() => completeAnimation(animation, navigate))}
    />
  )
}
