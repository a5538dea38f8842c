/*
 * Builds the pictures of the home page's tiles. Most of them attach one shared motion to several
 * parts, so that pieces drawn separately move as a single object. Some return to their first pose,
 * while others, such as the notes and the magnifying glass, stop in a new one. The umbrella is
 * borrowed with other frames than the menu uses.
 */
import { animation, type Motion, type Part } from '#/components/icons/animation/animation.ts'
import { umbrella } from '#/components/icons/animation/documents/umbrella.ts'
import { box, circle, type Point } from '#/components/icons/drawing/path.ts'
import { person, stopwatch } from '#/components/icons/drawing/shapes.ts'

/*
 * The tiles of the home page.
 */

const pressed: Motion<Point> = [
  [30, [0, 0]],
  [34, [0, 2.5]],
  [38, [0, 0]],
]
/**
 * Gone at frame 34, exactly when pressed has the crown at its lowest, so the two short lines under
 * it do not show through.
 */
const hidden: Motion<number> = [
  [31, 1],
  [34, 0],
  [37, 1],
]

/**
 * The hand sets off at 35, one frame after the crown is fully down, as if the press had started
 * it.
 */
const timesheets = animation({ name: '8 Timesheets', canvas: [102, 117], rate: 30, frames: [30, 50], zoom: 0.82 }, [
  {
    parts: [
      { line: stopwatch.dial },
      { line: stopwatch.button },
      { line: stopwatch.crown, shift: pressed },
      { line: 'M-1 -12.5v3', opacity: hidden },
      { line: 'M1 -12.5v3', opacity: hidden },
    ],
  },
  {
    parts: [
      {
        line: stopwatch.hand,
        pivot: [0, 2],
        turn: [
          [35, 0],
          [49, 360],
        ],
      },
    ],
  },
])

/**
 * Both outlines use the same commands and keep their feet at -5, so only the top edge rises: for
 * 5.5, 3.5 and 9 it goes from -8.5 to -14.
 */
const note = (across: number, low: number, high: number): Part => ({
  line: [
    [30, `M${-across} -5V${-5 - low}H${across}V-5`],
    [41, `M${-across} -5V${-5 - high}H${across}V-5`],
  ],
})

/**
 * The notes' feet lie on the box's upper edge at -5, so they seem to slide out of it. The narrow
 * one rises further and stays visible above the wide one.
 */
const advancedPayments = animation(
  { name: '2.3 Advanced payments', canvas: [135, 144], rate: 30, frames: [30, 42], zoom: 0.8 },
  [
    {
      parts: [
        note(5.5, 3.5, 9),
        note(9, 1.5, 5),
        { area: circle(8.5, 4, 1.2) },
        'M13 .5h-4.5a3.5 3.5 0 0 0 0 7h4.5',
        box(-13, -5, 26, 18, 3),
      ],
    },
  ],
)

const moves = (to: Point): Motion<Point> => [
  [30, [0, 0]],
  [39, to],
]
const grows = (to: number): Motion<number> => [
  [30, 1],
  [39, to],
]

/**
 * The pivot is the centre of the lens. Its shift and that of sought bring both pivots to the same
 * point, -1.5 -1.5: 7.5 - 9 and 3 - 4.5 here, -4.5 + 3 and -1 - 0.5 there. Changing one without
 * the other puts the tag off the lens's centre.
 */
const glass = { pivot: [7.5, 3] as Point, shift: moves([-9, -4.5]), scale: grows(1.6) }
const sought = { pivot: [-4.5, -1] as Point, shift: moves([3, -0.5]), scale: grows(0.6) }

const searchJobs = animation({ name: 'Search for jobs', canvas: [120, 102], rate: 30, frames: [30, 40], zoom: 0.92 }, [
  {
    scale: 1.2,
    parts: [
      { line: 'M-4.5 9.5L-12 2A5.3 5.3 0 0 1 -4.5 -5.5A5.3 5.3 0 0 1 3 2Z', ...sought },
      { line: 'M-9.6 -3.4a3 3 0 0 0 -1.6 2', ...sought },
      { line: 'M11 6.5l4 4', ...glass },
      {
        line: 'M5 2.4a2.6 2.6 0 0 1 2 -2',
        ...glass,
        opacity: [
          [32, 1],
          [38, 0],
        ],
      },
      { line: circle(7.5, 3, 5), ...glass },
    ],
  },
])

const nod: Motion<Point> = [
  [24, [0, 0]],
  [28, [0, 3]],
  [32, [0, 0]],
  [36, [0, 3]],
  [39, [0, 0]],
]

const updateProfile = animation(
  { name: '10 Update profile', canvas: [55, 50], rate: 24, frames: [24, 40], zoom: 1.36 },
  [
    {
      scale: 0.92,
      parts: [{ line: person.shoulders }, { line: person.head, shift: nod }],
    },
  ],
)

const link = 'M-1 4.5h-4.5a4.5 4.5 0 0 1 0 -9h5a4.5 4.5 0 0 1 4.5 4.5'

/**
 * The line runs out towards its end by 19, jumps to its start and is drawn again by 46. The jump
 * is not seen, since both [1, 1] and [0, 0] show nothing.
 */
const redrawn: Motion<Point> = [
  [2, [0, 1]],
  [19, [1, 1], 'jump'],
  [20, [0, 0]],
  [46, [0, 1]],
]

/**
 * The two halves are the same path, 180 degrees apart. The shift lies inside the turned layer, so
 * it moves them in opposite directions.
 */
const linkAccount = animation({ name: 'Linkaccount', canvas: [28, 28], rate: 24, frames: [0, 48], zoom: 1.25 }, [
  { turn: -45, parts: [{ line: link, shift: [-2, 0], drawn: redrawn }] },
  { turn: 135, parts: [{ line: link, shift: [-2, 0], drawn: redrawn }] },
])

/**
 * Opens over 27 frames, where the menu's holidayRequest takes 13 for the same umbrella.
 */
const eventRequests = animation(
  { name: '2.2 Holiday request', canvas: [34, 34], rate: 30, frames: [31, 60], zoom: 1.03 },
  [umbrella(31, 58)],
)

export const tileDocuments = { timesheets, advancedPayments, searchJobs, updateProfile, linkAccount, eventRequests }
