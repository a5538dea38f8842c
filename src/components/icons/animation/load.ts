/*
 * Hands a built document to lottie as SVG, played once. player.ts imports it dynamically, which
 * keeps lottie out of the first load; slice fills the box and crops what overflows.
 */
import lottie from 'lottie-web/build/player/lottie_light'
import { documentOf } from '#/components/icons/animation/documentBuilder.ts'
import type { Player } from '#/components/icons/animation/player.ts'
import '#/components/icons/animation/player.css'

export const player: Player = (container, animation, { viewBox, autoplay = false } = {}) =>
  lottie.loadAnimation({
    container,
    renderer: 'svg',
    loop: false,
    autoplay,
    animationData: documentOf(animation),
    rendererSettings: { preserveAspectRatio: 'xMidYMid slice', viewBoxSize: viewBox },
  })
