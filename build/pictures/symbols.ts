/*
 * Holds the brands' symbols as pieces of SVG without an `svg` element around them, so that whoever
 * embeds one sets its size and place. Strokes and fills take `currentColor`, the colour of the
 * surrounding element.
 */
import type { ThemeName } from '../../src/tenant/tenantTable.ts'

const line = (path: string, width = 15) =>
  `<path d="${path}" fill="none" stroke="currentColor" stroke-width="${width}"/>`

/**
 * Gives four copies in an array, which callers must join, or commas would land in the markup.
 * Turning by 90 brings the corner 12,12 to 88,12.
 */
const turned = (part: string) => [0, 90, 180, 270].map((angle) => `<g transform="rotate(${angle} 50 50)">${part}</g>`)

/** The symbol of each brand in a box of 100 by 100. Icons show it whole, backgrounds a part of it, very large. */
export const symbols: Record<ThemeName, string> = {
  general: line('M14 15l29 35-29 35M86 15L57 50l29 35'),
  halvexCA: line('M16 15l30 35-30 35M51 15l30 35-30 35'),
  halvexUS: line('M15 50l35-30 35 30M15 83l35-30 35 30'),
  borund: `<circle cx="50" cy="50" r="33" fill="none" stroke="currentColor" stroke-width="14"/>
    <circle cx="50" cy="50" r="13" fill="currentColor"/>`,
  quillMar: ['30', '51', '72'].map((y) => line(`M8 ${y}c14-16 28-16 42 0s28 16 42 0`, 11)).join(''),
  wextonFray: turned(line('M7 37h47M73 37h20', 11)).join(''),
  cremsor: turned('<path d="M12 47V12a35 35 0 0 1 35 35z" fill="currentColor"/>').join(''),
  melVask: `${line('M50 11l34 19.5v39L50 89 16 69.5v-39z', 12)}<path d="M50 36l12 7v14l-12 7-12-7V43z" fill="currentColor"/>`,
}
