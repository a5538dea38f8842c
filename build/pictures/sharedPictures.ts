import { drawing } from './brandPictures.ts'

const ink = '#3d4658'
const mist = '#dfe3ea'
const red = '#da291c'

/** Pictures that belong to no brand. */

export const avatar = drawing(
  240,
  240,
  `<rect width="240" height="240" rx="24" fill="${mist}"/>
  <path d="M36 240c4-58 36-84 84-84s80 26 84 84z" fill="#9aa3b5"/><circle cx="120" cy="98" r="44" fill="#9aa3b5"/>`,
)

/** Lies on the coloured header of a case. */
export const pushPin = drawing(
  192,
  192,
  `<g transform="rotate(32 96 96)"><path d="M92 112h8l-4 72z" fill="#fff"/>
  <path d="M66 20h60v12l-8 8v34c14 6 22 18 22 34H52c0-16 8-28 22-34V40l-8-8z" fill="#fff"/>
  <path d="M96 20h30v12l-8 8v34c14 6 22 18 22 34H96z" fill="${ink}" opacity=".18"/></g>`,
)

/** The face of a clock whose hand the app draws, turning about the middle of the face. */
export const stopwatch = drawing(
  600,
  600,
  `<g fill="#fff"><rect x="262" y="52" width="76" height="34" rx="12"/><rect x="284" y="80" width="32" height="44"/>
  <rect x="436" y="124" width="64" height="30" rx="10" transform="rotate(45 468 139)"/>
  <circle cx="300" cy="330" r="216"/></g><circle cx="300" cy="330" r="180" fill="#f4f5f8"/>
  ${Array.from({ length: 12 }, (_, hour) => {
    const isQuarter = hour % 3 === 0
    return `<rect x="${isQuarter ? 295 : 297}" y="166" width="${isQuarter ? 10 : 6}" height="${isQuarter ? 30 : 18}" rx="3" fill="#9aa3b5" transform="rotate(${hour * 30} 300 330)"/>`
  }).join('')}`,
)

/** A letter that has not been opened yet; it lies on a brand's background. */
export const unopenedLetter = drawing(
  320,
  240,
  `<rect x="20" y="40" width="260" height="180" rx="18" fill="#fff"/><path d="M24 52l126 96 126-96" fill="none" stroke="${mist}" stroke-width="12" stroke-linejoin="round"/>
  <circle cx="268" cy="56" r="44" fill="${ink}"/><path d="M268 32v28M268 76v.5" stroke="#fff" stroke-width="10" stroke-linecap="round"/>`,
)

/** The group's mark on a tile of its own, so that it shows on white and on red. */
export const groupMark = drawing(
  160,
  160,
  `<rect width="160" height="160" rx="36" fill="#fff"/><rect x="6" y="6" width="148" height="148" rx="31" fill="${red}"/>
  <path d="M43 44l32 36-32 36M82 44l32 36-32 36" fill="none" stroke="#fff" stroke-width="16"/>`,
)

/** A phone beside a screen that is too large: the app belongs on the phone. */
export const phoneNotScreen = drawing(
  640,
  400,
  `<rect x="40" y="40" width="440" height="270" rx="20" fill="#fff" opacity=".22"/><path d="M210 310h100l16 54H194z" fill="#fff" opacity=".22"/>
  <rect x="400" y="100" width="150" height="280" rx="26" fill="#fff"/><rect x="412" y="122" width="126" height="232" rx="8" fill="#f7ddda"/>
  <path d="M440 198l32 36-32 36M474 198l32 36-32 36" fill="none" stroke="${red}" stroke-width="14"/><circle cx="475" cy="367" r="6" fill="${mist}"/>`,
)

/** Faint arrows in the margins of a wide page. */
export const pageArrows = drawing(
  1440,
  900,
  `<rect width="1440" height="900" fill="#fafafb"/><g fill="none" stroke="#f4f5f8" stroke-width="90">
  <path d="M-60 120l240 270-240 270M140 120l240 270-240 270M1180 300l240 270-240 270M1380 300l240 270-240 270"/></g>`,
)
