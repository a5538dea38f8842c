import { drawing } from './brandPictures.ts'

const ink = '#3d4658'
const mist = '#e6e9ef'
const grey = '#c3cad6'
const blue = '#2f6fc4'

/** A drawing on a light disc: the look of the onboarding's pictures. */
const disc = (content: string) => drawing(200, 200, `<circle cx="100" cy="100" r="100" fill="${mist}"/>${content}`)

const lines = (x: number, y: number, widths: number[], colour = grey) =>
  widths
    .map((width, row) => `<rect x="${x}" y="${y + row * 12}" width="${width}" height="5" rx="2.5" fill="${colour}"/>`)
    .join('')

/** A sheet about a person: a portrait above some lines. */
const profileSheet = `<rect width="76" height="100" rx="8" fill="#fff"/>
  <circle cx="38" cy="26" r="10" fill="${ink}"/><path d="M20 52c1-12 8-17 18-17s17 5 18 17z" fill="${ink}"/>${lines(12, 62, [52, 52, 34])}`

export const onboardingPictures: Record<string, () => string> = {
  disclosures: () =>
    disc(`<g transform="translate(44 44) rotate(-10 38 50)" opacity=".7">${profileSheet}</g>
      <g transform="translate(72 50)">${profileSheet}</g>
      <circle cx="146" cy="146" r="20" fill="${blue}"/>
      <path d="M137 147l6 6 12-13" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`),
}
