import type { AnimationItem } from 'lottie-web'
import {
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react'
import { flushSync } from 'react-dom'
import { documents } from '#/components/icons/animation/documents.ts'
import { FirstFrame } from '#/components/icons/animation/FirstFrame.tsx'
import { getPlayer, loadPlayer } from '#/components/icons/animation/player.ts'
import { wantsLessMotion } from '#/lib/motion.ts'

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
  /** The colour of all that has none of its own; that of the text around it, if not given. */
  fillColor?: string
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
  void loadPlayer().then(() => isWanted && onArrival())
  return () => {
    isWanted = false
  }
}

/** The speed for whoever wants less motion: they get the last picture at once, and needn't wait for what follows it. */
const atOnce = 1000

/** Plays one animation. Until it is asked to, and while the player hasn't arrived, it shows the first frame. */
export function LottieAnimation(props: LottieAnimationProps) {
  const { document, viewBox, shouldAutoPlay = false, resetAnimation, isClickToPauseDisabled } = props
  const { shouldPlay, isPaused, isStopped, segments, speed = 1, direction = 1 } = props
  const [first, last] = segments ?? []
  const box = useRef<HTMLDivElement>(null)
  const item = useRef<AnimationItem>(undefined)
  const player = useSyncExternalStore(subscribe, getPlayer)
  const [hasMoved, setMoved] = useState(false)
  const animation = document ? documents[document] : undefined
  const play = hasMoved ? player : undefined
  const complete = useEffectEvent(() => props.animationCompletedCallback?.())

  if (!hasMoved && (shouldAutoPlay || shouldPlay || segments)) setMoved(true)

  const steer = useEffectEvent(() => {
    const playing = item.current
    if (!playing) return
    playing.setSpeed(wantsLessMotion() ? atOnce : speed)
    playing.setDirection(direction)
    if (isStopped) playing.stop()
    else if (segments) playing.playSegments(segments, true)
    else if (shouldPlay) playing.play()
    if (isPaused) playing.pause()
  })

  // Before the next paint: the moving picture takes the place of the still one.
  useLayoutEffect(() => {
    if (!play || !animation || !box.current) return
    const playing = play(box.current, animation, { viewBox, autoplay: shouldAutoPlay })
    playing.addEventListener('complete', complete)
    item.current = playing
    steer()
    return () => {
      item.current = undefined
      playing.destroy()
    }
  }, [play, animation, shouldAutoPlay, viewBox, resetAnimation])

  useEffect(() => steer(), [shouldPlay, isPaused, isStopped, first, last, speed, direction])

  useEffect(() => {
    const picture = box.current
    if (isClickToPauseDisabled) return
    const togglePause = () => {
      flushSync(() => setMoved(true))
      if (item.current?.isPaused) item.current.play()
      else item.current?.pause()
    }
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
        color: props.fillColor,
        ...props.style,
      }}
    >
      {animation && !play && <FirstFrame animation={animation} viewBox={viewBox} />}
    </div>
  )
}
