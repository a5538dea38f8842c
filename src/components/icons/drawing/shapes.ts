import { box, circle } from '#/components/icons/drawing/path.ts'

/*
 * The pictures of the app's work: paths around their own middle, about 26 pixels across. Still drawings and animations
 * are made of the same ones.
 */

/** The lines that stand around a middle like the rays of the sun. */
export const rays = (x: number, y: number, count: number, inner: number, outer: number) =>
  Array.from({ length: count }, (_, index) => {
    const [right, down] = [Math.sin((index * 2 * Math.PI) / count), -Math.cos((index * 2 * Math.PI) / count)]
    const at = (distance: number) => `${(x + right * distance).toFixed(2)} ${(y + down * distance).toFixed(2)}`
    return `M${at(inner)}L${at(outer)}`
  }).join('')

export const briefcase = {
  body: box(-13, -6.5, 26, 18, 3),
  handle: 'M-5 -6.5v-2.5a2.5 2.5 0 0 1 2.5 -2.5h5a2.5 2.5 0 0 1 2.5 2.5v2.5',
  seam: 'M-13 1.5h10M3 1.5h10',
  clasp: box(-3, -1, 6, 5, 1.5),
}

export const calendar = {
  page: box(-12, -10, 24, 22, 3),
  rings: ['M-6 -12.5v5', 'M0 -12.5v5', 'M6 -12.5v5'],
  days: [-3, 2, 7].flatMap((y) => [-6, 0, 6].map((x) => `M${x - 1} ${y}h2`)),
}

export const person = {
  head: circle(0, -6.5, 5.5),
  shoulders: 'M-11 12.5v-2a7.5 7.5 0 0 1 7.5 -7.5h7a7.5 7.5 0 0 1 7.5 7.5v2',
}

/** A person who leaves room for a sign at the lower right. */
export const personBeside = circle(-3, -7, 5) + 'M-13 12v-1.5a7.5 7.5 0 0 1 7.5 -7.5h4'

export const bubble =
  'M-10 -11h20a3 3 0 0 1 3 3v12a3 3 0 0 1 -3 3h-11.5l-6 5v-5h-2.5a3 3 0 0 1 -3 -3v-12a3 3 0 0 1 3 -3Z'
export const bubbleDots = [-5.5, 0, 5.5].map((x) => circle(x, -2, 1.4))
export const questionMark = 'M-3.2 -4.7a3.2 3.2 0 1 1 4.4 3a2 2 0 0 0 -1.2 1.8v.3M0 3.4h0'

export const page = {
  sheet: 'M-7 -13h10l7 7v16a3 3 0 0 1 -3 3h-14a3 3 0 0 1 -3 -3v-20a3 3 0 0 1 3 -3Z',
  fold: 'M3 -13v5a2 2 0 0 0 2 2h5',
  lines: ['M-5 -.5h10', 'M-5 4h10', 'M-5 8.5h6'],
}

export const stopwatch = {
  dial: circle(0, 2, 11),
  crown: 'M-3 -13h6',
  stem: 'M0 -13v4',
  button: 'M8.3 -7.3l1.9 -1.9',
  hand: 'M0 2v-6',
}

export const mobile = { body: box(-7.5, -13, 15, 26, 3), button: 'M-1.5 9h3' }

export const heart = 'M0 11L-9.9 1.1A7 7 0 0 1 0 -8.8A7 7 0 0 1 9.9 1.1Z'

export const star = 'M0.0 -11.2L3.1 -3.4L11.4 -2.9L4.9 2.4L7.1 10.5L0.0 6.0L-7.1 10.5L-4.9 2.4L-11.4 -2.9L-3.1 -3.4Z'

export const dollar =
  'M2.6 -2.4a2.2 2.2 0 0 0 -2.2 -1.8h-.8a2.1 2.1 0 0 0 0 4.2h.8a2.1 2.1 0 0 1 0 4.2h-.8a2.2 2.2 0 0 1 -2.2 -1.8M0 -6.2v2M0 4.2v2'

export const megaphone = {
  horn: 'M-3.5 -4.5L6.5 -10.5v19L-3.5 2.5',
  back: 'M-3.5 -4.5h-5.5a3.5 3.5 0 0 0 0 7h5.5Z',
  grip: 'M-8 2.5l2 7.5h3.5l-1.5 -7.5',
}

export const sliders = { rows: [-8, 0, 8], knobs: [-6.5, 0, 6.5], radius: 3 }

export const paperPlane = ['M12.5 -12.5L3.5 12.5L-2 2L-12.5 -3.5Z', 'M12.5 -12.5L-2 2']

export const arrow = 'M-9 0h18M2.5 -6.5l6.5 6.5l-6.5 6.5'

export const bell = {
  dome: 'M-8 3.5v-6.5a8 8 0 0 1 16 0v6.5l2.5 3.5h-21Z',
  clapper: 'M-3 10.3a3.2 3.2 0 0 0 6 0',
}

/** A badge with a tick, for the lower right corner. */
export const tickBadge = circle(7, 7.5, 5.5) + 'M4.6 7.7l1.7 1.7l3.2 -3.5'
