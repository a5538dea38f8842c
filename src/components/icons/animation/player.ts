import type { AnimationItem } from 'lottie-web'
import type { Animation } from '#/components/icons/animation/animation.ts'

/** Draws an animation into a box, and answers with what steers it. */
export type Player = (
  container: Element,
  animation: Animation,
  options?: { viewBox?: string; autoplay?: boolean },
) => AnimationItem

let player: Player | undefined
let loading: Promise<Player | undefined> | undefined

/** The player, once it has arrived. */
export const getPlayer = () => player

/** Fetches it; called right after the first paint, since all pictures stand still on the first screen. */
export const loadPlayer = () => {
  loading ??= import('#/components/icons/animation/load.ts')
    .then((module) => {
      player = module.player
      return player
    })
    .catch(() => {
      loading = undefined
      return undefined
    })
  return loading
}
