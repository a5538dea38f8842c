/*
 * Builds the pictures of the tab bar and of the buttons on the assignment card. For the tabs, one
 * builder stacks an outline layer on a filled layer and lets the second fade in while both bounce
 * alike. The button pictures are put together one by one, with helpers that turn angles and start
 * frames into keys. Several path strings serve both as a line and as an area, so a change to one
 * reaches both layers.
 */
import { animation, type Layer, type Motion, type Part } from '#/components/icons/animation/animation.ts'
import { typing } from '#/components/icons/animation/documents/typing.ts'
import { outline } from '#/components/icons/drawing/outline.ts'
import { box, circle, type Point } from '#/components/icons/drawing/path.ts'

/*
 * The icons of the tab bar end as filled shapes. The style of the active tab finds their parts by the names given here.
 */

const spring: Motion<number> = [
  [30, 1],
  [35, 0.8],
  [41, 1.22],
  [47, 0.9],
  [53, 1.08],
  [59, 1],
]

/**
 * Reaches 1.5 at frame 35 and stays there, so the tab ends with heavier lines than it starts with.
 */
const thicken: Motion<number> = [
  [30, 1.2],
  [35, 1.5],
]

/**
 * Details inside a shape turn white over the same frames, 30 to 59, in which the filled layer
 * fades in beneath them; left black, they would be lost against a dark fill.
 */
const blackToWhite: Motion<string> = [
  [30, '#000000'],
  [59, '#FFFFFF'],
]

/**
 * Both layers share the spring, since otherwise fill and outline would come apart during the
 * bounce. At frame 30 the filled layer is fully transparent, so the picture at rest is the bare
 * outline.
 */
const tab = (name: string, canvas: Point, zoom: number, lines: Part[], areas: (Part | string)[]) =>
  animation({ name, canvas, rate: 30, frames: [30, 60], zoom }, [
    { name: 'outline', scale: spring, parts: lines },
    {
      name: 'filled',
      scale: spring,
      opacity: [
        [30, 0],
        [59, 1],
      ],
      parts: areas,
    },
  ])

/**
 * Left open at the top because the roof covers that side; the filled version adds the Z itself.
 */
const walls = 'M-7.5 -3v10.3a2 2 0 0 0 2 2h11a2 2 0 0 0 2 -2v-10.3'
const roof = 'M-10.5 -.5L0 -9.7L10.5 -.5'
const chimney = 'M6.3 -9v4.5'
/** Drawn the other way round than the walls, so that it stays open when they are filled. */
const door = 'M-2.5 9.3v-6h5v6Z'

/**
 * The chimney is passed to the filled layer as a plain string, not as an area: a single straight
 * stroke encloses nothing that could be filled.
 */
const navHome = tab(
  'Nav_Home',
  [37, 44],
  0.97,
  [
    { name: 'walls', line: walls + door, width: thicken },
    { name: 'roof', line: roof, width: thicken },
    { name: 'chimney', line: chimney, width: thicken },
  ],
  [{ area: `${walls}Z${door}` }, { area: `${roof}Z` }, chimney],
)

const handle = 'M-4 -5.5v-1.8a2 2 0 0 1 2 -2h4a2 2 0 0 1 2 2v1.8'
const body = box(-10, -5.5, 20, 14.5, 2.5)

/**
 * Both inner strokes carry the same name, so a style that looks for it reaches the two together.
 * The handle stays a line in the filled layer too.
 */
const navJobs = tab(
  'Nav_Jobs',
  [60, 37],
  0.97,
  [
    { name: 'inner', line: 'M4 -2v7.5', color: blackToWhite, width: thicken },
    { name: 'inner', line: 'M-4 -2v7.5', color: blackToWhite, width: thicken },
    { name: 'handle', line: handle, width: thicken },
    { name: 'body', line: body, width: thicken },
  ],
  [handle, { area: body }],
)

/**
 * Closed with Z, so that one string works as outline and as fill. It is separate from the bubble
 * in shapes.ts that typing.ts draws.
 */
const bubble =
  'M-8 -8.5h16a2.5 2.5 0 0 1 2.5 2.5v9a2.5 2.5 0 0 1 -2.5 2.5h-8.7l-4.8 4v-4h-2.5a2.5 2.5 0 0 1 -2.5 -2.5v-9a2.5 2.5 0 0 1 2.5 -2.5Z'

const chat = tab(
  'Chat',
  [69, 47],
  0.77,
  [
    ...[-4.6, 0, 4.6].map((x) => ({ name: 'dot', area: circle(x, -1.5, 1.2), color: blackToWhite })),
    { name: 'bubble', line: bubble, width: thicken },
  ],
  [{ area: bubble }],
)

/*
 * The buttons of the assignment card, as wide as the button.
 */

const swings = (first: number, angles: number[], frames: number): Motion<number> =>
  angles.map((angle, index) => [first + index * frames, angle])

/**
 * Nine angles, 5 frames apart, put the last key at 40, the end of the call's range. All three
 * parts of the phone spread this same object and so rock as one.
 */
const rocking: Pick<Part, 'turn'> = { turn: swings(0, [0, -9, 9, -9, 9, -9, 9, -5, 0], 5) }

/**
 * Makes three flashes, 10 frames apart and 8 long, so their keys stay in ascending order. From 2
 * the peaks lie at 6, 16 and 26; the outer arcs start at 5 and so trail the inner ones by 3
 * frames.
 */
const ringing = (line: string, first: number): Part => ({
  line,
  opacity: [0, 10, 20].flatMap((turn): [number, number][] => [
    [first + turn, 0],
    [first + turn + 4, 1],
    [first + turn + 8, 0],
  ]),
})

const call = animation({ name: '3 Call', canvas: [72, 72], rate: 30, frames: [0, 40], zoom: 2.2 }, [
  {
    parts: [
      { line: box(-7, -12.5, 14, 25, 3), ...rocking },
      { line: 'M-1.5 -9h3', ...rocking },
      { area: circle(0, 8.8, 1.1), ...rocking },
      ringing('M11 -4a7 7 0 0 1 0 8', 2),
      ringing('M14.8 -7.5a12.5 12.5 0 0 1 0 15', 5),
      ringing('M-11 -4a7 7 0 0 0 0 8', 2),
      ringing('M-14.8 -7.5a12.5 12.5 0 0 0 0 15', 5),
    ],
  },
])

/** The hands of a clock, cut from plain areas. */
const clockHand = (length: number, end: number) => ({
  size: [52, 50] as Point,
  shape: outline(`M26 25v${-length}`, 1.5),
  pivot: [26, 25] as Point,
  shift: [-26, -25] as Point,
  turn: [
    [30, 0],
    [49, end],
  ] as Motion<number>,
})

/**
 * The long hand makes a full turn while the short one moves from 90 to 126. Its own turn has to
 * follow the spread, or clockHand's keys from 0 would win.
 */
const checkIn = animation({ name: '6 Check in', canvas: [72, 69], rate: 30, frames: [30, 49], zoom: 2.2 }, [
  clockHand(8, 360),
  {
    ...clockHand(5.5, 126),
    turn: [
      [30, 90],
      [49, 126],
    ],
  },
  { parts: [{ line: circle(0, 0, 12.5) }] },
])

const absence = animation({ name: '5 Absence', canvas: [75, 48], rate: 30, frames: [21, 84], zoom: 2.1 }, typing)

/**
 * The pivot is the pin's tip, so it squashes and stretches while standing on its point. It
 * crouches at 30, is highest at 35, lands at 40 and gives once more at 43.
 */
const pin: Layer = {
  pivot: [0, 12],
  scale: [
    [26, 1],
    [30, [1.12, 0.82]],
    [35, [0.9, 1.1]],
    [40, 1],
    [43, [1.1, 0.86]],
    [49, 1],
  ],
  shift: [
    [30, [0, 0]],
    [35, [0, -5]],
    [40, [0, 0]],
  ],
  parts: [{ line: 'M0 12L-7 3a8.6 8.6 0 1 1 14 0Z' }, { line: circle(0, -2.2, 3) }],
}

const directions = animation({ name: '4 Direction', canvas: [60, 81], rate: 30, frames: [26, 50], zoom: 2.6 }, [pin])

export const tabDocuments = { navHome, navJobs, chat, call, checkIn, absence, directions }
