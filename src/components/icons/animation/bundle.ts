import type LottiePlayer from 'lottie-web'

export interface AnimationBundle {
  player: typeof LottiePlayer
  documents: Partial<Record<string, object>>
}

let bundle: AnimationBundle | undefined
let loading: Promise<AnimationBundle | undefined> | undefined

/** The player and the animations, once they have arrived. */
export const getAnimations = () => bundle

/** Fetches both; called right after the first paint, since no first screen waits for them. */
export const loadAnimations = () => {
  loading ??= import('#/components/icons/animation/load.ts')
    .then((module) => {
      bundle = module.bundle
      return bundle
    })
    .catch(() => {
      loading = undefined
      return undefined
    })
  return loading
}
