/*
 * Composes the onboarding's pictures as SVG text from a few reusable parts. The profile sheet, the
 * signature and the confetti are strings built while the module loads; the pictures are functions,
 * put together when one is asked for. Shared parts are drawn around an origin of their own and
 * moved into place by a surrounding group, and what comes later in the text covers what came
 * before.
 */
import { drawing } from './brandPictures.ts'

/**
 * The profile sheet, the signature and the confetti read these colours while the module loads, so
 * the colours must stay above them.
 */
const ink = '#3d4658'
const mist = '#e6e9ef'
const grey = '#c3cad6'
const blue = '#2f6fc4'
const red = '#da291c'

/** A drawing on a light disc: the look of the onboarding's pictures. */
const disc = (content: string) => drawing(200, 200, `<circle cx="100" cy="100" r="100" fill="${mist}"/>${content}`)

/**
 * Rows lie 12 apart, whatever their number: the profile sheet's three start at 62, 74 and 86, and
 * the last ends at 91, inside the sheet's height of 100. The caller has to keep the rows within
 * its paper, as nothing is cut off here.
 */
const lines = (x: number, y: number, widths: number[], colour = grey) =>
  widths
    .map((width, row) => `<rect x="${x}" y="${y + row * 12}" width="${width}" height="5" rx="2.5" fill="${colour}"/>`)
    .join('')

/** A sheet about a person: a portrait above some lines. */
const profileSheet = `<rect width="76" height="100" rx="8" fill="#fff"/>
  <circle cx="38" cy="26" r="10" fill="${ink}"/><path d="M20 52c1-12 8-17 18-17s17 5 18 17z" fill="${ink}"/>${lines(12, 62, [52, 52, 34])}`

/** A clipboard of 92 by 120, its clip above it. */
const clipboard = (content: string) =>
  `<rect width="92" height="120" rx="10" fill="${ink}"/><rect x="8" y="12" width="76" height="100" rx="4" fill="#fff"/>
  ${content}<rect x="26" y="-8" width="40" height="22" rx="7" fill="${blue}"/>`

/** What somebody has signed with. */
const stroke = `<path d="M0 8c6-12 12-12 10-2s8 4 12-2 4 8 12 0" fill="none" stroke="${blue}" stroke-width="3" stroke-linecap="round"/>`

/**
 * Uses pen before its declaration, which works because no tick is drawn until the whole module has
 * loaded. The point given is the centre of the disc.
 */
const check = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="20" fill="${blue}"/><path d="M${x - 9} ${y + 1}l6 6 12-13" ${pen('#fff', 5)}/>`

/**
 * Attributes for a path or circle, not an element. Without the fill of none, SVG would fill the
 * open lines with black.
 */
const pen = (colour: string, width: number) =>
  `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`

/**
 * With an end of 0 the colours run straight down, with 1 from corner to corner. The shape that
 * wears them must ask for url(#red) in the same drawing.
 */
const redGradient = (end: string) =>
  `<linearGradient id="red" x2="${end}" y2="1"><stop stop-color="#e8442f"/><stop offset="1" stop-color="#b01a12"/></linearGradient>`

/** Somebody who has raised an arm; the picture's other figure is the same one, turned round. */
const cheering = (shirt: string, skin: string) =>
  `<path d="M0 0l-16-44" ${pen(shirt, 13)}/><circle cx="-17" cy="-50" r="7" fill="${skin}"/>
  <path d="M-8 90V10C-8-6 2-14 16-14s24 8 24 24v80z" fill="${shirt}"/><circle cx="16" cy="-34" r="15" fill="${skin}"/>
  <path d="M1-36c0-12 6-18 15-18s15 6 15 18c-9-1-16-3-20-8-2 4-5 7-10 8z" fill="${ink}"/>`

/**
 * The angle comes from the place, so the scatter looks random but is the same in every build: x =
 * 58 gives 406 degrees, which is a turn of 46. Number is there for the types, since the rows mix
 * numbers with colours.
 */
const confetti = [
  [58, 38, blue],
  [100, 26, red],
  [142, 40, blue],
  [82, 52, red],
  [120, 54, grey],
  [100, 70, blue],
]
  .map(
    ([x, y, colour]) =>
      `<rect x="${x}" y="${y}" width="8" height="8" rx="2" fill="${colour}" transform="rotate(${Number(x) * 7} ${x} ${y})"/>`,
  )
  .join('')

/** A badge with a white drawing in its middle: what a new hire has of the work. */
const badge = (content: string) =>
  drawing(
    60,
    53,
    `${redGradient('0')}<path d="M15.5.5h29L59.5 26.5l-15 26h-29L.5 26.5z" fill="none" stroke="${red}"/>
    <path d="M17.3 4h25.4L55.5 26.5 42.7 49H17.3L4.5 26.5z" fill="url(#red)"/><g ${pen('#fff', 1.8)}>${content}</g>`,
  )

/**
 * The keys become file names, so renaming one moves its picture. Coordinates are those of the
 * badge, 60 by 53, and lines of length .1 show as dots because the badge's pen has round ends.
 */
const benefits = {
  experience: '<path d="M18.5 20h23v17h-23zM26 20v-4h8v4M18.5 27.5H28m4 0h9.5M28 25.5h4v4h-4z"/>',
  makeMoney: '<path d="M18.5 18h23v17h-23z"/><circle cx="30" cy="26.5" r="4"/><path d="M22 26.5h.1M38 26.5h.1"/>',
  getInTheDoor: '<path d="M22.5 38V15h15v23M19 38h22M22.5 15l9 3.5V38M28 28v.1"/>',
  medical: '<path d="M20.5 17.5h19v20h-19zM26 17.5v-2.5h8v2.5M30 22.5v10M25 27.5h10"/>',
  plan401k: '<path d="M18 38h25M21 38v-7h4v7M28 38V26h4v12M35 38V21h4v17M19 24l7-5 5 2 8-7M35 14h4v4"/>',
  family:
    '<circle cx="23" cy="19" r="3.2"/><circle cx="37" cy="19" r="3.2"/><circle cx="30" cy="27" r="2.4"/><path d="M18.5 38v-9c0-6 8-6 9-1M41.5 38v-9c0-6-8-6-9-1M26.5 38v-2c0-5 7-5 7 0v2"/>',
  unemplyment: '<path d="M19.5 27c0-14 21-14 21 0zM30 16.5V14.5M30 27v8c0 3.5 4.5 3.5 4.5 0"/>',
}

/**
 * The constant tuple keeps name and function apart for the types; a plain array would mix them.
 */
const ofBenefits = Object.entries(benefits).map(
  ([name, content]) => [`benefits/${name}`, () => badge(content)] as const,
)

export const onboardingPictures: Record<string, () => string> = {
  ...Object.fromEntries(ofBenefits),
  // The faded sheet is tilted about its own centre, 38 50, and comes first, so that it lies behind
  // the upright one.
  disclosures: () =>
    disc(`<g transform="translate(44 44) rotate(-10 38 50)" opacity=".7">${profileSheet}</g>
      <g transform="translate(72 50)">${profileSheet}</g>${check(146, 146)}`),
  // Goes without the disc helper because its disc is red, not pale.
  offer: () =>
    drawing(
      200,
      200,
      `${redGradient('1')}<circle cx="100" cy="100" r="100" fill="url(#red)"/>
      <path d="M48 98c10-16 24-20 36-14l16 8 16-8c12-6 26-2 36 14M66 102l28 28c4 4 9 4 12 0l28-28M86 112l14-14 22 20" ${pen('#fff', 9)}/>`,
    ),
  /** A clipboard that holds a ruled sheet. */
  processing: () => disc(`<g transform="translate(54 44)">${clipboard(lines(20, 30, [52, 52, 40, 52, 52, 28]))}</g>`),
  // The outline in the disc's colour sets the tilted sheet off from the clipboard's paper, which
  // is white too.
  paperwork: () =>
    disc(`<g transform="translate(68 44)">${clipboard(lines(20, 30, [52, 52, 40]))}</g>
      <g transform="rotate(-9 80 110)"><rect x="40" y="66" width="72" height="92" rx="5" fill="#fff" stroke="${mist}" stroke-width="2"/>
      ${lines(52, 80, [48, 48, 36, 48])}<g transform="translate(56 136)">${stroke}</g></g>`),
  // Six rows from 26 end at 91, which leaves room for the signature at 98 before the paper ends at
  // 112. The grey sheet behind the profile is larger by 1 on each side and serves as its edge.
  clientForms: () =>
    disc(`<g transform="translate(42 44)">${clipboard(`${lines(20, 26, [52, 52, 40, 52, 52, 28])}<g transform="translate(18 98)">${stroke}</g>`)}</g>
      <g transform="translate(96 74) rotate(8 38 50) scale(.86)"><rect x="-1" y="-1" width="78" height="102" rx="9" fill="${grey}"/>${profileSheet}</g>`),
  // The second figure is mirrored about the middle: a point x lands at 62 + x in the first and at
  // 138 - x in the second, so the hands are at 45 and 155. The bodies reach down to 206, beyond
  // the disc, hence the clip.
  congratulations: () =>
    disc(`<clipPath id="disc"><circle cx="100" cy="100" r="100"/></clipPath><g clip-path="url(#disc)">${confetti}
      <g transform="translate(62 116)">${cheering(blue, '#c98d63')}</g>
      <g transform="matrix(-1 0 0 1 138 116)">${cheering(red, '#f0c3a0')}</g></g>`),
  i9Form: () =>
    disc(`<g transform="translate(56 38)"><rect width="88" height="120" rx="8" fill="#fff"/>
      <rect x="12" y="14" width="30" height="12" rx="4" fill="${blue}"/>${lines(12, 38, [64, 64, 40, 64, 64])}</g>
      <path d="M120 150l36-40 10 9-36 40-13 4z" fill="${ink}"/>`),
  i9Papers: () =>
    disc(`<g transform="rotate(-8 80 100)"><rect x="42" y="52" width="66" height="90" rx="7" fill="${blue}"/>
      <circle cx="75" cy="88" r="16" ${pen('#fff', 4)}/><path d="M59 88h32M75 72c-9 10-9 22 0 32 9-10 9-22 0-32" ${pen('#fff', 3)}/>
      <rect x="58" y="118" width="34" height="5" rx="2.5" fill="#fff"/></g>
      <g transform="translate(84 92)"><rect width="84" height="54" rx="7" fill="#fff"/><circle cx="22" cy="22" r="8" fill="${ink}"/>
      <path d="M8 42c1-9 6-12 14-12s13 3 14 12z" fill="${ink}"/>${lines(44, 14, [30, 30, 20])}</g>`),
  // The nearly opaque white in the lens fades the sheet below it, so that the tick stands out. The
  // handle starts about 30 from the centre, within the ring's outer edge at 31.5, and so leaves no
  // gap.
  i9Visit: () =>
    disc(`<g transform="translate(52 46)">${profileSheet}</g><circle cx="122" cy="106" r="28" fill="#fff" opacity=".85"/>
      <circle cx="122" cy="106" r="28" ${pen(ink, 7)}/><path d="M143 128l22 24" ${pen(ink, 11)}/><path d="M110 106l9 9 16-18" ${pen(blue, 6)}/>`),
  // The notes come before the wallet, which hides their lower parts; one turn about the centre
  // tilts everything together.
  payment: () =>
    disc(`<g transform="rotate(-12 100 100)">
      <rect x="62" y="52" width="72" height="40" rx="4" fill="#7fbf8a"/><rect x="70" y="44" width="72" height="44" rx="4" fill="#4f9d60"/>
      <circle cx="106" cy="62" r="9" fill="#cfe8d3"/>
      <rect x="44" y="74" width="114" height="76" rx="10" fill="${ink}"/>
      <rect x="44" y="74" width="114" height="16" rx="8" fill="#56607a"/>
      <rect x="122" y="100" width="44" height="26" rx="8" fill="${blue}"/><circle cx="136" cy="113" r="5" fill="#fff"/></g>`),
}
