/*
 * Builds pictures that are larger or stand on their own, such as a turning clock hand, a drawn
 * tick or cross and a splash. Lines appear through drawn, whose pairs give the start and end of
 * the visible stretch as shares of the path. Where things overlap, what is listed first lies on
 * top, which is why a white ground comes last. Builders such as ringAndTick, flyingStar and
 * chevron are called several times with other frames, angles or places. statusDocuments exports
 * the lot by name.
 */
import { animation, type Layer, type Motion } from '#/components/icons/animation/animation.ts'
import { lettersOf } from '#/components/icons/brandLogos.ts'
import { outline } from '#/components/icons/drawing/outline.ts'
import { circle, type Point } from '#/components/icons/drawing/path.ts'
import { heart, star } from '#/components/icons/drawing/shapes.ts'

/**
 * Half of the 1732 canvas. The hand is laid out from the canvas's corner, and shifting it by minus
 * this point brings it to the centred coordinates that the other pictures use.
 */
const middle: Point = [866, 866]
/** The middle of the clock face that hosts lay below the hand. */
const hub: Point = [866, 953]

/**
 * The hand turns around the hub, 87 units below the middle. One steady turn takes 389 frames,
 * about 13 seconds at 30 a second, and the hand rests before and after it.
 */
const stopwatch = animation({ name: 'Stopwatch', canvas: [1732, 1732], rate: 30, frames: [0, 450] }, [
  {
    size: [1732, 1732],
    shape: outline(`M${hub[0]} ${hub[1] + 90}V${hub[1] - 360}`, 30) + circle(...hub, 46),
    hole: circle(...hub, 18),
    pivot: hub,
    shift: [-middle[0], -middle[1]],
    turn: [
      [31, 0, 'steady'],
      [420, 360],
    ],
  },
])

const white = '#FFFFFF'

/** Keeps a tick or a cross legible on the coloured pages of the brands. */
const ground = (radius: number) => ({ area: circle(0, 0, radius), color: white })

const calmGreen = '#00B2A9'

/** A ring and a tick as they are drawn, so many frames ahead. */
const ringAndTick = (ahead: number, opacity: number): Layer[] => [
  {
    opacity,
    parts: [
      {
        line: 'M-46 4l32 32l62 -66',
        color: calmGreen,
        width: 7,
        drawn: [
          [47 - ahead, [0, 0]],
          [71 - ahead, [0, 1]],
        ],
      },
    ],
  },
  {
    opacity,
    parts: [
      {
        line: 'M0 -110a110 110 0 0 1 0 220a110 110 0 0 1 0 -220',
        color: calmGreen,
        width: 7,
        drawn: [
          [7 - ahead, [0, 0]],
          [33 - ahead, [0, 1]],
          [50 - ahead, [0.86, 1]],
          [70 - ahead, [0, 1]],
        ],
      },
    ],
  },
]

/**
 * A faint copy runs 7 frames ahead of the full one: its tick is drawn from 40 to 64 instead of 47
 * to 71. Its ring starts at 7 - 7 = 0, so a larger lead would give a negative frame.
 */
const done = animation({ name: 'done', canvas: [480, 360], rate: 30, frames: [0, 120] }, [
  ...ringAndTick(0, 1),
  ...ringAndTick(7, 0.3),
  { parts: [ground(130)] },
])

/**
 * The stroke grows from the path's first point, so the direction in which line is written decides
 * where drawing begins.
 */
const cross = (line: string, first: number, last: number) => ({
  line,
  color: '#FF0000',
  width: 3,
  drawn: [
    [first, [0, 0]],
    [last, [0, 1]],
  ] as Motion<Point>,
})

/**
 * The second stroke sets off at 40, before the first is finished at 44. The ring has no keys and
 * stands there from the start.
 */
const error = animation({ name: 'Error', canvas: [50, 50], rate: 30, frames: [0, 90], zoom: 2.56 }, [
  {
    parts: [
      cross('M-15 -15l30 30', 23, 44),
      cross('M15 -15l-30 30', 40, 62),
      { line: circle(0, 0, 42), color: '#FF0000', width: 3 },
      ground(50),
    ],
  },
])

/** Where the menu shows the bulb: the middle of the part of the canvas that it picks. */
const bulbAt: Point = [22.5, 0]

/**
 * The burst starts at frame 10, when the bulb is stretched most. Nine rays, 40 degrees apart, fill
 * the circle; each grows outwards and then vanishes as its start catches up with its end. The
 * shift of 22.5 at zoom 0.18 is 125 canvas units, which puts the bulb at 300 + 125 = 425, the
 * middle of the view box 175 0 500 600 in animations.ts.
 */
const lightBulb = animation({ name: 'Light Bulb', canvas: [600, 600], rate: 60, frames: [0, 54], zoom: 0.18 }, [
  {
    name: 'bulb',
    shift: bulbAt,
    pivot: [0, 11],
    scale: [
      [0, 1],
      [10, [1, 1.07]],
      [20, 1],
    ],
    parts: [
      'M-3.5 5v-1.2a7.5 7.5 0 1 1 7 0v1.2',
      'M-3.5 5h7',
      'M-3.5 8h7',
      'M-1.8 11h3.6',
      'M-2.5 -3l2.5 2.5l2.5 -2.5',
      'M0 -.5v5.5',
    ],
  },
  {
    name: 'burst',
    shift: bulbAt,
    parts: Array.from({ length: 9 }, (_, ray) => ({
      line: 'M0 -10.5v-5',
      pivot: [0, 0] as Point,
      shift: [0, -2] as Point,
      turn: ray * 40,
      drawn: [
        [10, [0, 0]],
        [24, [0, 1]],
        [38, [1, 1]],
      ] as Motion<Point>,
    })),
  },
])

const beats = (rest: number, full: number): Motion<number> => [
  [30, rest],
  [38, full],
  [45, rest],
  [53, full],
  [60, rest],
]

/**
 * Outline and filled heart beat against each other: when the outline has shrunk to 0.18, the
 * filled one stands at 1.1. At rest the fill has scale 0, so the first and last pictures show the
 * outline alone.
 */
const favouritesIntro = animation(
  { name: 'Intro_Favourites', canvas: [129, 114], rate: 30, frames: [30, 61], zoom: 0.93 },
  [
    {
      scale: 1.4,
      parts: [
        { line: `${heart}M-5.8 -5.6a4 4 0 0 0 -2.4 3.4`, width: 2.2, scale: beats(1, 0.18) },
        { area: heart, scale: beats(0, 1.1) },
        { area: heart, scale: beats(0, 1.1) },
      ],
    },
  ],
)

/**
 * Adds a full turn to the given angle, so the chevron ends pointing the way it began. With 0 and
 * 180 the splash gets one on either side of the word mark, each pointing outwards.
 */
const chevron = (turn: number): Layer => ({
  turn: [
    [40, turn],
    [56, turn + 360],
  ],
  opacity: [
    [23, 0],
    [26, 1],
    [60, 1],
    [63, 0],
  ],
  scale: [
    [23, 0.9],
    [28, 1.12],
    [33, 1],
  ],
  parts: [{ line: 'M104 -13l13 13l-13 13', color: white, width: 5 }],
})

const splash = animation({ name: 'Splash02', canvas: [375, 667], rate: 24, frames: [0, 72], zoom: 0.96 }, [
  {
    name: 'word mark',
    scale: 2,
    parts: lettersOf('halvex').letterings.map(({ strokes, shift }) => ({
      line: strokes,
      shift,
      color: white,
      width: 2.4,
    })),
  },
  chevron(0),
  chevron(180),
])

const gold = '#F2A900'

/** A star that springs from the award to its place. */
const flyingStar = (x: number, y: number, size: number, first: number): Layer => ({
  shift: [
    [first, [0, -6]],
    [first + 12, [x, y]],
  ],
  scale: [
    [first, 0],
    [first + 12, size * 1.3],
    [first + 17, size],
  ],
  parts: [{ area: star, color: gold }],
})

const award: Layer = {
  scale: [
    [30, 0.6],
    [39, 1.1],
    [45, 1],
  ],
  parts: [
    { line: circle(0, -7, 16), color: gold, width: 3 },
    { line: circle(0, -7, 9), color: gold, width: 2 },
    { line: 'M-9 8l-5 20l14 -7l14 7l-5 -20', color: gold, width: 3 },
  ],
}

/**
 * Stars come in mirrored pairs with staggered starts. The last one leaves at 42 and settles at 42
 * + 17 = 59, just inside the range, so a later start would cut its landing short.
 */
const gotTheJob = animation({ name: 'Got the job', canvas: [93, 90], rate: 30, frames: [30, 60] }, [
  flyingStar(-33, -20, 0.6, 33),
  flyingStar(33, -20, 0.6, 35),
  flyingStar(-38, 4, 0.4, 37),
  flyingStar(38, 4, 0.4, 38),
  flyingStar(-27, 22, 0.5, 40),
  flyingStar(27, 22, 0.5, 42),
  award,
])

/**
 * The splash is exported under a name with a hyphen, so a lookup has to use that exact string.
 */
export const statusDocuments = { stopwatch, done, error, lightBulb, favouritesIntro, gotTheJob, 'idle-halvex': splash }
