import player from 'lottie-web/build/player/lottie_light'
import type { AnimationBundle } from '#/components/icons/animation/bundle.ts'
import { documents } from '#/components/icons/animation/documents.ts'

export const bundle: AnimationBundle = { player, documents }
