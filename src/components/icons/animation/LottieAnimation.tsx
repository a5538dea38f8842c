import type { AnimationItem } from 'lottie-web'
import { type CSSProperties, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'
import { getAnimations, loadAnimations } from '#/components/icons/animation/bundle.ts'

export interface LottieAnimationProps {
  /** The name of the document to play. */
  document?: string
  width?: string | number
  height?: string | number
  /** The part of the document to show. */
  viewBox?: string
  shouldAutoPlay?: boolean
  shouldPlay?: boolean
  isPaused?: boolean
  /** Back to the first frame. */
  isStopped?: boolean
  /** Plays these frames only. */
  segments?: [first: number, last: number]
  speed?: number
  /** A negative one plays backwards. */
  direction?: 1 | -1
  animationCompletedCallback?: () => void
  /** A change of it starts over from the first frame. */
  resetAnimation?: unknown
  /** A tap on the picture pauses it, except where it belongs to a control. */
  isClickToPauseDisabled?: boolean
  className?: string
  style?: CSSProperties
  title?: string
  /** Without one the picture is decoration. */
  ariaLabel?: string
}

const lengthOf = (value: string | number | undefined, usual: string) =>
  typeof value === 'number' ? `${value}px` : (value ?? usual) || '100%'

const subscribe = (onArrival: () => void) => {
  let isWanted = true
  void loadAnimations().then(() => isWanted && onArrival())
  return () => {
    isWanted = false
  }
}

/** Whoever wants less motion gets the last picture at once, and needn't wait for what follows it. */
const isCalm = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches
const atOnce = 1000

/** Plays one animation; an empty box until the animations have arrived. */
export function LottieAnimation(props: LottieAnimationProps) {
  const { document, viewBox, shouldAutoPlay = false, resetAnimation, isClickToPauseDisabled } = props
  const { shouldPlay, isPaused, isStopped, segments, speed = 1, direction = 1 } = props
  const [first, last] = segments ?? []
  const box = useRef<HTMLDivElement>(null)
  const item = useRef<AnimationItem>(undefined)
  const animations = useSyncExternalStore(subscribe, getAnimations)
  const complete = useEffectEvent(() => props.animationCompletedCallback?.())

  const steer = useEffectEvent(() => {
    const animation = item.current
    if (!animation) return
    animation.setSpeed(isCalm() ? atOnce : speed)
    animation.setDirection(direction)
    if (isStopped) animation.stop()
    else if (segments) animation.playSegments(segments, true)
    else if (shouldPlay) animation.play()
    if (isPaused) animation.pause()
  })

  useEffect(() => {
    const data = document && animations?.documents[document]
    if (!data || !box.current) return
    const animation = animations.player.loadAnimation({
      container: box.current,
      renderer: 'svg',
      loop: false,
      autoplay: shouldAutoPlay,
      // The player changes the document that it is given.
      animationData: structuredClone(data),
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice', viewBoxSize: viewBox },
    })
    animation.addEventListener('complete', complete)
    item.current = animation
    steer()
    return () => {
      item.current = undefined
      animation.destroy()
    }
  }, [animations, document, shouldAutoPlay, viewBox, resetAnimation])

  useEffect(() => steer(), [shouldPlay, isPaused, isStopped, first, last, speed, direction])

  useEffect(() => {
    const picture = box.current
    if (isClickToPauseDisabled) return
    const togglePause = () => (item.current?.isPaused ? item.current.play() : item.current?.pause())
    picture?.addEventListener('click', togglePause)
    return () => picture?.removeEventListener('click', togglePause)
  }, [isClickToPauseDisabled])

  return (
    <div
      ref={box}
      className={props.className}
      title={props.title}
      role={props.ariaLabel ? 'img' : undefined}
      aria-label={props.ariaLabel}
      aria-hidden={!props.ariaLabel}
      style={{
        width: lengthOf(props.width, '100%'),
        height: lengthOf(props.height, '50px'),
        overflow: 'hidden',
        margin: '0 auto',
        outline: 'none',
        ...props.style,
      }}
    />
  )
}
