/*
 * Builds, once at import, the moving pictures for one group of menu entries. Each call to
 * animation pairs a header (canvas, rate, frame range, zoom) with layers, whose motions are lists
 * of [frame, value] keys. Small builders turn start frames and positions into such keys. The
 * results are gathered in supportDocuments, which documents.ts merges into the one table where
 * animations.ts's rows find their pictures by name.
 */
import { animation, type Layer, type Motion } from '#/components/icons/animation/animation.ts'
import { typing } from '#/components/icons/animation/documents/typing.ts'
import { box, circle, type Point } from '#/components/icons/drawing/path.ts'
import { bubble, paperPlane, questionMark, sliders } from '#/components/icons/drawing/shapes.ts'

/*
 * The menu's entries of career, account and support.
 */

/** The edge of a seal, with so many teeth. */
const serrated = (teeth: number, inner: number, outer: number) =>
  `M${Array.from({ length: teeth * 2 }, (_, index) => {
    const [angle, distance] = [(index * Math.PI) / teeth, index % 2 ? inner : outer]
    return `${(distance * Math.sin(angle)).toFixed(2)} ${(-distance * Math.cos(angle)).toFixed(2)}`
  }).join('L')}Z`

/**
 * Gives 24 points, 15 degrees apart, that alternate between radius 10.2 and 8.4: index 0 lies
 * straight up at 0 -10.20, index 1 at 2.17 -8.11.
 */
const seal = serrated(12, 8.4, 10.2)
/**
 * Shared by the seal's line and its white area, so that the two cannot drift apart. A turn of 360
 * looks like 0, so the last picture matches the first.
 */
const sealTurns = {
  shift: [0, -4.5] as Point,
  turn: [
    [30, 0],
    [59, 360],
  ] as Motion<number>,
}

const advantages = animation({ name: '2.6 Advantages', canvas: [58, 78], rate: 30, frames: [30, 60] }, [
  {
    parts: [
      { line: circle(0, -4.5, 4.5) },
      { line: seal, ...sealTurns },
      { area: seal, color: '#FFFFFF', ...sealTurns },
      'M-6.5 3l-2.5 11.5l4.5 -2.5l2.8 3.8l1.7 -10',
      'M6.5 3l2.5 11.5l-4.5 -2.5l-2.8 3.8l-1.7 -10',
    ],
  },
])

const pellacorMap = animation({ name: '2.7 Pellacor Map', canvas: [70, 70], rate: 24, frames: [0, 24], zoom: 0.77 }, [
  {
    shift: [
      [0, [0, 0]],
      [7, [5, -6]],
      [14, [1, -13]],
      [23, [-9, -20]],
    ],
    turn: [
      [0, 0],
      [7, -5],
      [14, 1],
      [21, 15],
    ],
    scale: [
      [0, 1],
      [23, 0],
    ],
    parts: [
      'M-3 6.5L-8 .5A9.8 9.8 0 1 1 8 .5L3 6.5Z',
      'M-1.5 6.5A22 22 0 0 1 0 -15',
      'M1.5 6.5A22 22 0 0 0 0 -15',
      'M-2.4 6.5v3.5',
      'M2.4 6.5v3.5',
      box(-3.2, 10, 6.4, 4.5, 1),
    ],
  },
])

/**
 * The four dots cap the ends of the two arcs, so an arc and its dots have to change together: the
 * first arc ends at 8.6 - 21.4 = -12.8 and -9.7 + 7.4 = -2.3, where the third dot sits.
 */
const morvessa = animation({ name: 'Morvessa', canvas: [63, 63], rate: 24, frames: [24, 48], zoom: 0.95 }, [
  {
    scale: [
      [24, 1],
      [31, 0.6],
      [37, 1.1],
      [42, 0.5],
      [47, 1],
    ],
    parts: [
      'M-5.5 5.5v-9.5l5.5 6.5l5.5 -6.5v9.5',
      'M8.6 -9.7a13 13 0 0 0 -21.4 7.4',
      'M-8.6 9.7a13 13 0 0 0 21.4 -7.4',
      { area: circle(8.6, -9.7, 1.6) },
      { area: circle(-8.6, 9.7, 1.6) },
      { area: circle(-12.8, -2.3, 1.6) },
      { area: circle(12.8, 2.3, 1.6) },
    ],
  },
])

/** A line of text that draws back into its right end and out again. */
const rewritten = (line: string, first: number) => ({
  line,
  drawn: [
    [first, [0, 1]],
    [first + 6, [0.95, 1]],
    [first + 12, [0, 1]],
  ] as Motion<Point>,
})

const folded = 'M-7 -9.5h10l7 7v13a2.5 2.5 0 0 1 -2.5 2.5h-14.5a2.5 2.5 0 0 1 -2.5 -2.5v-17.5a2.5 2.5 0 0 1 2.5 -2.5Z'
/**
 * Keeps the same sequence of commands as the folded sheet, hence the tiny diagonal, so that one
 * shape can blend into the other. Both routes reach 10 10.5. If an edit of folded removes the
 * searched text, replace returns it unchanged and the corner no longer opens.
 */
const unfolded = folded.replace('h10l7 7v13', 'h16.9l.1 .1v19.9')

const documents = animation({ name: '3.1 Documents ', canvas: [63, 63], rate: 24, frames: [23, 42], zoom: 0.79 }, [
  {
    parts: [
      'M-12.5 8.5v-18.5a3 3 0 0 1 3 -3h11.5',
      {
        line: [
          [23, folded],
          [27, unfolded],
          [38, unfolded],
          [41, folded],
        ],
      },
      {
        line: 'M3 -9.5v5a2 2 0 0 0 2 2h5',
        opacity: [
          [23, 1],
          [25, 0],
          [39, 0],
          [41, 1],
        ],
      },
      rewritten('M-5 1h10', 25),
      rewritten('M-5 4.8h10', 27),
      rewritten('M-5 8.6h6', 29),
    ],
  },
])

/** A knob on its track, which shortens and lengthens with it. */
const slider = (row: number, stops: [frame: number, x: number][]): Layer => {
  // The row has to exist in sliders.rows: the ! only quiets the type check, and a missing one
  // would put the word undefined into the paths.
  const y = sliders.rows[row]!
  const { radius } = sliders
  // Knob and track halves take their keys from the same stops, so they stay joined. Each half ends
  // one radius from the knob's centre, which keeps the track out of the knob.
  return {
    parts: [
      { line: circle(0, y, radius), shift: stops.map(([frame, x]) => [frame, [x, 0]]) },
      { line: stops.map(([frame, x]) => [frame, `M-13 ${y}H${x - radius}`]) },
      { line: stops.map(([frame, x]) => [frame, `M${x + radius} ${y}H13`]) },
    ],
  }
}

const [left, centre, right] = sliders.knobs as [number, number, number]
/**
 * The furthest centre a knob can take: its edge then touches the track's end at 13, and the right
 * half has no length left.
 */
const end = 13 - sliders.radius

const accountSettings = animation({ name: '3.2 Account settings', canvas: [63, 63], rate: 24, frames: [0, 24] }, [
  slider(0, [
    [0, left],
    [23, end],
  ]),
  slider(1, [
    [0, centre],
    [12, end],
    [23, 1],
  ]),
  slider(2, [
    [0, right],
    [23, -end],
  ]),
])

const contactUs = animation({ name: '4.1 Contact us', canvas: [147, 147], rate: 30, frames: [28, 49], zoom: 0.61 }, [
  {
    shift: [
      [30, [0, 0]],
      [36, [9, -9]],
      [41, [0, -15]],
      [47, [-14, -10]],
    ],
    turn: [
      [30, 0],
      [36, -97],
      [41, -141],
      [47, -84],
    ],
    scale: [
      [30, 1],
      [50, 0],
    ],
    parts: paperPlane,
  },
])

/** When each window goes dark and when it is lit again. */
const nights = [
  [30, 46],
  [34, 50],
  [38, 44],
  [32, 52],
  [36, 47],
  [31, 53],
  [35, 49],
  [39, 54],
  [33, 45],
] as const

/**
 * Runs row by row from the top, left to right within a row, and nights is matched by that index:
 * entry 4 belongs to the middle window, M-3.5 -4v1.5.
 */
const windows = [-8, -4, 0].flatMap((y) => [-7.5, -3.5, 0.5].map((x) => `M${x} ${y}v1.5`))

const branches = animation({ name: '4.2 Branches', canvas: [87, 105], rate: 30, frames: [30, 60], zoom: 0.92 }, [
  {
    parts: [
      { line: 'M-11 13v-23.5a2 2 0 0 1 2 -2h11a2 2 0 0 1 2 2v23.5Z' },
      { line: 'M4 -4.5h5.5a2 2 0 0 1 2 2v15.5h-7.5' },
      'M-6 13v-5.5h5v5.5',
      ...windows.map((line, index) => {
        // Needs an entry in nights for each window, or the destructuring throws at import. A fade
        // takes 5 frames, so lit must not come before dark + 5: the tightest pair, 38 and 44, is
        // dark from 43.
        const [dark, lit] = nights[index]!
        return {
          line,
          opacity: [
            [dark, 1],
            [dark + 5, 0],
            [lit, 0],
            [lit + 5, 1],
          ] as Motion<number>,
        }
      }),
    ],
  },
])

const faq = animation({ name: '4.3 FAQs', canvas: [75, 48], rate: 24, frames: [4, 28], zoom: 0.71 }, [
  {
    scale: [
      [4, 1],
      [5.6, 0.4],
      [8, 1.2],
      [10.4, 0.5],
      [16.8, 1.23],
      [20.8, 0.95],
      [27, 1],
    ],
    parts: [bubble, { line: questionMark }],
  },
])

/**
 * Uses the same layers as absence in tabs.ts, at another zoom, so a change in typing.ts shows in
 * both.
 */
const chatMenu = animation({ name: '5 Absence', canvas: [75, 48], rate: 30, frames: [21, 84], zoom: 1.2 }, typing)

export const supportDocuments = {
  advantages,
  pellacorMap,
  morvessa,
  documents,
  accountSettings,
  contactUs,
  branches,
  faq,
  chatMenu,
}
