/*
 * Builds the onboarding's pictures as SVG markup. Small helpers give the pieces, `disc` lays them
 * on a round background, and each picture is a function that composes its drawing when called.
 */
import { drawing } from './brandPictures.ts'

const ink = '#3d4658'
const mist = '#e6e9ef'
const grey = '#c3cad6'
const blue = '#2f6fc4'

/** A drawing on a light disc: the look of the onboarding's pictures. */
const disc = (content: string) => drawing(200, 200, `<circle cx="100" cy="100" r="100" fill="${mist}"/>${content}`)

/**
 * Each row starts 12 below the last: `lines(12, 62, [52, 52, 34])` puts bars at 62, 74 and 86, the
 * last one shorter like the end of a paragraph.
 */
const lines = (x: number, y: number, widths: number[], colour = grey) =>
  widths
    .map((width, row) => `<rect x="${x}" y="${y + row * 12}" width="${width}" height="5" rx="2.5" fill="${colour}"/>`)
    .join('')

/** A sheet about a person: a portrait above some lines. */
const profileSheet = `<rect width="76" height="100" rx="8" fill="#fff"/>
  <circle cx="38" cy="26" r="10" fill="${ink}"/><path d="M20 52c1-12 8-17 18-17s17 5 18 17z" fill="${ink}"/>${lines(12, 62, [52, 52, 34])}`

export const onboardingPictures: Record<string, () => string> = {
  // The same sheet is used twice, the tilted and paler one first, because SVG paints later shapes
  // over earlier ones. The tick therefore comes last.
  disclosures: () =>
    disc(`<g transform="translate(44 44) rotate(-10 38 50)" opacity=".7">${profileSheet}</g>
      <g transform="translate(72 50)">${profileSheet}</g>
      <circle cx="146" cy="146" r="20" fill="${blue}"/>
      <path d="M137 147l6 6 12-13" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`),
  // The notes are drawn before the wallet, so that it covers their lower part; the outer group
  // tilts everything together.
  payment: () =>
    disc(`<g transform="rotate(-12 100 100)">
      <rect x="62" y="52" width="72" height="40" rx="4" fill="#7fbf8a"/><rect x="70" y="44" width="72" height="44" rx="4" fill="#4f9d60"/>
      <circle cx="106" cy="62" r="9" fill="#cfe8d3"/>
      <rect x="44" y="74" width="114" height="76" rx="10" fill="${ink}"/>
      <rect x="44" y="74" width="114" height="16" rx="8" fill="#56607a"/>
      <rect x="122" y="100" width="44" height="26" rx="8" fill="${blue}"/><circle cx="136" cy="113" r="5" fill="#fff"/></g>`),
}
