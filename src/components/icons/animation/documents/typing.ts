/*
 * Holds ready-made layers that absence in tabs.ts and chatMenu in menuOfSupport.ts share, both
 * with the range 21 to 84.
 */
import type { Layer, Motion } from '#/components/icons/animation/animation.ts'
import { bubble, bubbleDots } from '#/components/icons/drawing/shapes.ts'
import type { Point } from '#/components/icons/drawing/path.ts'

/**
 * Start of each round. A hop lasts 21 frames, which leaves a pause of 7 before the next.
 */
const times = [0, 28]

/** A speech bubble whose dots hop one after the other, as when someone is typing. */
export const typing: Layer[] = [
  {
    parts: [
      ...bubbleDots.map((area, index) => {
        // The third dot starts at 28 and ends its second hop at 28 + 28 + 21 = 77, inside the
        // range.
        const first = 21 + index * 3.5
        return {
          area,
          shift: times.flatMap((time) => [
            [first + time, [0, 0]],
            [first + time + 6, [0, -3]],
            [first + time + 14, [0, 2]],
            [first + time + 21, [0, 0]],
          ]) as Motion<Point>,
          opacity: times.flatMap((time) => [
            [first + time + 6, 1],
            [first + time + 13, 0],
            [first + time + 20, 1],
          ]) as Motion<number>,
        }
      }),
      bubble,
    ],
  },
]
