/*
 * Draws five round portraits in a row, coloured from the brand's look. Small functions give hair,
 * headgear and clothes as SVG text in a box of 100 by 100, and a person is a choice of these parts
 * with a skin colour. The portrait layers them from back to front, and the row then moves and
 * scales each portrait to its place in one picture of 600 by 330.
 */
import type { ThemeName } from '../../src/tenant/tenantTable.ts'
import { looks } from '../../src/tenant/themes/looks.ts'
import { drawing } from './brandPictures.ts'

/**
 * Hair and headgear are fitted to the one head that the portrait draws, an ellipse about 50 43
 * with radii of 16 and 19. Changing that head means changing these paths too.
 */
const shortHair = (colour: string) =>
  `<path d="M33 43c-3-17 6-26 18-26s19 9 16 26c-2-7-5-11-8-13-8 3-16 3-21 2-3 3-4 7-5 11z" fill="${colour}"/>`
/**
 * Reaches down to 71, below the top of the shirt at 66, so it must be drawn before the shirt to
 * fall behind the shoulders. The fringe then covers the forehead in the same colour.
 */
const longHair = (colour: string) =>
  `<path d="M30 46c0-20 9-29 20-29s20 9 20 29c0 13 3 18 5 25H25c2-7 5-12 5-25z" fill="${colour}"/>`
const fringe = (colour: string) =>
  `<path d="M33 43c0-15 7-22 17-22s17 7 17 22c-9-1-15-5-19-11-3 6-8 10-15 11z" fill="${colour}"/>`
const helmet = (colour: string) =>
  `<path d="M31 36c0-13 8-20 19-20s19 7 19 20z" fill="${colour}"/><path d="M46 13h8v14h-8z" fill="#fff" opacity=".6"/><rect x="27" y="34" width="46" height="5" rx="2.5" fill="${colour}"/>`
const cap = (colour: string) =>
  `<path d="M33 35c0-12 7-18 17-18s17 6 17 18z" fill="${colour}"/><path d="M50 32h25c1 5-3 6-8 6H50z" fill="${colour}"/>`
const headset = `<path d="M32 43c0-15 7-23 18-23s18 8 18 23" fill="none" stroke="#26303f" stroke-width="3"/>
  <rect x="29" y="40" width="7" height="12" rx="3.5" fill="#26303f"/><path d="M33 51c1 7 6 9 12 9" fill="none" stroke="#26303f" stroke-width="2"/>`
const vest = (colour: string) => `<path d="M28 72l10-5 4 33H22zM72 72l-10-5-4 33h20z" fill="${colour}"/>`
/**
 * Lies on the shirt but under the neck, which is drawn after it.
 */
const collar = '<path d="M41 66l9 13 9-13 6 3-15 20-15-20z" fill="#fff"/>'

/**
 * The parts are pieces of SVG text and may be joined: the first person's front is hair followed by
 * a headset, which therefore lies over the hair.
 */
interface Person {
  skin: string
  /** Behind the head, before it, and on the clothes. */
  back?: string
  front: string
  over?: string
}

/** One of the people whom the group finds work for, in a round frame. */
const portrait = ({ skin, back = '', front, over = '' }: Person, ground: string, shirt: string) =>
  `<circle cx="50" cy="50" r="50" fill="${ground}"/>
  <g clip-path="url(#frame)">${back}
    <path d="M9 102c1-25 15-36 41-36s40 11 41 36z" fill="${shirt}"/>${over}
    <path d="M43 52h14v14c0 4-3 8-7 8s-7-4-7-8z" fill="${skin}"/><path d="M43 60c4 3 10 3 14 0v4c-4 3-10 3-14 0z" opacity=".15"/>
    <ellipse cx="50" cy="43" rx="16" ry="19" fill="${skin}"/>${front}
  </g><circle cx="50" cy="50" r="48.5" fill="none" stroke="${ground}" stroke-width="3"/>`

/** The group's people, in the brand's colours: the foot of the start page. */
export const people = (brand: ThemeName) => {
  const { accent, soft, band } = looks[brand]
  const [from, to] = band
  // Lets what lies behind the picture shine through the frame.
  const glass = 'rgba(255, 255, 255, 0.18)'
  // Ground and shirt are both plain strings, so the compiler won't notice if they are swapped.
  // Neighbours overlap by 22 to 24, the later one on top: the first ends at 8 + 118 = 126, the
  // second starts at 102.
  const row: [x: number, y: number, size: number, ground: string, shirt: string, person: Person][] = [
    [8, 128, 118, glass, soft, { skin: '#8d5a3c', front: shortHair('#1f1a1c') + headset }],
    [102, 46, 142, soft, from, { skin: '#f0c3a0', front: helmet(accent), over: vest(accent) }],
    [220, 112, 168, accent, to, { skin: '#c98d63', back: longHair('#3a2420'), front: fringe('#3a2420'), over: collar }],
    [366, 40, 134, glass, accent, { skin: '#5f3b2a', front: cap(soft), over: vest(soft) }],
    [476, 130, 116, soft, to, { skin: '#f3cdb0', back: longHair('#b5673a'), front: fringe('#b5673a') }],
  ]
  // One clip serves all five sizes, since it is measured in the coordinates of the portrait that
  // refers to it and is scaled along with it.
  return drawing(
    600,
    330,
    `<clipPath id="frame"><circle cx="50" cy="50" r="50"/></clipPath>${row
      .map(([x, y, size, ...person]) => {
        const [ground, shirt, who] = person
        return `<g transform="translate(${x} ${y}) scale(${size / 100})">${portrait(who, ground, shirt)}</g>`
      })
      .join('')}`,
  )
}
