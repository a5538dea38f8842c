/*
 * Builds the moving pictures for a second group of menu entries, mostly by staggering one small
 * movement over several layers. nudge turns a start frame into a sideways swing of 37 frames, and
 * textLine gives a single line its own layer so that it can start at its own time. Other pictures
 * compute their keys from an index or borrow a whole layer, as with the umbrella. workDocuments
 * exports them under the names by which they are looked up.
 */
import { animation, type Key, type Layer, type Motion } from '#/components/icons/animation/animation.ts'
import { umbrella } from '#/components/icons/animation/documents/umbrella.ts'
import { box, type Point } from '#/components/icons/drawing/path.ts'
import { briefcase, calendar, dollar, megaphone, page } from '#/components/icons/drawing/shapes.ts'

/*
 * The menu's entries of jobs, work and pay.
 */

/** To the left and back with a spring. */
const nudge = (first: number): Motion<Point> => [
  [first, [0, 0]],
  [first + 11, [-2.6, 0]],
  [first + 24, [0.8, 0]],
  [first + 37, [0, 0]],
]

const textLine = (line: string, first: number): Layer => ({ shift: nudge(first), parts: [line] })

/**
 * The coin's turn uses the frames of nudge(0), so that it rolls as it slides, around the point
 * where the sign is placed. The other layers follow 5 frames apart; the last rests at 20 + 37 =
 * 57, inside the range.
 */
const paychecks = animation({ name: 'Paychecks', canvas: [600, 600], rate: 60, frames: [0, 69], zoom: 0.07 }, [
  {
    shift: nudge(0),
    pivot: [-6.5, 0],
    turn: [
      [0, 0],
      [11, -10],
      [24, 3],
      [37, 0],
    ],
    parts: [{ line: dollar, shift: [-6.5, 0], scale: 0.85 }],
  },
  { shift: nudge(5), parts: [box(-13, -9, 26, 18, 3)] },
  textLine('M.5 -3.8h8', 10),
  textLine('M.5 0h8', 15),
  textLine('M.5 3.8h5', 20),
])

/**
 * The pivot is the point where the two bars of the plus cross, so it spins on the spot. The text
 * lines start from the last one upwards.
 */
const sickLeavePay = animation({ name: 'sick leave pay', canvas: [26, 32], rate: 60, frames: [0, 63], zoom: 1.06 }, [
  {
    pivot: [-3.5, -6.5],
    turn: [
      [2, 0],
      [10, -20],
      [36, 360],
    ],
    parts: ['M-6.5 -6.5h6M-3.5 -9.5v6'],
  },
  { parts: [page.sheet + page.fold] },
  textLine(page.lines[0]!, 18),
  textLine(page.lines[1]!, 14),
  textLine(page.lines[2]!, 10),
])

/**
 * Eight angles, 4 frames apart, end exactly on the last frame: 30 + 7 * 4 = 58. One more angle
 * would fall outside the range.
 */
const zeroJobs = animation({ name: 'Zero_Jobs', canvas: [132, 117], rate: 30, frames: [30, 58], zoom: 0.68 }, [
  {
    turn: [0, 7, -7, 7, -7, 7, -7, 0].map((angle, index): Key<number> => [30 + index * 4, angle]),
    parts: [
      briefcase.body,
      briefcase.handle,
      box(-9.5, 0, 3, 4, 1),
      box(6.5, 0, 3, 4, 1),
      'M-8 -6.5v6.5M-8 4v7.5',
      'M8 -6.5v6.5M8 4v7.5',
    ],
  },
])

/**
 * Counts layers from 1, so it means the fifth layer below, the case. Adding, removing or moving a
 * layer in myAssignments requires a new number here.
 */
const onCase = { parent: 5 }

/**
 * The parented layers follow the case as it rocks, without turn keys of their own. The tick starts
 * to pulse at 18, after the rocking has ended at 16.
 */
const myAssignments = animation({ name: 'myAssignments', canvas: [60, 60], rate: 24, frames: [0, 31], zoom: 0.92 }, [
  { ...onCase, parts: [briefcase.handle] },
  { ...onCase, parts: ['M-8.5 -6.5v3'] },
  { ...onCase, parts: ['M8.5 -6.5v3'] },
  {
    ...onCase,
    pivot: [0, 3],
    scale: [
      [18, 1],
      [22, 1.4],
      [26, 0.85],
      [30, 1],
    ],
    parts: ['M-4.5 3l3.3 3.3l6 -6.3'],
  },
  {
    name: 'case',
    turn: [
      [2, 0],
      [4, -11],
      [7, 8],
      [10, -5],
      [13, 2],
      [16, 0],
    ],
    parts: [briefcase.body],
  },
])

const holidayRequest = animation(
  { name: '2.2 Holiday request', canvas: [52, 52], rate: 30, frames: [31, 45], zoom: 0.65 },
  [umbrella(31, 44)],
)

/**
 * Both shapes use the same commands, M L A L, so that the thumb can blend from one to the other.
 * There is no key back, so it stays raised.
 */
const thumb: Motion<string> = [
  [30, 'M-6 -1.5L-2 -4A2 2 0 0 1 1 -1.8L1 -1.5'],
  [38, 'M-6 -1.5L-1.5 -11A2.6 2.6 0 0 1 3 -8.8L2 -1.5'],
]

/**
 * The hand tilts furthest at frame 38, just when the thumb is fully up. The closing h0 is a line
 * without length, which shows as a dot only with round or square line ends.
 */
const recommendedJobs = animation(
  { name: '2.4 Reccomended jobs ', canvas: [96, 113], rate: 30, frames: [30, 51], zoom: 0.94 },
  [
    {
      pivot: [0, 5],
      turn: [
        [30, 0],
        [38, 32],
        [46, -6],
        [50, 0],
      ],
      parts: [
        { line: thumb },
        'M-6 -1.5M2 -1.5h8.2a2.3 2.3 0 0 1 0 4.6M-6 12h13.2a2.3 2.3 0 0 0 0 -4.6M-6 -1.5v13.5',
        'M10.2 3.1a2.15 2.15 0 0 1 -1.2 4.3M5.5 3.1h4.7M5.5 7.4h3.5',
        `${box(-13, -2.5, 5, 15.5, 1.2)}M-10.5 9.5h0`,
      ],
    },
  ],
)

/** A wave that leaves the megaphone's mouth and is gone when it gets where the resting one stands. */
const wave = (first: number): Layer => ({
  pivot: [6.5, -1],
  shift: [
    [first, [-4, 0]],
    [first + 14, [0, 0]],
  ],
  scale: [
    [first, 0],
    [first + 14, 1],
  ],
  opacity: [
    [first + 5, 0],
    [first + 7, 1],
    [first + 13, 1],
    [first + 14, first === 48 ? 1 : 0],
  ],
  parts: ['M10 -5.5a7 7 0 0 1 0 9'],
})

/**
 * The resting wave fades out by 42 while four others leave 6 frames apart. The one that starts at
 * 48 keeps its opacity in wave and takes the resting one's place, so a change to that number has
 * to be made in both spots.
 */
const jobAlerts = animation({ name: 'Menu_JobAlerts', canvas: [70, 70], rate: 30, frames: [30, 60], zoom: 0.86 }, [
  { parts: [megaphone.horn, megaphone.back, megaphone.grip, 'M6.5 -10.5v19'] },
  {
    parts: ['M10 -5.5a7 7 0 0 1 0 9'],
    opacity: [
      [36, 1],
      [42, 0],
    ],
  },
  ...[30, 36, 42, 48].map(wave),
])

const availability = animation({ name: '7 Availability', canvas: [105, 114], rate: 30, frames: [30, 64], zoom: 0.76 }, [
  {
    parts: [
      calendar.page,
      ...calendar.rings,
      ...calendar.days.map((line, index) => {
        // Each day starts 2 frames after the one before: index 3 fades from 36, is gone by 41 and
        // is back at 53. Index 8 is done at 63; a further day would run past the range's end at
        // 64.
        const first = 30 + index * 2
        return {
          line,
          opacity: [
            [first, 1],
            [first + 5, 0],
            [first + 12, 0],
            [first + 17, 1],
          ] as Motion<number>,
        }
      }),
    ],
  },
])

export const workDocuments = {
  paychecks,
  sickLeavePay,
  zeroJobs,
  myAssignments,
  holidayRequest,
  recommendedJobs,
  jobAlerts,
  availability,
}
